/*
 * A small pill-shaped button that takes its content as children, so that icon and text can stand
 * side by side in it.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTheme } from '../theme';

interface MiniButtonProps {
  children: ReactNode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function MiniButton({ children, onPress, style }: MiniButtonProps) {
  // Only the colour depends on the theme; the rest is in the static styles. The caller's style
  // comes last and therefore wins even over the pressed look.
  const backgroundColor = useTheme().button.secondaryLight.background;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.pill, { backgroundColor }, pressed && styles.pressed, style]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
  },
  pressed: { opacity: 0.8 },
});
