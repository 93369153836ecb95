import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '@/ui/theme';

/** A row that is no post. */
export function ItemContainer({ style, ...props }: ViewProps) {
  const { background } = useTheme().post;
  return <View {...props} style={[styles.row, { backgroundColor: background }, style]} />;
}

export const Main = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.main, style]} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 8, borderRadius: 8 },
  main: { flex: 1 },
});
