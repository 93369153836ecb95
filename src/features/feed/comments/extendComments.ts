interface Answer {
  id: string;
  /** The comment that this one answers. */
  commentId: string | null;
}

export type ExtendedComment<Comment extends Answer> = Comment & {
  childComments: ExtendedComment<Comment>[];
};

/** The comments that answer none, each with the answers to it. An answer to a deleted comment goes with it. */
export function extendComments<Comment extends Answer>(
  comments: readonly Comment[],
): ExtendedComment<Comment>[] {
  const known = new Map<string, ExtendedComment<Comment>>();
  for (const comment of comments) {
    if (!known.has(comment.id)) known.set(comment.id, { ...comment, childComments: [] });
  }
  for (const comment of known.values()) {
    if (comment.commentId) known.get(comment.commentId)?.childComments.push(comment);
  }
  return [...known.values()].filter(({ commentId }) => !commentId);
}

export interface CommentRow<Comment extends Answer> {
  comment: Comment;
  /** How many comments it hangs below. */
  depth: number;
  /** The comment right above it in the tree. */
  answered?: Comment;
}

/** The tree as a list is drawn: each comment, then all that hangs below it. */
export function getCommentRows<Comment extends Answer>(
  comments: readonly ExtendedComment<Comment>[],
  depth = 0,
  answered?: Comment,
): CommentRow<Comment>[] {
  return comments.flatMap((comment) => [
    { comment, depth, answered },
    ...getCommentRows(comment.childComments, depth + 1, comment),
  ]);
}
