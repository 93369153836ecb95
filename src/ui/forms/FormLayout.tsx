import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../avatar';

/** A form's column, with the signed-in user's picture beside it where wanted. */
export function FormLayout({ withAvatar, children }: { withAvatar?: boolean; children: ReactNode }) {
  return (
    <View style={styles.row}>
      {withAvatar && <Avatar withBorder online />}
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', gap: 4 },
  column: { flex: 1, gap: 12 },
});
