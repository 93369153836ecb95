import { useEffect } from 'react';
import { usePostQuery, usePublicSessionQuery } from '@/api/operations';
import type { ScreenProps } from '@/navigation';
import { FeedSessionUpdateItem, forgetPost, getPostProps, Tweet } from '@/views/post';

type Known = ScreenProps<'CommentsScreen'>['route']['params'];

/** The post that is commented on: as it was handed over until the server answers, and null once it was deleted. */
export function useCommentedPost({ postId = '', showPost, post }: Known) {
  const { data, client } = usePostQuery({ variables: { input: { postId } }, skip: !postId || !showPost });
  const isDeleted = data?.post === null;
  useEffect(() => {
    if (isDeleted) forgetPost(client.cache, postId);
  }, [isDeleted, client, postId]);
  return data ? data.post : post;
}

export const CommentedPost = ({ post }: { post: NonNullable<Known['post']> }) => (
  <Tweet {...getPostProps(post)} expandable />
);

/** The event that is commented on, as long as its session has it. */
export function CommentedUpdate({ sessionId = '', targetId, session: known }: Known) {
  const { data } = usePublicSessionQuery({ variables: { input: { id: sessionId } } });
  const session = data ? data.session : known;
  const event = session?.events.find(({ id }) => id === targetId);
  if (!session || !event) return null;
  return (
    <FeedSessionUpdateItem
      inline
      withoutEllipsize
      item={{
        __typename: 'SessionUpdateItem',
        type: event.type,
        referenceId: event.id,
        session: { ...session, __typename: 'SingleEventPublicSession', events: [event] },
      }}
    />
  );
}
