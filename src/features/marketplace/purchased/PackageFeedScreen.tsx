import type { ScreenProps } from '@/navigation';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { FeedItemList } from '@/views/post';
import { usePackageFeed } from './usePackageFeed';

/** Everything that was shared of the play for a package, for its seller as for its stakers. */
export function PackageFeedScreen({ route, navigation }: ScreenProps<'PackageFeedScreen'>) {
  const { pkg } = route.params;
  return (
    <ScreenContainer wide withBackButton onClose={navigation.goBack} testID="PackageFeedScreen">
      <ScreenTitle>{pkg.name || 'Staking Package'} Feed</ScreenTitle>
      <FeedItemList feed={usePackageFeed(pkg.id)} mode="profile" />
    </ScreenContainer>
  );
}
