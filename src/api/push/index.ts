import { Mutex } from 'async-mutex';
import { sources } from '@/domain/sources';
import { fastStore } from '@/platform/fast-store';
import { auth } from '@/platform/identity';
import { log } from '@/platform/log';
import {
  deleteDeviceToken,
  getDeviceToken,
  getShownNotifications,
  removeShownNotification,
} from '@/platform/push';
import { getFcmState, getFcmToken, setFcmToken } from '@/state/device';
import { store } from '@/state/store';
import { getApolloClient } from '../apollo';
import { UpdateDeviceTokensDocument, type UpdateDeviceTokensInput } from '../operations';

export { getDeviceToken };

const TWO_DAYS = 2 * 24 * 60 * 60 * 1000;
const WITHDRAWN = 'push-token-withdrawn';

const tell = (input: UpdateDeviceTokensInput, timeout?: number) =>
  getApolloClient().mutate({
    mutation: UpdateDeviceTokensDocument,
    variables: { input },
    context: { timeout },
  });

/** Nobody registers a token that is just being given up. */
const turns = new Mutex();

/** Lets the signed-in player's messages reach this device. */
export const setupPushNotifications = (): Promise<void> =>
  turns.runExclusive(async () => {
    log.info('setupPushNotifications');
    try {
      const token = await getDeviceToken();
      fastStore.remove(WITHDRAWN);
      const { fcmToken, lastSyncedAt } = getFcmState(store.getState());
      if (token === fcmToken && sources.now() - lastSyncedAt <= TWO_DAYS) return;
      await tell({ token, invalidatedToken: fcmToken === token ? undefined : fcmToken });
      store.dispatch(setFcmToken(token));
    } catch (error) {
      log.warn('Push notifications could not be set up', error);
    }
  });

/** Takes the device off the account while the request can still carry its token. */
export async function clearFcmState(): Promise<void> {
  const invalidatedToken = getFcmToken(store.getState());
  if (invalidatedToken) await tell({ invalidatedToken }, 5000);
}

/**
 * For as long as nobody is signed in: whoever signed out without a network would go on getting private messages
 * here. Does nothing once it succeeded.
 */
export const withdrawDeviceToken = (): Promise<void> =>
  turns.runExclusive(async () => {
    // From the next sign-in on, the token is that player's.
    if (auth.getState().user || fastStore.get(WITHDRAWN)) return;
    await clearAllNotifications();
    try {
      await deleteDeviceToken();
      fastStore.set(WITHDRAWN, 'yes');
    } catch (error) {
      log.warn('The push token could not be withdrawn', error);
      return;
    }
    // The service may have been quicker with what it had kept for the device.
    await clearAllNotifications();
  });

/** Takes notifications out of the system's list. */
async function clearNotifications(isMeant: (data: Record<string, unknown>) => boolean): Promise<void> {
  try {
    for (const { id, data } of await getShownNotifications()) {
      if (isMeant(data)) await removeShownNotification(id);
    }
  } catch (error) {
    log.warn('Notifications could not be cleared', error);
  }
}

export const clearAllNotifications = (): Promise<void> => clearNotifications(() => true);

/** Those of a conversation or thread. */
export async function clearNotificationsForThreadId(id: string | undefined): Promise<void> {
  if (id) await clearNotifications(({ chatId, threadId }) => chatId === id || threadId === id);
}
