import { useAuthContext } from '@/api/auth';
import { useProfile } from '@/api/profile';

/** Whether a profile is the signed-in player's. Nothing while that isn't known: nobody is to block themselves. */
export function useIsOwn(userId: string): boolean | undefined {
  const { user, initializing } = useAuthContext();
  const ownId = useProfile().data?.profile.id;
  if (initializing) return undefined;
  if (!user) return false;
  return ownId === undefined ? undefined : ownId === userId;
}
