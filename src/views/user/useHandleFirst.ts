import { useProfile } from '@/api/profile';
import { useHomeNavigation } from '@/navigation';

/**
 * Lets players do what others are told of once these can tell who they are. Without a handle they complete their
 * profile first, and come back to where they were.
 */
export function useHandleFirst() {
  const { navigate } = useHomeNavigation();
  const profile = useProfile('cache-and-network').data?.profile;
  const isUnknown = profile && !profile.handle;
  return <Event extends unknown[]>(act: (...event: Event) => void) =>
    (...event: Event) =>
      isUnknown ? navigate('CompleteProfile') : act(...event);
}
