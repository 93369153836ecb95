import { useAuthContext } from '@/api/auth';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { getCurrentLiveSession } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { useActionSheet, useLoginConfirm } from '@/ui/modals';

/** Whoever is playing may mean to write about that session. */
export function useAddPost() {
  const navigation = useHomeNavigation();
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  const { showActionSheet } = useActionSheet();
  const session = useAppSelector(getCurrentLiveSession);

  const createPublicPost = () => navigation.navigate('CreatePublicPost');
  function onPressAddPost() {
    if (!user) return showLoginConfirm({ text: 'You need to be signed in to create a post.' });
    if (!session) return createPublicPost();
    showActionSheet({
      title: t('Social.youHaveALiveSession'),
      text: t('Social.youHaveALiveSessionDescription'),
      options: [
        {
          text: t('Social.createSessionUpdate'),
          onPress: () => () =>
            navigation.navigate('CreatePost', { session, navigateToSessionOnComplete: true }),
        },
        { text: t('Social.createGeneralUpdate'), onPress: () => createPublicPost },
      ],
    });
  }
  return { onPressAddPost };
}
