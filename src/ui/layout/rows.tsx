import { StyleSheet, View, type ViewProps } from 'react-native';

export interface RowProps extends ViewProps {
  leftAlign?: boolean;
  rightAlign?: boolean;
}

/** Its children stand side by side, in the middle unless they are sent to one end. */
export function Row({ leftAlign, rightAlign, style, ...props }: RowProps) {
  const justifyContent = leftAlign ? 'flex-start' : rightAlign ? 'flex-end' : 'center';
  return <View {...props} style={[styles.row, { justifyContent }, style]} />;
}

interface ColumnProps extends ViewProps {
  /** Its share of the free room, 1 unless given. */
  flex?: number;
  noFlex?: boolean;
}

export function Column({ flex, noFlex, style, ...props }: ColumnProps) {
  return <View {...props} style={[styles.column, !noFlex && { flex: flex || 1 }, style]} />;
}

/** Left, Center and Right split a Row 2 : 4 : 2. */
export const Left = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.left, style]} />;
export const Center = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.center, style]} />;
export const Right = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.right, style]} />;

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  column: { flexDirection: 'column', alignItems: 'center', justifyContent: 'center' },
  left: { flex: 2, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  center: { flex: 4, alignItems: 'center', justifyContent: 'center' },
  right: { flex: 2, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
