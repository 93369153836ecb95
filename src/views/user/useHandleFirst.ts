import { useAuthContext } from '@/api/auth';
import { useProfile } from '@/api/profile';
import { useHomeNavigation } from '@/navigation';

/**
 * Lets players do what others are told of once these can tell who they are. Without a handle they complete their
 * profile first, and come back to where they were.
 */
export function useHandleFirst(completeProfile?: () => void) {
  const { navigate } = useHomeNavigation();
  const { user } = useAuthContext();
  const { data, refetch } = useProfile('cache-and-network');
  const findProfile = async () => (await refetch().catch(() => undefined))?.data?.profile;
  return <Event extends unknown[]>(act: (...event: Event) => void) =>
    async (...event: Event): Promise<void> => {
      // Right after a sign-in it may still be on its way.
      const profile = data?.profile ?? (user && (await findProfile()));
      if (!profile || profile.handle) act(...event);
      else if (completeProfile) completeProfile();
      else navigate('CompleteProfile');
    };
}
