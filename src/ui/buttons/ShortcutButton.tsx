import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../text';
import { useTheme } from '../theme';
import { Touchable } from './Touchable';

interface ShortcutButtonProps {
  /** A text, or whatever is to be drawn. */
  children: ReactNode;
  onPress: () => void;
  disabled?: boolean;
  /** As wide as its content, instead of an equal share of the row. */
  withoutFlex?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A small button for a row of them. */
export function ShortcutButton({ children, onPress, disabled, withoutFlex, style }: ShortcutButtonProps) {
  const { background, text } = useTheme().button.secondaryLight;
  return (
    <Touchable
      activeOpacity={0.8}
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={{ top: 7, bottom: 7 }}
      onPress={onPress}
      style={[!withoutFlex && styles.share, disabled && styles.disabled]}
    >
      <View style={[styles.box, { backgroundColor: background }, style]}>
        {typeof children === 'string' ? (
          <Text mini medium numberOfLines={1} maxFontSizeMultiplier={1.5} style={{ color: text }}>
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  share: { flex: 1 },
  disabled: { opacity: 0.5 },
  box: {
    // As high as its neighbour with two lines.
    flexGrow: 1,
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
});
