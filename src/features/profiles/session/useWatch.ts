/*
 * Changes the watching of a session on the server first and in the device's own list after that. A
 * press on the bell needs a signed-in player, and starting to watch needs the permission too. The
 * player may change while the server answers, so toggle compares them before it touches the list
 * or shows a dialog. disable takes a bare id, for when there is no session to toggle.
 */
import { useAuthContext } from '@/api/auth';
import {
  type PublicSessionFragmentFragment as PublicSession,
  useSetWatchSessionMutation,
} from '@/api/operations';
import { track } from '@/platform/analytics';
import { auth } from '@/platform/identity';
import { log } from '@/platform/log';
import { unwatchSession, watchSession } from '@/state/device';
import { useAppDispatch } from '@/state/store';
import { hapticSuccess, useOneAtATime } from '@/ui/buttons';
import { useConfirm, useLoginConfirm } from '@/ui/modals';
import { useNotificationPermission } from './useNotificationPermission';

/** Turns the notifications about somebody's session on and off. */
export function useWatch() {
  const dispatch = useAppDispatch();
  const { user } = useAuthContext();
  const { request } = useNotificationPermission();
  const { showConfirm } = useConfirm();
  const { showLoginConfirm } = useLoginConfirm();
  const [setWatchSession, { loading }] = useSetWatchSessionMutation();
  const oneAtATime = useOneAtATime();

  /** The list on this device is the signed-in player's. */
  const hasLeft = () => auth.getState().user?.uid !== user?.uid;

  const toggle = async ({ id, isWatching, ...session }: PublicSession) => {
    try {
      // Who refused them can still leave.
      if (!isWatching && !(await request())) return;
    } catch (error) {
      // Nothing was sent yet, so the press ends here without a dialog.
      log.warn('The permission for notifications could not be read', error);
      return;
    }
    try {
      // isWatching is the state before the press, so its opposite is sent.
      await setWatchSession({ variables: { input: { sessionId: id, watch: !isWatching } } });
    } catch (error) {
      log.warn('The session could not be watched or left', error);
      if (hasLeft()) return;
      showConfirm({
        title: 'Something went wrong',
        text: 'Make sure you have an active internet connection, or try again later.',
        buttons: [{ text: 'OK', type: 'secondary' }],
      });
      return;
    }
    // user is from the render that took the press, auth.getState from now. If ann pressed and bob
    // has signed in since, the entry would land in bob's list.
    if (hasLeft()) return;
    hapticSuccess();
    track(isWatching ? 'UNWATCH_SESSION' : 'WATCH_SESSION');
    if (isWatching) dispatch(unwatchSession(id));
    else {
      dispatch(
        watchSession({
          sessionId: id,
          handle: session.playerHandle ?? undefined,
          sessionName: session.title ?? undefined,
          playerName: session.playerName ?? undefined,
          avatarUrl: session.playerAvatarUrl ?? undefined,
        }),
      );
    }
  };

  /** For a session that can't be read any more. */
  const disable = async (sessionId: string) => {
    try {
      await setWatchSession({ variables: { input: { sessionId, watch: false } } });
    } catch (error) {
      log.warn('The server could not be told to stop the notifications', error);
    }
    // Runs even when the server wasn't reached, so the entry leaves the list offline too. toggle,
    // by contrast, keeps the list as it was after a failure.
    dispatch(unwatchSession(sessionId));
  };
  const toggleOnce = oneAtATime(toggle);
  return {
    loading,
    disableNotifications: oneAtATime(disable),
    onWatchPressed(session: PublicSession) {
      if (user) void toggleOnce(session);
      else {
        showLoginConfirm({ text: 'You need to be logged in to receive notifications about this session' });
      }
    },
  };
}
