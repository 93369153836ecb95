import { randomUUID } from 'node:crypto';
import { type Context, type Feature, isAdmin, refuse, requireAdmin, signedIn } from '../context.ts';
import type { Post, PostInputType } from '../schema.ts';
import { getUploads } from './files.ts';
import { notify, quote } from './inbox.ts';
import { nameOf, player } from './people.ts';
import { commentsOf, deleteReactions, likesOf } from './reactions.ts';
import { findFestival, findPlayingDay } from './schedule.ts';

interface PostRow {
  id: string;
  author_id: string;
  created_at: number;
  /** JSON text of what the author wrote. */
  content: string;
}

/** What a post may hold beside its text and pictures. Only organisers' tools write these. */
interface PostContent extends PostInputType {
  tableJson?: string;
  tournamentStopReference?: string;
  playingDayReference?: string;
  webLinks?: Post['webLinks'];
}

export const findPost = ({ sql }: Context, id: string) =>
  sql.get`SELECT * FROM posts WHERE id = ${id}` as unknown as PostRow | undefined;

export const requirePost = (context: Context, id: string) =>
  findPost(context, id) ?? refuse('This post was deleted.');

export function toPost(context: Context, { id, author_id, created_at, content }: PostRow): Post {
  const { tournamentStopReference, playingDayReference, ...written }: PostContent = JSON.parse(content);
  return {
    webLinks: [],
    ...written,
    ...getUploads(written),
    ...player(context, author_id),
    id,
    createdAt: created_at,
    tournamentStop: tournamentStopReference ? findFestival(context, tournamentStopReference) : null,
    playingDay: playingDayReference ? findPlayingDay(context, playingDayReference) : null,
    nrOfComments: commentsOf(context, id).length,
    likes: likesOf(context, id, id),
    suggestedLikes: ['like', 'fire', 'heart'],
  };
}

const tell = (context: Context, author: string, text: string) =>
  `${nameOf(context, author)} posted: ${quote(text) || 'a picture'}`;

export function createPost(context: Context, content: PostContent): Post {
  const author = signedIn(context);
  const row = context.sql.get`INSERT INTO posts
    VALUES (${randomUUID()}, ${author}, ${context.now()}, ${JSON.stringify(content)}) RETURNING *` as unknown as PostRow;
  const followers = context.sql
    .all`SELECT follower_id AS id FROM follows WHERE followed_id = ${author} AND posts`;
  for (const { id } of followers) {
    notify(context, String(id), {
      type: 'NEW_INDEPENDENT_POST',
      message: tell(context, author, content.text),
      subjectId: author,
      postId: row.id,
    });
  }
  return toPost(context, row);
}

function check({ text, imgUris }: PostInputType) {
  if (!text.trim() && !imgUris.length) refuse('A post needs a text or a picture.');
}

export const posts: Feature = {
  resolvers: {
    post({ input: { postId } }, context) {
      const row = findPost(context, postId);
      return row ? toPost(context, row) : null;
    },

    createPost({ input }, context) {
      check(input);
      return createPost(context, input);
    },

    editPost({ input: { id, ...changes } }, context) {
      check(changes);
      const row = context.sql.get`UPDATE posts SET content = json_patch(content, ${JSON.stringify(changes)})
        WHERE id = ${id} AND author_id = ${signedIn(context)} RETURNING *` as unknown as PostRow | undefined;
      if (!row) return refuse('Only its author may change a post.');
      context.sql.run`UPDATE inbox_messages
        SET content = json_set(content, '$.message', ${tell(context, row.author_id, changes.text)})
        WHERE content ->> 'postId' = ${id} AND content ->> 'type' = 'NEW_INDEPENDENT_POST'`;
      return toPost(context, row);
    },

    deletePost({ input: { postId } }, context) {
      const { changes } = context.sql.run`DELETE FROM posts
        WHERE id = ${postId} AND (author_id = ${signedIn(context)} OR ${Number(isAdmin(context))})`;
      if (!changes) refuse('Only its author may delete a post.');
      deleteReactions(context, postId);
      context.sql.run`DELETE FROM inbox_messages WHERE content ->> 'postId' = ${postId}`;
      return true;
    },

    hidePostFromDiscover({ input: { postId } }, context) {
      requireAdmin(context);
      context.sql.run`INSERT OR IGNORE INTO hidden_items VALUES (${postId})`;
      return true;
    },

    hideSessionUpdateFromDiscover({ input: { targetId } }, context) {
      requireAdmin(context);
      context.sql.run`INSERT OR IGNORE INTO hidden_items VALUES (${targetId})`;
      return true;
    },
  },
};
