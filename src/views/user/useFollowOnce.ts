import { useAuthContext } from '@/api/auth';
import { log } from '@/platform/log';
import { useOneAtATime } from '@/ui/buttons';
import { useLoginConfirm } from '@/ui/modals';
import type { ListedUser } from './ListedUser';
import { useFollowUser } from './useFollow';
import { useNotificationPermissionNudge } from './useNotificationPermissionNudge';

interface Options {
  /** Tells who isn't signed in that they have to be. */
  loginText: string;
  onStart?: () => void;
  onUserFollowed?: () => void;
  withoutNudge?: boolean;
}

/** For a follow button: however often it is pressed, the user is followed once. */
export function useFollowOnce(user: Pick<ListedUser, 'id' | 'handle'>, options: Options) {
  const { user: self } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  const { nudgeForNotificationPermission } = useNotificationPermissionNudge();
  const [followUser, { loading }] = useFollowUser();
  const oneAtATime = useOneAtATime();

  const follow = oneAtATime(async () => {
    options.onStart?.();
    try {
      await followUser({ variables: { input: { id: user.id } } });
    } catch (error) {
      log.warn('A user could not be followed', error);
      return;
    }
    options.onUserFollowed?.();
    if (options.withoutNudge) return;
    await nudgeForNotificationPermission({
      title: 'Stay in the loop',
      text: `Enable notifications to receive updates when ${user.handle} is playing or posts something.`,
    });
  });
  const press = () => {
    if (self) void follow();
    else showLoginConfirm({ text: options.loginText });
  };
  return { press, loading };
}
