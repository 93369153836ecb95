import { randomUUID } from 'node:crypto';
import { type Context, type Feature, refuse, signedIn } from '../context.ts';
import type { PopulatedLike, SessionSocialInfo } from '../schema.ts';
import { notify, notifyOnce, quote } from './inbox.ts';
import { nameOf, player } from './people.ts';
import { requirePost, toPost } from './posts.ts';
import { type Comment, checkReaction, commentsOf, likesOf } from './reactions.ts';
import { publicEvents } from './sessionEvents.ts';
import { findSession, publicSession, requireSession } from './sessions.ts';

/** What comments and likes stand on: a post, or the updates of a session. */
interface Root {
  id: string;
  ownerId: string;
  /** The ids of what can be commented on: the post itself, or each update. */
  targets: string[];
  isPost: boolean;
}

const postRoot = (context: Context, id: string): Root => ({
  id,
  ownerId: requirePost(context, id).author_id,
  targets: [id],
  isPost: true,
});

function sessionRoot(context: Context, id: string): Root {
  const { ownerId, record } = requireSession(context, id);
  return { id, ownerId, targets: publicEvents(record).map((event) => event.id), isPost: false };
}

/** What was said below an update goes with it, and comes back with it. */
const commentsBelow = (context: Context, { id, targets }: Root, targetId?: string) =>
  commentsOf(context, id, targetId).filter((comment) => targets.includes(comment.targetId));

const findComment = ({ sql }: Context, rootId: string, id: string | null = null) =>
  sql.get`SELECT user_id AS userId, target_id AS targetId FROM comments
    WHERE root_id = ${rootId} AND id = ${id}` as Pick<Comment, 'userId' | 'targetId'> | undefined;

/** What a notice about something below this root opens. */
const placeOf = (root: Root, targetId: string) =>
  root.isPost ? { postId: root.id } : { sessionId: root.id, targetId };

function addComment(context: Context, root: Root, targetId: string, text: string, commentId?: string | null) {
  const userId = signedIn(context);
  const answered = commentId ? findComment(context, root.id, commentId) : undefined;
  if (!root.targets.includes(targetId) || (commentId && !answered)) refuse('This was deleted meanwhile.');
  if (!text.trim()) refuse('A comment needs a text.');
  const id = randomUUID();
  context.sql.run`INSERT INTO comments
    VALUES (${id}, ${root.id}, ${targetId}, ${userId}, ${commentId ?? null}, ${text}, ${context.now()})`;

  const notice = {
    type: root.isPost ? 'NEW_INDEPENDENT_POST_COMMENT' : 'NEW_COMMENT',
    subjectId: userId,
    aboutId: id,
    ...placeOf(root, targetId),
  };
  const name = nameOf(context, userId);
  notify(context, root.ownerId, { ...notice, message: `${name} commented: ${quote(text)}` });
  if (answered && answered.userId !== root.ownerId)
    notify(context, answered.userId, { ...notice, message: `${name} answered you: ${quote(text)}` });
}

/** The answers below it go too: without it they would hang in the air. */
function deleteComment(context: Context, rootId: string, id: string) {
  const ids = context.sql.all`WITH RECURSIVE gone (id) AS (
      SELECT id FROM comments WHERE id = ${id} AND root_id = ${rootId} AND user_id = ${signedIn(context)}
      UNION SELECT comments.id FROM comments JOIN gone ON comment_id = gone.id)
    SELECT id FROM gone`.map((row) => row.id);
  if (!ids.length) refuse('Only its author may delete a comment.');
  context.sql.run`DELETE FROM comments WHERE id = ${id}`;
  context.sql.run`DELETE FROM inbox_messages
    WHERE content ->> 'aboutId' IN (SELECT value FROM json_each(${JSON.stringify(ids)}))`;
}

