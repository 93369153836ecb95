import { useProfile } from '@/api/profile';
import { defaultAvatar } from '@/platform/settings';

export const DEFAULT_AVATAR = defaultAvatar;

/** The address of a picture, or the default one for whatever else a record may hold ("null", a bare key, nothing). */
export const getAvatarUrl = (value: unknown): string =>
  typeof value === 'string' && /^(https?|file|content|blob|data):\S+$/i.test(value) ? value : DEFAULT_AVATAR;

export const useAvatarUrl = (): string => getAvatarUrl(useProfile().data?.profile.avatarUrl);
