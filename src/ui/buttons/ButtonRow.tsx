import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Buttons of one width, side by side. */
export const ButtonRow = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.row, style]}>
    {Children.map(children, (button) => button && <View style={styles.button}>{button}</View>)}
  </View>
);

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', gap: 8 },
  // As high as its neighbour with two lines.
  button: { flex: 1, flexDirection: 'row' },
});
