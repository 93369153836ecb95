import type { Session } from '@/domain/session/types';
import { setFollowerWhitelist, setPublic, setShowOnProfile } from '@/state/sessions';
import type { AppThunk } from '@/state/types';

/** Everybody, chosen followers, or the player alone. */
export type SessionPermission = 'public' | 'custom' | 'private';

export const getInitialPermission = (
  session: Pick<Session, 'public' | 'showOnProfile'>,
): SessionPermission => (!session.public ? 'private' : session.showOnProfile ? 'public' : 'custom');

export const setPermission =
  (sessionId: string, permission: SessionPermission, followerIds: readonly string[]): AppThunk =>
  (dispatch) => {
    dispatch(setShowOnProfile(sessionId, permission === 'public'));
    dispatch(setPublic(sessionId, permission !== 'private'));
    dispatch(setFollowerWhitelist(sessionId, permission === 'custom' ? [...followerIds] : []));
  };
