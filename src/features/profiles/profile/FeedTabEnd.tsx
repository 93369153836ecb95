import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { Button } from '@/ui/buttons';
import { ErrorState } from '@/ui/cards';
import { ProhibitIcon } from '@/ui/icons';
import type { PagedFeed } from '@/views/post';
import { ListState, LoadingState, useBlockedUser } from '@/views/user';
import { TabNote } from './TabNote';

interface FeedTabEndProps {
  feed: PagedFeed;
  handle: string;
  userId: string;
}

/** What stands below a profile's posts, or in their place. */
export function FeedTabEnd({ feed, handle, userId }: FeedTabEndProps) {
  const navigation = useHomeNavigation();
  const { isBlocked } = useBlockedUser(userId);
  const { results, loading, error } = feed;
  if (loading) return <LoadingState />;
  if (error) return <ErrorState onRetry={feed.refresh} />;
  return (
    <>
      {isBlocked && <ListState Icon={ProhibitIcon} title={t('Social.thisUserIsBlocked')} />}
      {results.length > 0 ? (
        <Button
          type="secondary"
          text="View more"
          onPress={() => navigation.navigate('PublicProfileFeedScreen', { handle })}
        />
      ) : (
        <TabNote text="All sessions are private." />
      )}
    </>
  );
}
