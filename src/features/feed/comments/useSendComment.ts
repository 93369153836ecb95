import { useApolloClient } from '@apollo/client/react';
import {
  PostCommentsInfoDocument,
  SessionCommentsInfoDocument,
  useAddCommentMutation,
  useAddPostCommentMutation,
} from '@/api/operations';
import { useProfile } from '@/api/profile';
import { sendOrFind } from '@/api/sendOrFind';
import { track } from '@/platform/analytics';
import type { Unsent } from '@/state/unsent';
import type { CommentRecord, Subject, UnsentComment } from './useComments';

/**
 * Sends a comment once, and fails when it didn't arrive; then it is kept as unsent. Where only the answer to an earlier
 * try was lost, another one would send it twice.
 */
export function useSendComment(subject: Subject) {
  const client = useApolloClient();
  const userId = useProfile().data?.profile.id;
  const [addComment] = useAddCommentMutation();
  const [addPostComment] = useAddPostCommentMutation();

  async function read(): Promise<readonly CommentRecord[]> {
    const fetchPolicy = 'network-only';
    if ('postId' in subject) {
      const query = PostCommentsInfoDocument;
      const input = { postId: subject.postId };
      const { data } = await client.query({ query, variables: { input }, fetchPolicy });
      return data!.postCommentsInfo.comments;
    }
    const query = SessionCommentsInfoDocument;
    const { data } = await client.query({ query, variables: { input: subject }, fetchPolicy });
    return data!.sessionCommentsInfo.comments;
  }

  return async (
    { text, commentId }: Pick<UnsentComment, 'text' | 'commentId'>,
    unsent: Unsent<UnsentComment>,
    /** As the server has them, if that is known. */
    listed?: readonly CommentRecord[],
  ): Promise<void> => {
    track('ADD_COMMENT');
    const { keep, settle } = unsent.hold();
    let known = unsent.getOwn()?.known;
    keep({ text, commentId, known });
    const find = async () =>
      (await read()).find(
        (each) =>
          !known?.includes(each.id) &&
          each.userId === userId &&
          each.text === text &&
          each.commentId === commentId,
      );
    const add = (): Promise<unknown> =>
      'postId' in subject
        ? addPostComment({ variables: { input: { postId: subject.postId, commentId, text } } })
        : addComment({ variables: { input: { ...subject, commentId, text } } });
    try {
      if (!known || !(await find())) {
        known ??= (listed ?? (await read())).map(({ id }) => id);
        keep({ text, commentId, known });
        await sendOrFind(add, find);
      }
      settle();
    } catch (error) {
      settle({ text, commentId, known });
      throw error;
    }
  };
}
