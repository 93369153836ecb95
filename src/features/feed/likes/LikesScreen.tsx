/*
 * Lists the reactions to a post, or to one target within a session, as the route's parameters say.
 * The parameters become a LikeTarget, useLikes picks the query that fits it, and PagedList shows
 * the result as a single page of Like rows. The same refresh serves the retry after an error and
 * the rows, which call it after an undo.
 */
import type { LikeTarget } from '@/api/likes';
import { usePostLikesInfoQuery, useSessionLikesInfoQuery } from '@/api/operations';
import { onePage } from '@/api/usePages';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { SmileyIcon } from '@/ui/icons';
import { PagedList } from '@/ui/lists';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { ErrorState, ListState } from '@/views/user';
import { Like } from './Like';

/** Who gave which reaction. */
export function LikesScreen({ navigation, route: { params } }: ScreenProps<'LikesScreen'>) {
  const { postId, sessionId = '', targetId = '' } = params;
  // A postId that is missing or empty leads to the session form. Later code tells the two forms
  // apart by which key is there, so a target must not carry both.
  const target: LikeTarget = postId ? { postId, targetId } : { sessionId, targetId };
  const likes = useLikes(target);
  return (
    <ScreenContainer withBackButton onClose={navigation.goBack} testID="LikesScreen">
      <ScreenTitle>Reactions</ScreenTitle>
      <PagedList
        pages={onePage(likes)}
        keyExtractor={({ userId, type }) => `${userId} ${type}`}
        renderItem={({ item }) => (
          // A row that is used again shows nobody else's request.
          <Like key={`${item.userId} ${item.type}`} like={item} target={target} refresh={likes.refresh} />
        )}
        emptyState={<LikeEmptyState />}
        errorState={<ErrorState onRetry={likes.refresh} />}
      />
    </ScreenContainer>
  );
}

const LikeEmptyState = () => <ListState Icon={SmileyIcon} title={t('LikesScreen.noReactionsYet')} />;

function useLikes(target: LikeTarget) {
  const isPost = 'postId' in target;
  // Both hooks run on each render, as React demands, and skip holds back the one that doesn't fit.
  // Its blank input merely satisfies the types.
  const post = usePostLikesInfoQuery({
    notifyOnNetworkStatusChange: true,
    variables: { input: isPost ? target : { postId: '', targetId: '' } },
    skip: !isPost,
  });
  // With no-cache the answer isn't written to the shared cache, so a change made elsewhere doesn't
  // reach this list until it is fetched again.
  const session = useSessionLikesInfoQuery({
    notifyOnNetworkStatusChange: true,
    fetchPolicy: 'no-cache',
    variables: { input: isPost ? { sessionId: '', targetId: '' } : target },
    skip: isPost,
  });
  const { loading, error, refetch } = isPost ? post : session;
  // Without data, as during the first load or after a failure, the list is empty, and loading and
  // error tell these cases from a target without reactions.
  const results = (isPost ? post.data?.postLikesInfo : session.data?.sessionLikesInfo)?.likes ?? [];
  return { results, loading, error, refresh: (): Promise<unknown> => refetch() };
}
