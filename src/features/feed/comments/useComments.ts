import { useApolloClient } from '@apollo/client/react';
import {
  type PostCommentsInfoQuery,
  type SessionCommentsInfoQuery,
  SessionSocialInfoDocument,
  usePostCommentsInfoQuery,
  useSessionCommentsInfoQuery,
} from '@/api/operations';
import { log } from '@/platform/log';
import { getSessions } from '@/state/sessions';
import { useAppSelector } from '@/state/store';

/** What is commented on: a post, or an event of a session. */
export type Subject = { postId: string } | { sessionId: string; targetId: string };

export type CommentRecord =
  | PostCommentsInfoQuery['postCommentsInfo']['comments'][number]
  | SessionCommentsInfoQuery['sessionCommentsInfo']['comments'][number];

const none: readonly CommentRecord[] = [];

export function useComments(subject: Subject) {
  const isPost = 'postId' in subject;
  const options = { notifyOnNetworkStatusChange: true } as const;
  const post = usePostCommentsInfoQuery({
    ...options,
    variables: { input: { postId: isPost ? subject.postId : '' } },
    skip: !isPost,
  });
  const session = useSessionCommentsInfoQuery({
    ...options,
    variables: { input: isPost ? { sessionId: '', targetId: '' } : subject },
    skip: isPost,
  });
  const refreshOwnSession = useRefreshOwnSession(isPost ? undefined : subject.sessionId);
  const { loading, error } = isPost ? post : session;

  const refresh = async (): Promise<readonly CommentRecord[]> => {
    void refreshOwnSession();
    return isPost
      ? ((await post.refetch()).data?.postCommentsInfo.comments ?? none)
      : ((await session.refetch()).data?.sessionCommentsInfo.comments ?? none);
  };
  const comments: readonly CommentRecord[] =
    (isPost ? post.data?.postCommentsInfo.comments : session.data?.sessionCommentsInfo.comments) ?? none;
  return { comments, loading, error, refresh };
}

/** The player's own sessions count their comments by an answer of their own. */
function useRefreshOwnSession(sessionId: string | undefined) {
  const client = useApolloClient();
  const isOwn = useAppSelector((state) => getSessions(state).some(({ id }) => id === sessionId));
  return async () => {
    if (!isOwn || !sessionId) return;
    const query = { query: SessionSocialInfoDocument, variables: { input: { sessionId } } };
    await client
      .query({ ...query, fetchPolicy: 'network-only' })
      .catch((error) => log.warn('The comments of a session could not be counted', error));
  };
}
