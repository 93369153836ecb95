import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native-keyboard-controller';

interface AvoidKeyboardProps {
  behavior?: 'height' | 'padding' | 'position';
  /** Screens with an inset at the bottom pass it as a negative number. */
  keyboardVerticalOffset?: number;
  style?: KeyboardAvoidingViewProps['style'];
  children?: ReactNode;
}

/** Keeps what it holds clear of the keyboard. */
export function AvoidKeyboard({
  behavior = 'padding',
  keyboardVerticalOffset = 0,
  style,
  children,
}: AvoidKeyboardProps) {
  return (
    <KeyboardAvoidingView
      behavior={behavior}
      keyboardVerticalOffset={48 + keyboardVerticalOffset}
      style={[styles.whole, style]}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ whole: { width: '100%' } });
