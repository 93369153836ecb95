/*
 * Draws a pressable row that shows the caller's content and, after it, a small box with a check in
 * it while `checked` is true. It keeps no state of its own: a press calls `onPress`, and the box
 * changes once the caller renders it with another `checked`. Role, label and checked state sit on
 * the row and not on the box.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeTouchable } from '../buttons';
import { CheckIcon } from '../icons';
import { makeStyles, useTheme } from '../theme';

interface CheckBoxProps {
  /** What a screen reader says where that isn't the text in it. */
  label?: string;
  checked: boolean;
  disabled?: boolean;
  /**
   * Gets no new value, so the caller flips its own state.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Stands before the box, and is pressed with it. */
  children: ReactNode;
}

export function CheckBox({ label, checked, disabled, onPress, style, children }: CheckBoxProps) {
  const styles = useStyles();
  const { white } = useTheme().colors;
  return (
    <SafeTouchable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={checked}
      disabled={disabled}
      style={[styles.row, style]}
      onPress={onPress}
    >
      {children}
      <View style={[styles.box, checked && styles.checked]}>
        {checked && <CheckIcon size={14} weight="bold" color={white} />}
      </View>
    </SafeTouchable>
  );
}

/**
 * `checked` restates border and background, so it has to come after `box` in the style array to
 * win.
 */
const useStyles = makeStyles(({ filterModal: { checkbox } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: checkbox.default.border,
    backgroundColor: checkbox.default.background,
  },
  checked: { borderColor: checkbox.selected.border, backgroundColor: checkbox.selected.background },
}));
