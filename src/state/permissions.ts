import { log } from '@/platform/log';
import {
  androidSupportsNotificationPermission,
  askForLocation,
  askForNotifications,
  getLocationPermission,
  getNotificationPermission,
  openSettings,
  type PermissionStatus,
} from '@/platform/permissions';
import {
  hasAndroidRequestedLocationPermission,
  hasAndroidRequestedNotificationPermission,
  setHasAndroidRequestedLocationPermission,
  setHasAndroidRequestedNotificationPermission,
  setHasLocationPermission,
  setHasNotificationPermission,
  setLocationPermissionPopupShown,
  setNotificationPermissionPopupShown,
} from './device';
import { store } from './store';

export { androidSupportsNotificationPermission, openSettings };

/** Android doesn't say whether a refusal may be asked again, so the app asks once. */
const asSeenByApp = (status: PermissionStatus, wasRequested: boolean): PermissionStatus =>
  wasRequested && status !== 'granted' ? 'blocked' : status;

export async function hasNotificationPermissionDevice() {
  const { status, settings } = await getNotificationPermission();
  const wasRequested = hasAndroidRequestedNotificationPermission(store.getState());
  return { status: asSeenByApp(status, wasRequested), settings };
}

export const hasLocationPermissionDevice = async (): Promise<PermissionStatus> =>
  asSeenByApp(await getLocationPermission(), hasAndroidRequestedLocationPermission(store.getState()));

/** Remembers what the device says, so that screens needn't ask it. */
export async function updatePermissions(): Promise<void> {
  log.info('Updating permissions');
  const location = await hasLocationPermissionDevice();
  store.dispatch(setHasLocationPermission(location === 'granted'));
  log.info('Location permission response =', location);
  store.dispatch(setLocationPermissionPopupShown(location !== 'denied'));

  const { status } = await hasNotificationPermissionDevice();
  store.dispatch(setHasNotificationPermission(status === 'granted'));
  store.dispatch(
    setNotificationPermissionPopupShown(!androidSupportsNotificationPermission || status !== 'denied'),
  );
  log.info('Notification permission response =', status);
}

/** Answers yes when notifications are allowed or the player was just asked, whatever the answer. */
export async function requestNotificationsPermissions(openSettingsWhenBlocked = false): Promise<boolean> {
  const { status } = await hasNotificationPermissionDevice();
  if (status === 'granted') return true;
  if (!androidSupportsNotificationPermission || status !== 'denied') {
    if (openSettingsWhenBlocked) void openSettings();
    return false;
  }
  const answer = await askForNotifications();
  store.dispatch(setHasAndroidRequestedNotificationPermission(true));
  store.dispatch(setNotificationPermissionPopupShown(true));
  store.dispatch(setHasNotificationPermission(answer === 'granted'));
  return true;
}

/** Answers whether the precise position is allowed. */
export async function requestLocationPermission(): Promise<boolean> {
  const status = await hasLocationPermissionDevice();
  if (status === 'granted') return true;
  if (status !== 'denied') {
    void openSettings();
    return false;
  }
  const answer = await askForLocation();
  store.dispatch(setHasAndroidRequestedLocationPermission(true));
  store.dispatch(setLocationPermissionPopupShown(true));
  store.dispatch(setHasLocationPermission(answer === 'granted'));
  return answer === 'granted';
}
