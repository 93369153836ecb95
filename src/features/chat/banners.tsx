import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { hasNotificationPermission } from '@/state/device';
import { requestNotificationsPermissions } from '@/state/permissions';
import { useAppSelector } from '@/state/store';
import { Touchable } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

interface BannerProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Tells why what stands below it may be old. It is there without a title too: screen readers tell only what changes in
 * an element that they know.
 */
export function ErrorBanner({ title }: { title: string | false }) {
  const styles = useStyles();
  return (
    <View
      role={title ? 'alert' : undefined}
      aria-live="assertive"
      style={title ? [styles.banner, styles.error] : styles.silent}
    >
      {title && (
        <Text medium white style={styles.centred}>
          {title}
        </Text>
      )}
    </View>
  );
}

/** Asks to allow notifications, as long as they aren't. */
export function AllowNotificationsBanner({ title, style }: BannerProps) {
  const styles = useStyles();
  const isAllowed = useAppSelector(hasNotificationPermission);
  if (isAllowed) return null;
  return (
    <Touchable
      accessibilityRole="button"
      style={[styles.banner, style]}
      onPress={() => void requestNotificationsPermissions(true)}
    >
      <Text medium white style={styles.title}>
        {title}
      </Text>
      <Text medium white>
        {'->'}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => ({
  banner: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: theme.colors.purple,
  },
  error: { justifyContent: 'center', backgroundColor: theme.general.errorColor },
  silent: { position: 'absolute' },
  centred: { textAlign: 'center' },
  title: { flex: 1 },
}));
