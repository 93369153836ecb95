import { say } from '@/i18n/phrases';
import type { PermissionStatus } from './types';

export const androidSupportsNotificationPermission: boolean = true;

const statuses = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

const getStatus = async (name: PermissionName): Promise<PermissionStatus> =>
  statuses[(await navigator.permissions.query({ name })).state];

/** `Notification.permission` says "denied" in a browser without windows, whatever was granted. */
const getNotificationStatus = async (): Promise<PermissionStatus> =>
  globalThis.Notification ? getStatus('notifications') : 'unavailable';

export const getNotificationPermission = async () => ({
  status: await getNotificationStatus(),
  settings: {} as Record<string, unknown>,
});

export async function askForNotifications(): Promise<PermissionStatus> {
  await globalThis.Notification?.requestPermission();
  return getNotificationStatus();
}

export const getLocationPermission = (): Promise<PermissionStatus> => getStatus('geolocation');

/** A browser asks when it is asked for the position. */
export async function askForLocation(): Promise<PermissionStatus> {
  await new Promise<void>((done) =>
    navigator.geolocation.getCurrentPosition(
      () => done(),
      () => done(),
    ),
  );
  return getLocationPermission();
}

export const getCalendarPermission = async (): Promise<PermissionStatus> => 'unavailable';
export const askForCalendar = getCalendarPermission;

/** A page can't open the browser's settings, only tell where they are. */
export const openSettings = async (): Promise<void> =>
  globalThis.alert(say('Your browser blocks this. Allow it in the site’s settings, beside the address.'));