function addLike(context: Context, root: Root, targetId: string, type: string) {
  const userId = signedIn(context);
  checkReaction(type);
  const comment = findComment(context, root.id, targetId);
  if (!comment && !root.targets.includes(targetId)) refuse('This was deleted meanwhile.');
  const { changes } = context.sql
    .run`INSERT OR IGNORE INTO likes VALUES (${root.id}, ${targetId}, ${userId}, ${type})`;
  if (!changes) return true;
  const kind = comment ? 'COMMENT_LIKE' : root.isPost ? 'LIKE' : 'POST_LIKE';
  notifyOnce(context, comment?.userId ?? root.ownerId, {
    type: root.isPost ? `NEW_INDEPENDENT_POST_${kind}` : `NEW_${kind}`,
    message: `${nameOf(context, userId)} reacted to your ${comment ? 'comment' : root.isPost ? 'post' : 'update'}`,
    subjectId: userId,
    ...placeOf(root, targetId),
    ...(comment && { targetId, commentTargetId: comment.targetId }),
  });
  return true;
}

function deleteLike(context: Context, rootId: string, targetId: string, type: string) {
  context.sql.run`DELETE FROM likes
    WHERE root_id = ${rootId} AND target_id = ${targetId} AND user_id = ${signedIn(context)} AND type = ${type}`;
  return true;
}

const populate = <Item extends { userId: string }>(context: Context, items: Item[]) =>
  items.map((item) => {
    const { playerId: _, ...author } = player(context, item.userId);
    return { ...item, ...author };
  });

export const comments: Feature = {
  resolvers: {
    sessionSocialInfo({ input: { sessionId } }, context): SessionSocialInfo {
      const isSeen = !!findSession(context, sessionId);
      return {
        sessionId,
        comments: isSeen ? commentsBelow(context, sessionRoot(context, sessionId)) : [],
        likes: isSeen ? likesOf(context, sessionId) : [],
      };
    },

    sessionCommentsInfo({ input: { sessionId, targetId } }, context) {
      const comments = commentsBelow(context, sessionRoot(context, sessionId), targetId);
      return { sessionId, targetId, comments: populate(context, comments) };
    },

    sessionLikesInfo({ input: { sessionId, targetId } }, context) {
      requireSession(context, sessionId);
      return {
        sessionId,
        targetId,
        likes: populate(context, likesOf(context, sessionId, targetId)) as PopulatedLike[],
      };
    },

    postCommentsInfo({ input: { postId } }, context) {
      requirePost(context, postId);
      return { postId, comments: populate(context, commentsOf(context, postId)) };
    },

    postLikesInfo({ input: { postId, targetId } }, context) {
      requirePost(context, postId);
      return {
        postId,
        targetId,
        likes: populate(context, likesOf(context, postId, targetId)) as PopulatedLike[],
      };
    },

    addComment({ input: { sessionId, targetId, commentId, text } }, context) {
      addComment(context, sessionRoot(context, sessionId), targetId, text, commentId);
      return publicSession(context, requireSession(context, sessionId));
    },

    deleteComment({ input: { sessionId, commentId } }, context) {
      deleteComment(context, sessionId, commentId);
      return publicSession(context, requireSession(context, sessionId));
    },

    addPostComment({ input: { postId, commentId, text } }, context) {
      addComment(context, postRoot(context, postId), postId, text, commentId);
      return toPost(context, requirePost(context, postId));
    },

    deletePostComment({ input: { postId, commentId } }, context) {
      deleteComment(context, postId, commentId);
      return toPost(context, requirePost(context, postId));
    },

    addLikeV2: ({ input: { sessionId, targetId, type } }, context) =>
      addLike(context, sessionRoot(context, sessionId), targetId, type),
    deleteLikeV2: ({ input: { sessionId, targetId, type } }, context) =>
      deleteLike(context, sessionId, targetId, type),
    addPostLike: ({ input: { postId, targetId, type } }, context) =>
      addLike(context, postRoot(context, postId), targetId, type),
    deletePostLike: ({ input: { postId, targetId, type } }, context) =>
      deleteLike(context, postId, targetId, type),
  },
};
