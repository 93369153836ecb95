import {
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { makeStyles } from '../theme';

/** A raised surface; its children are laid out by the caller. */
export function Card({ style, ...props }: ViewProps) {
  const styles = useStyles();
  return <View {...props} style={[styles.card, style]} />;
}

export type TouchableCardProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

export function TouchableCard({ style, ...props }: TouchableCardProps) {
  const styles = useStyles();
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    />
  );
}

/** Its children stand one under another. */
export function GrayCard({ style, ...props }: ViewProps) {
  const styles = useStyles();
  return <View {...props} style={[styles.gray, style]} />;
}

const useStyles = makeStyles((theme) => ({
  card: {
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.card.border,
    backgroundColor: theme.card.background,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.06)',
  },
  pressed: { backgroundColor: theme.card.highlight },
  gray: {
    width: '100%',
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.importDataCTA.background,
  },
}));
