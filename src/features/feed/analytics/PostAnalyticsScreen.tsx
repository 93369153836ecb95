/*
 * Shows two counts for a post and below them the players who saw it. The route's params serve
 * unchanged as the input of both requests, which run independently, so either part can appear
 * first. The viewers come in the shape of a user search, which lets the common list draw them
 * although there is no field to type in.
 */
import { StyleSheet, View } from 'react-native';
import { usePostAnalyticsQuery } from '@/api/operations';
import type { ScreenProps } from '@/navigation';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { UserSearchList } from '@/views/user';
import { usePostViewers } from './usePostViewers';

/** How often a post or an update was seen, and by whom. */
export function PostAnalyticsScreen({ navigation, route: { params } }: ScreenProps<'PostAnalytics'>) {
  // Undefined until the answer is there, and the figures are left out so long. A count of 0 is
  // still shown, since the object is checked and not the number.
  const counts = usePostAnalyticsQuery({ variables: { input: params } }).data?.postAnalytics;
  const viewers = usePostViewers(params);
  return (
    <ScreenContainer white wide withBackButton onClose={navigation.goBack} testID="PostAnalyticsScreen">
      <ScreenTitle>Analytics</ScreenTitle>
      {counts && (
        <View style={styles.figures}>
          <Figure label="Impressions" value={counts.impressionCount} />
          <Figure label="Users" value={counts.uniqueDevices} />
        </View>
      )}
      <Text light small style={styles.label}>
        Users that viewed your post
      </Text>
      <View style={styles.viewers}>
        <UserSearchList search={viewers} />
      </View>
    </ScreenContainer>
  );
}

const Figure = ({ label, value }: { label: string; value: number }) => (
  <View style={styles.figure}>
    <Text bold large>
      {value}
    </Text>
    <Text light small>
      {label}
    </Text>
  </View>
);

/**
 * The viewers take the height that is left, so the list scrolls within it.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', gap: 12, marginBottom: 24 },
  figure: { alignItems: 'center' },
  label: { marginBottom: 12 },
  viewers: { flex: 1, alignSelf: 'stretch', paddingHorizontal: 16 },
});
