import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text';
import type { PostAttribute } from './attributes';

/** The figures under a post. */
export function TweetStatistics({ statistics }: { statistics?: readonly PostAttribute[] }) {
  if (!statistics?.length) return null;
  return (
    <View style={styles.row}>
      {statistics.map(({ label, value, subValue, color }) => (
        <View key={label}>
          <Text bold color={color}>
            {value}
            {subValue && (
              <Text light small>
                {' '}
                {subValue}
              </Text>
            )}
          </Text>
          <Text light small color="post.date">
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, columnGap: 16 },
});
