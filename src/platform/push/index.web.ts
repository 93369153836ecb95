import { newId } from '../host';
import { request } from '../http';
import { log } from '../log';
import { serverUrl } from '../settings';
import type { PushContact, PushMessage, ShownNotification } from './types';

/**
 * Stands in for the push service: the local server's messages come over a stream while the page is open.
 * `dispatchEvent(new CustomEvent('push', { detail: message }))` sends one by hand, "push-opened" opens one,
 * and one that is stored under "push-opened" for the session counts as what started the app.
 */
const KEY = 'push-token';
let stream: EventSource | undefined;
const shown = new Map<string, { data: Record<string, string>; notification: Notification }>();

const dispatch = (name: string, detail: PushMessage) =>
  globalThis.dispatchEvent(new CustomEvent(name, { detail }));

function follow(name: string, listener: (message: PushMessage) => void): () => void {
  const onEvent = (event: Event) => listener((event as CustomEvent<PushMessage>).detail);
  globalThis.addEventListener(name, onEvent);
  return () => globalThis.removeEventListener(name, onEvent);
}

export function onMessage(listener: (message: PushMessage) => void): () => void {
  // A registered device is reached from the start, not only once the app has asked for its token again.
  const token = localStorage.getItem(KEY);
  if (token) listen(token);
  return follow('push', listener);
}

export const onMessageOpened = (listener: (message: PushMessage) => void): (() => void) =>
  follow('push-opened', listener);

function receive(message: PushMessage) {
  if (document.visibilityState === 'visible') return dispatch('push', message);
  if (globalThis.Notification?.permission !== 'granted') return;
  const id = newId();
  const notification = new Notification(message.title ?? 'Stackory', { body: message.body });
  shown.set(id, { data: message.data, notification });
  notification.onclose = () => shown.delete(id);
  notification.onclick = () => {
    window.focus();
    notification.close();
    dispatch('push-opened', message);
  };
}

function listen(token: string) {
  if (stream) return;
  stream = new EventSource(`${serverUrl}/push/${token}`);
  stream.onmessage = ({ data }) => receive(JSON.parse(data));
}

export async function getDeviceToken(): Promise<string> {
  const token = localStorage.getItem(KEY) ?? newId();
  localStorage.setItem(KEY, token);
  listen(token);
  return token;
}

export async function deleteDeviceToken(): Promise<void> {
  const token = localStorage.getItem(KEY);
  if (!token) return;
  await request(`${serverUrl}/push/${token}`, { method: 'DELETE' });
  stream?.close();
  stream = undefined;
  localStorage.removeItem(KEY);
}

export async function getInitialMessage(): Promise<PushMessage | undefined> {
  const message = sessionStorage.getItem('push-opened');
  sessionStorage.removeItem('push-opened');
  return message ? JSON.parse(message) : undefined;
}

export const getShownNotifications = async (): Promise<ShownNotification[]> =>
  [...shown].map(([id, { data }]) => ({ id, data }));

export const removeShownNotification = async (id: string): Promise<void> =>
  shown.get(id)?.notification.close();

/** Where a service for campaigns would learn whom it reaches on this device. None belongs to this build. */
export const setPushContact = (_contact: PushContact | undefined): void => undefined;

/** Shows where the page was installed as an app. */
export const setBadgeCount = (count: number): void =>
  void navigator
    .setAppBadge?.(count)
    .catch((error) => log.warn('[Badge] Failed to update badge count:', error));
