import { Strings } from '@/api/account';
import { useUpdateProfileMutation } from '@/api/operations';
import { useUploadImage } from '@/api/uploads';
import { auth } from '@/platform/identity';
import { log } from '@/platform/log';
import { media } from '@/platform/media';
import { showToast } from '@/ui/toast';

/** Lets the player choose a new picture of themselves. */
export function useReplaceAvatar() {
  const { upload, loading } = useUploadImage();
  const [updateProfile, { loading: isSaving }] = useUpdateProfileMutation();
  const replace = async () => {
    const owner = auth.getState().user?.uid;
    try {
      const picked = await media.pickFromLibrary({ square: true });
      if (picked.canceled) return;
      const avatarUrl = await upload(picked, { prefix: 'avatar', maxDimension: 400 });
      // Whoever has signed in meanwhile would get it.
      if (auth.getState().user?.uid !== owner) return;
      if (!avatarUrl) throw new Error('The picture did not reach the server');
      await updateProfile({ variables: { input: { avatarUrl } } });
    } catch (error) {
      log.warn('The profile picture was not replaced', error);
      showToast({ type: 'error', message: Strings.Profile.GeneralUpdateProfileError });
    }
  };
  return { replace, loading: loading || isSaving, isSaving };
}
