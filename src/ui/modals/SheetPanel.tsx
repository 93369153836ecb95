import { StyleSheet, View, type ViewProps } from 'react-native';
import { useModalBottomInset } from '../layout';
import { useTheme } from '../theme';

/** The surface of a bottom sheet, its last control clear of the gesture bar. */
export function SheetPanel({ color, style, ...props }: ViewProps & { color: string }) {
  const theme = useTheme();
  const paddingBottom = useModalBottomInset();
  const colors = { backgroundColor: color, borderColor: theme.card.border };
  return <View {...props} style={[styles.panel, { paddingBottom }, colors, style]} />;
}

const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    width: '100%',
    paddingTop: 24,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    // In the dark theme its edge would be lost against the screen below.
    borderTopWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.12)',
  },
});
