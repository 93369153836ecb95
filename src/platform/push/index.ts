import * as Notifications from 'expo-notifications';
import { log } from '../log';
import type { PushContact, PushMessage, ShownNotification } from './types';

export type { PushMessage };

// The app itself shows what arrives while the player is in it.
Notifications.setNotificationHandler({
  handleNotification: async ({ request }) => {
    const isLocal = (request.trigger as { type?: string } | null)?.type !== 'push';
    return {
      shouldShowBanner: isLocal,
      shouldShowList: isLocal,
      shouldPlaySound: isLocal,
      shouldSetBadge: false,
    };
  },
});

const toMessage = ({ request }: Notifications.Notification): PushMessage => ({
  title: request.content.title ?? undefined,
  body: request.content.body ?? undefined,
  data: (request.content.data ?? {}) as Record<string, string>,
});

/** Where the push service reaches this device. */
export const getDeviceToken = async (): Promise<string> =>
  (await Notifications.getDevicePushTokenAsync()).data;

/** After this nothing reaches the device until it asks for a token again. */
export const deleteDeviceToken = (): Promise<void> => Notifications.unregisterForNotificationsAsync();

/** Follows what arrives while the player is in the app. */
export function onMessage(listener: (message: PushMessage) => void): () => void {
  const subscription = Notifications.addNotificationReceivedListener((notification) =>
    listener(toMessage(notification)),
  );
  return () => subscription.remove();
}

/** The one that started the app, which the listeners below may hear of again. */
let initialId: string | undefined;

/** The message whose press started the app. */
export async function getInitialMessage(): Promise<PushMessage | undefined> {
  const notification = Notifications.getLastNotificationResponse()?.notification;
  if (!notification) return;
  initialId = notification.request.identifier;
  Notifications.clearLastNotificationResponse();
  return toMessage(notification);
}

/** Follows the messages that the player opens from outside the running app. */
export function onMessageOpened(listener: (message: PushMessage) => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    if (notification.request.identifier !== initialId) listener(toMessage(notification));
  });
  return () => subscription.remove();
}

/**
 * What came while the app was closed was put there by the system, which keeps no data: its tag, the thread's id, is all
 * that is left, and stands in its address.
 */
const getTag = (id: string) => /^expo-notifications:.*[?&]tag=([^&]+)/.exec(id)?.[1];

export async function getShownNotifications(): Promise<ShownNotification[]> {
  const shown = await Notifications.getPresentedNotificationsAsync();
  return shown.map(({ request: { identifier: id, content } }) => {
    const tag = getTag(id);
    return { id, data: tag ? { threadId: decodeURIComponent(tag) } : (content.data ?? {}) };
  });
}

export const removeShownNotification = (id: string): Promise<void> =>
  Notifications.dismissNotificationAsync(id);

/** Where a service for campaigns would learn whom it reaches on this device. None belongs to this build. */
export const setPushContact = (_contact: PushContact | undefined): void => undefined;

export const setBadgeCount = (count: number): void =>
  void Notifications.setBadgeCountAsync(count).catch((error) =>
    log.warn('[Badge] Failed to update badge count:', error),
  );
