import { useAuthContext } from '@/api/auth';
import { useProfile } from '@/api/profile';
import { useHomeNavigation } from '@/navigation';
import { useLoginConfirm } from '@/ui/modals';

/** The signed-in player as the heads of pages name them, and the way to their profile. */
export function useOwnProfile() {
  const navigation = useHomeNavigation();
  const { showLoginConfirm } = useLoginConfirm();
  const { user } = useAuthContext();
  const profile = useProfile('cache-and-network').data?.profile;
  const handle = profile?.handle;

  const openProfile = () => {
    if (!user) showLoginConfirm({ text: 'You need to be signed in to view your profile.' });
    else if (handle) navigation.navigate('PublicProfileScreen', { handle });
    // A new account has no public profile before it has a handle.
    else if (profile) navigation.navigate('CompleteProfile');
  };
  const name = handle ? `@${handle}` : profile ? profile.name || user?.email : 'Loading...';
  return { profile, name, openProfile };
}
