import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import {
  type PostCommentsInfoQuery,
  PostDocument,
  PublicSessionDocument,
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

/** Where a comment stands that could not be sent. */
export const getPlace = (subject: Subject): string =>
  'postId' in subject ? `comments ${subject.postId}` : `comments ${subject.sessionId} ${subject.targetId}`;

export interface UnsentComment {
  text: string;
  /** The comment that it answers. */
  commentId: string | null;
  /** The comments that were there before it was first sent. */
  known?: readonly string[];
}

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
  const refreshItem = useRefreshItem(subject);
  const { loading, error } = isPost ? post : session;

  const refresh = async (): Promise<readonly CommentRecord[]> => {
    void refreshItem();
    return isPost
      ? ((await post.refetch()).data?.postCommentsInfo.comments ?? none)
      : ((await session.refetch()).data?.sessionCommentsInfo.comments ?? none);
  };
  const comments: readonly CommentRecord[] =
    (isPost ? post.data?.postCommentsInfo.comments : session.data?.sessionCommentsInfo.comments) ?? none;
  return { comments, loading, error, refresh };
}

/** What is commented on counts its comments too, and the player's own sessions once more for themselves. */
function useRefreshItem(subject: Subject) {
  const client = useApolloClient();
  const sessionId = 'postId' in subject ? '' : subject.sessionId;
  const isOwn = useAppSelector((state) => getSessions(state).some(({ id }) => id === sessionId));
  const ask = <Data, Input>(query: TypedDocumentNode<Data, { input: Input }>, input: Input) =>
    client.query<Data, { input: Input }>({ query, variables: { input }, fetchPolicy: 'network-only' });

  return () =>
    Promise.all([
      'postId' in subject ? ask(PostDocument, subject) : ask(PublicSessionDocument, { id: sessionId }),
      isOwn && ask(SessionSocialInfoDocument, { sessionId }),
    ]).catch((error) => log.warn('What is commented on did not come', error));
}
