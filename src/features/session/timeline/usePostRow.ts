import { useProfile } from '@/api/profile';
import { getTitleForSession } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { getShownName } from '@/domain/text';
import { toDate } from '@/domain/time';
import { useAvatarUrl } from '@/ui/avatar';
import { SessionUpdateID } from '@/views/post';
import { useSessionLikesAndComments } from '@/views/session';

export function useDisplayName(): string {
  const profile = useProfile().data?.profile;
  return getShownName(profile?.name, profile?.handle);
}

interface Told {
  id?: string;
  timestamp: string | Date;
  text?: string;
  imgUris?: string[];
  imgAspectRatios?: number[];
}

/** What the post rows of a timeline share: the player tells it, others answer to it. */
export function usePostRow(session: Session, { id = '', timestamp, text, imgUris, imgAspectRatios }: Told) {
  const name = useDisplayName();
  const handle = useProfile().data?.profile?.handle;
  const avatarUrl = useAvatarUrl();
  const { getLikesForTargetId, getCommentsForTargetId } = useSessionLikesAndComments(session);
  return {
    hideSessionBanner: true,
    exactTime: true,
    root: SessionUpdateID(session.id, id, getTitleForSession(session)),
    author: { avatarUrl, name, handle },
    createdAt: toDate(timestamp),
    text,
    mediaUrls: imgUris,
    mediaAspectRatios: imgAspectRatios,
    isPublic: session.public,
    likes: session.public ? getLikesForTargetId(id) : undefined,
    commentCount: getCommentsForTargetId(id).length,
  };
}
