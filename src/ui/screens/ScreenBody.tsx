import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { hasAndroidEdgeToEdge } from '../device';

type ScreenBodyProps = ComponentProps<typeof ScrollView> & {
  /** Below the last control; it stays clear of the system's gestures unless told otherwise. */
  paddingBottom?: number;
};

const contentStyle = (paddingBottom = hasAndroidEdgeToEdge ? 64 : 32) => ({
  alignItems: 'center' as const,
  paddingBottom,
});

/** The scrolled part of a screen. */
export function ScreenBody({ paddingBottom, style, contentContainerStyle, ...props }: ScreenBodyProps) {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
      style={[styles.body, style]}
      contentContainerStyle={[contentStyle(paddingBottom), contentContainerStyle]}
    />
  );
}

type KeyboardAvoidingScreenBodyProps = ComponentProps<typeof KeyboardAwareScrollView> & {
  paddingBottom?: number;
  /** The room between the focused field and the keyboard. */
  extraHeight?: number;
};

/** A body with fields: the focused one stays in sight. */
export function KeyboardAvoidingScreenBody({
  paddingBottom,
  extraHeight = 132,
  style,
  contentContainerStyle,
  ...props
}: KeyboardAvoidingScreenBodyProps) {
  return (
    // It wraps its scroll view in one more that takes no style.
    <View style={styles.body}>
      <KeyboardAwareScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        bottomOffset={extraHeight}
        {...props}
        style={[styles.body, style]}
        contentContainerStyle={[contentStyle(paddingBottom), contentContainerStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, width: '100%' } });
