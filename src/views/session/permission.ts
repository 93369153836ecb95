import type { Session } from '@/domain/session/types';
import { setFollowerWhitelist, setPublic, setShowOnProfile } from '@/state/sessions';
import type { AppThunk } from '@/state/types';

/** Everybody, chosen followers, or the player alone. */
export type SessionPermission = 'public' | 'custom' | 'private';

export const permissionLooks = {
  public: { icon: 'Public', name: 'Everyone' },
  custom: { icon: 'Custom', name: 'Restricted' },
  private: { icon: 'Private', name: 'Just Me' },
} as const;

/** As badges tell it: whatever is on the profile is for everybody. */
export const getShownPermission = ({
  showOnProfile,
  public: isPublic,
}: Pick<Session, 'public' | 'showOnProfile'>): SessionPermission =>
  showOnProfile ? 'public' : isPublic ? 'custom' : 'private';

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
