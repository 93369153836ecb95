import { View } from 'react-native';
import { say } from '@/i18n/phrases';
import { CheckIcon } from '@/ui/icons';
import { colors } from '@/ui/theme';

export interface DoubleCheckMarkProps {
  isDelivered: boolean;
  isRead: boolean;
  size?: number;
  color?: string;
}

export const getProgress = (isDelivered: boolean, isRead: boolean): string =>
  say(isRead ? 'Read' : isDelivered ? 'Sent' : 'Sending');

/** How far an own message has come: one mark on its way, two once it is sent, in blue once somebody has read it. */
export function DoubleCheckMark({ isDelivered, isRead, size = 14, color }: DoubleCheckMarkProps) {
  const look = { size, color: color ?? (isRead ? '#75aff7' : colors.tw.gray[300]) };
  return (
    <View role="img" aria-label={getProgress(isDelivered, isRead)} style={{ flexDirection: 'row' }}>
      <CheckIcon {...look} />
      {isDelivered && <CheckIcon {...look} style={{ marginLeft: -0.75 * size }} />}
    </View>
  );
}
