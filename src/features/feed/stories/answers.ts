import { useRef, useState } from 'react';
import { type LikeTarget, useChangeLike } from '@/api/likes';
import { useProfile } from '@/api/profile';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { openUnsent, type Unsent } from '@/state/unsent';
import { hapticSuccess } from '@/ui/buttons';
import { type FeedRecord, getReaction } from '@/views/post';
import { getPlace, type UnsentComment } from '../comments/useComments';
import { useSendComment } from '../comments/useSendComment';

/** What an answer to an item belongs to: a post, or the event that it shows of a session. */
const getTarget = (item: FeedRecord): LikeTarget =>
  item.__typename === 'PostItem'
    ? { postId: item.post.id, targetId: item.post.id }
    : { sessionId: item.session.id, targetId: item.session.events[0]?.id ?? '' };

const getLikes = (item: FeedRecord) =>
  (item.__typename === 'PostItem' ? item.post.likes : item.session.events[0]?.likes) ?? [];

export const useSocialInfo = (item: FeedRecord) => ({
  nrOfComments:
    item.__typename === 'PostItem' ? item.post.nrOfComments : (item.session.events[0]?.comments.length ?? 0),
});

/** Felt once the button has come to rest. */
const confirm = () => void setTimeout(hapticSuccess, 125);

export function useStoryComment(item: FeedRecord) {
  const [commentLoading, setCommentLoading] = useState(false);
  const target = getTarget(item);
  const send = useSendComment(target);
  const last = useRef<{ place: string; unsent: Unsent<UnsentComment> }>(undefined);

  /** Answers whether there was something to send. */
  async function onComment(text: string): Promise<boolean> {
    if (!text.trim()) return false;
    setCommentLoading(true);
    const place = getPlace(target);
    // The viewer may be closed by the time that it fails: it stands below the item's comments then.
    if (last.current?.place !== place)
      last.current = { place, unsent: openUnsent(place, (each) => each.text === text) };
    try {
      await send({ text, commentId: null }, last.current.unsent);
      confirm();
      return true;
    } finally {
      setCommentLoading(false);
    }
  }
  /** For who is led elsewhere while writing: it stands below the item's comments then, too. */
  const keepComment = (text: string): void => {
    if (!text.trim() || commentLoading) return;
    openUnsent<UnsentComment>(getPlace(target), () => false)
      .hold()
      .settle({ text, commentId: null });
  };
  return { onComment, keepComment, commentLoading };
}

export function useStoryLike(item: FeedRecord) {
  const userId = useProfile().data?.profile.id;
  const changeLike = useChangeLike(getTarget(item));
  /** Gives a reaction, or takes it back. */
  async function onLike(type: string): Promise<void> {
    const given = getLikes(item).find(
      (like) => like.userId === userId && getReaction(like.type) === getReaction(type),
    );
    const isNew = !given;
    track(isNew ? 'ADD_LIKE' : 'DELETE_LIKE', { location: 'story' });
    try {
      await changeLike(given?.type ?? type, isNew);
      confirm();
    } catch (error) {
      log.warn('A reaction did not arrive', error);
    }
  }
  return { onLike };
}
