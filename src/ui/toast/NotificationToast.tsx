import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppMark } from '../icons';
import { usePaddedSafeAreaInsets } from '../layout';
import { Text } from '../text';
import { makeStyles, useTheme } from '../theme';

/** A message from outside, drawn over whatever screen is open. */
export function NotificationToast({ title, description }: { title: string; description?: string }) {
  const styles = useStyles();
  const { top } = usePaddedSafeAreaInsets();
  return (
    <View style={[styles.card, { marginTop: top + 8 }]}>
      <FirstRow>{title}</FirstRow>
      {description && <Body>{description}</Body>}
    </View>
  );
}

function FirstRow({ children }: { children: string }) {
  const styles = useStyles();
  const isDark = useTheme().name === 'dark';
  return (
    <View style={styles.row}>
      <View style={[styles.icon, isDark && styles.largeIcon]}>
        <AppMark size={isDark ? 16 : 13} color="#fff" />
      </View>
      <AppNameLabel>{children}</AppNameLabel>
      <Text small light color="general.textColorLight">
        Now
      </Text>
    </View>
  );
}

function AppNameLabel({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <Text small bold numberOfLines={1} style={styles.name}>
      {children}
    </Text>
  );
}

/** It may tell of a text as long as a page, and lies over what the player is doing. */
const Body = ({ children }: { children: ReactNode }) => <Text numberOfLines={4}>{children}</Text>;

const useStyles = makeStyles((theme) => ({
  card: {
    marginHorizontal: 10,
    marginBottom: 16,
    padding: 14,
    gap: 6,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: theme.notification.border,
    backgroundColor: theme.notification.background,
    boxShadow: `0 6px 20px ${theme.notification.shadow}33`,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: {
    width: 20,
    height: 20,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.purple,
  },
  largeIcon: { width: 24, height: 24, borderRadius: 7 },
  name: { flex: 1 },
}));
