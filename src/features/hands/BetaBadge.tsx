/*
 * Draws a small purple label with white text; its colour comes from the imported palette, not from
 * the useTheme hook.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text';
import { colors } from '@/ui/theme';

export const BetaBadge = () => (
  <View style={styles.badge}>
    <Text tiny bold white>
      Beta
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 5, paddingVertical: 1, borderRadius: 6, backgroundColor: colors.purple },
});
