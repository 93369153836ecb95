import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text';

/** What a tab says that has nothing to show. */
export const TabNote = ({ text }: { text: string }) => (
  <Text color="general.textColorLight" style={styles.note}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ note: { marginVertical: 24, textAlign: 'center' } });
