/*
 * Sets the app's mark beside its name in one row, which ChipStacks fades in.
 */
import { StyleSheet, View } from 'react-native';
import { AppMark } from '@/ui/icons';
import { Text } from '@/ui/text';

export const Logo = () => (
  <View style={styles.row}>
    <AppMark size={30} />
    <Text XXL bold>
      Stackory
    </Text>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
