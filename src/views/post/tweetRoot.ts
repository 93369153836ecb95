/** What a post row shows, and what reactions and comments to it belong to. */
export type TweetRoot =
  | { type: 'Post'; id: string; originalObject: { id: string } }
  | {
      type: 'SessionUpdate';
      sessionId: string;
      /** The event's id. */
      targetId: string;
      sessionName: string;
      originalObject?: object;
    };

export const PostID = <Post extends { id: string }>(post: Post): TweetRoot => ({
  type: 'Post',
  id: post.id,
  originalObject: post,
});

export const SessionUpdateID = (
  sessionId: string,
  targetId: string,
  sessionName: string,
  originalObject?: object,
): TweetRoot => ({ type: 'SessionUpdate', sessionId, targetId, sessionName, originalObject });
