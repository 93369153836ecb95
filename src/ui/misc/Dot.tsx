import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '../theme';

/** Marks what is new or waits for the player. */
export function Dot({ color, ...props }: Omit<ViewProps, 'style'> & { color?: string }) {
  const { errorColor } = useTheme().general;
  return <View {...props} style={[styles.dot, { backgroundColor: color ?? errorColor }]} />;
}

const styles = StyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 4 } });
