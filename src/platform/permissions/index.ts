import { getCalendarPermissions, requestCalendarPermissions } from 'expo-calendar';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import * as Notifications from 'expo-notifications';
import { Linking, Platform } from 'react-native';
import type { PermissionStatus } from './types';

export type { PermissionStatus };

/** Older systems switch notifications in their settings only. */
export const androidSupportsNotificationPermission: boolean = Number(Platform.Version) >= 33;

const toStatus = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }): PermissionStatus =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

export async function getNotificationPermission() {
  const response = await Notifications.getPermissionsAsync();
  return { status: toStatus(response), settings: (response.android ?? {}) as Record<string, unknown> };
}

export const askForNotifications = async (): Promise<PermissionStatus> =>
  toStatus(await Notifications.requestPermissionsAsync());

type LocationResponse = Awaited<ReturnType<typeof getForegroundPermissionsAsync>>;

/** A rough position is not enough for what is nearby. */
const toPrecise = (response: LocationResponse) =>
  toStatus({ ...response, granted: response.granted && response.android?.accuracy !== 'coarse' });

export const getLocationPermission = async (): Promise<PermissionStatus> =>
  toPrecise(await getForegroundPermissionsAsync());

export const askForLocation = async (): Promise<PermissionStatus> =>
  toPrecise(await requestForegroundPermissionsAsync());

export const getCalendarPermission = async (): Promise<PermissionStatus> =>
  toStatus(await getCalendarPermissions());

export const askForCalendar = async (): Promise<PermissionStatus> =>
  toStatus(await requestCalendarPermissions());

/** The app's own page in the system's settings. */
export const openSettings = (): Promise<void> => Linking.openSettings();
