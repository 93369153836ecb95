/*
 * Lays a form's rows in a scrolling body that makes way for the keyboard and pins a bar over its
 * lower end. The bar is positioned absolutely and takes no room in the layout, so the body needs
 * padding to let its last row scroll clear.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePaddedSafeAreaInsets } from '../layout';
import { useTheme } from '../theme';
import { KeyboardAvoidingScreenBody } from './ScreenBody';

/** A form's rows, over a bar of buttons that stays in reach. */
export function FormBody({ bar, children }: { bar: ReactNode; children: ReactNode }) {
  const theme = useTheme();
  const { bottom } = usePaddedSafeAreaInsets();
  // A bottom inset of 34 gives 50, and one of 0 gives the minimum of 24. The rows get 52 more, so
  // 102 and 76.
  const paddingBottom = Math.max(bottom + 16, 24);
  return (
    <>
      <KeyboardAvoidingScreenBody
        paddingBottom={paddingBottom + 52}
        extraHeight={125}
        contentContainerStyle={styles.rows}
      >
        {children}
      </KeyboardAvoidingScreenBody>
      <View style={[styles.bar, { paddingBottom, backgroundColor: theme.settings.background }]}>{bar}</View>
    </>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 12 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    gap: 8,
    paddingTop: 8,
    paddingHorizontal: 12,
  },
});
