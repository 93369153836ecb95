import type { ReactNode } from 'react';
import { View } from 'react-native';
import { say } from '@/i18n/phrases';
import { getUnreadNotificationStates } from '@/state/device';
import { useAppSelector } from '@/state/store';
import { SafeTouchable } from '@/ui/buttons';
import { Image, XIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface NotificationFrameProps {
  title: string;
  text: string;
  /** A packaged picture beside the text. */
  picture?: number;
  /** Without it the card can't be closed. */
  onClose?: () => void;
  children?: ReactNode;
}

export function NotificationFrame({ title, text, picture, onClose, children }: NotificationFrameProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.texts}>
          <Text medium numberOfLines={2}>
            {title}
          </Text>
          <Text small color="general.textColorLight" numberOfLines={picture === undefined ? 3 : 4}>
            {text}
          </Text>
        </View>
        {picture !== undefined && <Image source={picture} contentFit="contain" style={styles.picture} />}
        {onClose && <ToggleBadge onPress={onClose} />}
      </View>
      {children}
    </View>
  );
}

interface ToggleBadgeProps {
  onPress: () => void;
  disabled?: boolean;
}

/** Closes the card, and tells how many wait. */
function ToggleBadge({ onPress, disabled }: ToggleBadgeProps) {
  const styles = useStyles();
  const { iconColor } = useTheme().cards;
  const count = useAppSelector(getUnreadNotificationStates).length;
  return (
    <SafeTouchable
      accessibilityLabel={`${say('Close notification')}, ${count} ${say('unread')}`}
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={[styles.badge, disabled && styles.disabled]}
    >
      <XIcon size={14} weight="bold" color={iconColor} />
      <Text small medium color="cards.iconColor">
        {count}
      </Text>
    </SafeTouchable>
  );
}

const useStyles = makeStyles((theme) => ({
  card: {
    width: '100%',
    alignItems: 'flex-start',
    gap: 12,
    padding: 14,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.cards.background,
  },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  texts: { flex: 1, gap: 4 },
  picture: { width: 56, height: 56 },
  badge: {
    minWidth: 32,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: theme.cards.backgroundDark,
  },
  disabled: { opacity: 0.4 },
}));
