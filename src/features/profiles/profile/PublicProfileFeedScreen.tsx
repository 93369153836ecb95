import type { ScreenProps } from '@/navigation';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { FeedItemList, useProfileFeed } from '@/views/post';
import { useBlockedUser } from '@/views/user';
import { usePublicProfile } from './usePublicProfile';

/** Everything that a player or company shares. */
export function PublicProfileFeedScreen({ route, navigation }: ScreenProps<'PublicProfileFeedScreen'>) {
  const { handle } = route.params;
  const { user } = usePublicProfile(handle);
  const { isBlocked } = useBlockedUser(user?.id);
  const feed = useProfileFeed(handle);
  return (
    <ScreenContainer wide withBackButton onClose={navigation.goBack} testID="PublicProfileFeedScreen">
      <ScreenTitle>All posts</ScreenTitle>
      <FeedItemList feed={feed} mode="profile" showBlockedState={isBlocked} />
    </ScreenContainer>
  );
}
