import type { PushContact, PushMessage, ShownNotification } from './types';

export type { PushContact, PushMessage, ShownNotification };

/** What the push service has of this device; tests read and set it. */
export const device: {
  token?: string;
  isOnline: boolean;
  initial?: PushMessage;
  shown: ShownNotification[];
} = {
  token: 'device-token',
  isOnline: true,
  shown: [],
};

const received = new Set<(message: PushMessage) => void>();
const opened = new Set<(message: PushMessage) => void>();

function follow(listeners: Set<(message: PushMessage) => void>, listener: (message: PushMessage) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const onMessage = (listener: (message: PushMessage) => void): (() => void) =>
  follow(received, listener);
export const onMessageOpened = (listener: (message: PushMessage) => void): (() => void) =>
  follow(opened, listener);

/** A message arrives while the player is in the app. */
export const receiveMessage = (message: PushMessage): void => {
  for (const listener of received) listener(message);
};
/** The player opens a message from outside the app. */
export const openMessage = (message: PushMessage): void => {
  for (const listener of opened) listener(message);
};

export async function getDeviceToken(): Promise<string> {
  if (!device.isOnline) throw new Error('The push service can’t be reached');
  device.token ??= 'next-token';
  return device.token;
}

export async function deleteDeviceToken(): Promise<void> {
  if (!device.isOnline) throw new Error('The push service can’t be reached');
  device.token = undefined;
}

export const getInitialMessage = async (): Promise<PushMessage | undefined> => device.initial;
export const getShownNotifications = async (): Promise<ShownNotification[]> => device.shown;
export const removeShownNotification = async (id: string): Promise<void> => {
  device.shown = device.shown.filter((notification) => notification.id !== id);
};

/** Whom the service may write to here; for tests to read. */
export const contact: { current?: PushContact } = {};
export const setPushContact = (next: PushContact | undefined): void => {
  contact.current = next;
};

/** The number on the app's icon; for tests to read. */
export const badge = { count: 0 };
export const setBadgeCount = (count: number): void => void Object.assign(badge, { count });
