import { StyleSheet, View, type ViewProps } from 'react-native';
import { SafeTouchable, type SafeTouchableProps } from '@/ui/buttons';
import { Text, type TextProps } from '@/ui/text';
import { useTheme } from '@/ui/theme';

/** What the cards of sessions are put together from. Nothing shows a press unless the caller wants it to. */
export function CardWrapper({ style, ...props }: SafeTouchableProps) {
  const { background } = useTheme().card;
  return (
    <SafeTouchable
      activeOpacity={1}
      {...props}
      style={[styles.card, { backgroundColor: background }, style]}
    />
  );
}

export const LeftBox = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.left, style]} />;
export const RightBox = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.right, style]} />;

export const Title = ({ style, ...props }: TextProps) => (
  <Text medium numberOfLines={1} {...props} style={[styles.title, style]} />
);
export const TimeText = (props: TextProps) => (
  <Text mini medium numberOfLines={1} color="sessionCard.subTitle" {...props} />
);
export const RunningText = ({ style, ...props }: TextProps) => (
  <Text medium color="sessionCard.subTitle" {...props} style={[styles.running, style]} />
);

const styles = StyleSheet.create({
  card: { width: '100%', marginTop: 6, paddingVertical: 12, borderRadius: 8 },
  left: { flex: 8 },
  right: { justifyContent: 'center', alignItems: 'flex-end' },
  title: { fontSize: 14, lineHeight: 18 },
  running: { fontSize: 14, lineHeight: 18, marginRight: 12 },
});
