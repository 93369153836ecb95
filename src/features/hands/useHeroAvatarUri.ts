import { useProfile } from '@/api/profile';

/** The signed-in user's picture, for the hero's seat. */
export const useHeroAvatarUri = (): string | undefined => useProfile().data?.profile.avatarUrl ?? undefined;
