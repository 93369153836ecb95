import { sources } from '@/domain/sources';
import type { PermissionsState, RootState } from '../types';

const HIDE_BANNER_FOR = 14 * 24 * 60 * 60 * 1000;

const flags = {
  SET_HAS_NOTIFICATION_PERMISSION: 'hasNotificationPermission',
  SET_HAS_ANDROID_REQUESTED_NOTIFICATION_PERMISSION: 'hasAndroidRequestedNotificationPermission',
  SET_NOTIFICATION_PERMISSION_POPUP_SHOWN: 'hasNotificationPermissionPopupShown',
  SET_HAS_LOCATION_PERMISSION: 'hasLocationPermission',
  SET_HAS_ANDROID_REQUESTED_LOCATION_PERMISSION: 'hasAndroidRequestedLocationPermission',
  SET_LOCATION_PERMISSION_POPUP_SHOWN: 'hasLocationPermissionPopupShown',
} as const satisfies Record<string, keyof PermissionsState>;

const setter =
  <Type extends keyof typeof flags>(type: Type) =>
  (payload: boolean) => ({ type, payload });

export const setHasNotificationPermission = setter('SET_HAS_NOTIFICATION_PERMISSION');
export const setHasAndroidRequestedNotificationPermission = setter(
  'SET_HAS_ANDROID_REQUESTED_NOTIFICATION_PERMISSION',
);
export const setNotificationPermissionPopupShown = setter('SET_NOTIFICATION_PERMISSION_POPUP_SHOWN');
export const setHasLocationPermission = setter('SET_HAS_LOCATION_PERMISSION');
export const setHasAndroidRequestedLocationPermission = setter(
  'SET_HAS_ANDROID_REQUESTED_LOCATION_PERMISSION',
);
export const setLocationPermissionPopupShown = setter('SET_LOCATION_PERMISSION_POPUP_SHOWN');
export const setLocationBannerLastHiddenOn = (payload: Date) => ({
  type: 'SET_LOCATION_BANNER_LAST_HIDDEN_ON' as const,
  payload,
});

export function permissionsReducer(
  state: PermissionsState = {},
  action: { type: keyof typeof flags; payload: boolean } | ReturnType<typeof setLocationBannerLastHiddenOn>,
): PermissionsState {
  if (action.type === 'SET_LOCATION_BANNER_LAST_HIDDEN_ON') {
    return { ...state, locationBannerLastHiddenOn: action.payload.getTime() };
  }
  const flag = flags[action.type];
  return flag && state[flag] !== action.payload ? { ...state, [flag]: action.payload } : state;
}

export const getPermissionsState = (state: RootState): PermissionsState => state.permissions;

const getter = (flag: (typeof flags)[keyof typeof flags]) => (state: RootState) =>
  state.permissions[flag] ?? false;

export const hasNotificationPermission = getter('hasNotificationPermission');
export const hasAndroidRequestedNotificationPermission = getter('hasAndroidRequestedNotificationPermission');
export const hasNotificationPermissionPopupShown = getter('hasNotificationPermissionPopupShown');
export const hasLocationPermission = getter('hasLocationPermission');
export const hasAndroidRequestedLocationPermission = getter('hasAndroidRequestedLocationPermission');
export const hasLocationPermissionPopupShown = getter('hasLocationPermissionPopupShown');

export const shouldHideLocationBanner = (state: RootState): boolean =>
  (state.permissions.locationBannerLastHiddenOn ?? 0) > sources.now() - HIDE_BANNER_FOR;
