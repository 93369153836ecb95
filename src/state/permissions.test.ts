import { device } from '@/platform/permissions/double';
import { requestLocationPermission, requestNotificationsPermissions, updatePermissions } from './permissions';
import { store } from './store';

test('the system asks once; after a refusal its settings open', async () => {
  device.answer = 'denied';
  expect(await requestNotificationsPermissions(true)).toBe(true);
  expect(store.getState().permissions).toEqual({
    hasNotificationPermission: false,
    hasAndroidRequestedNotificationPermission: true,
    hasNotificationPermissionPopupShown: true,
  });
  expect([await requestNotificationsPermissions(), device.timesSettingsOpened]).toEqual([false, 0]);
  expect([await requestNotificationsPermissions(true), device.timesSettingsOpened]).toEqual([false, 1]);

  expect(await requestLocationPermission()).toBe(false);
  expect([await requestLocationPermission(), device.timesSettingsOpened]).toEqual([false, 2]);
  expect(device.timesAsked).toBe(2);
});

test('what the player changes in the settings is noticed', async () => {
  device.notifications = 'granted';
  await updatePermissions();
  expect(store.getState().permissions).toMatchObject({
    hasNotificationPermission: true,
    hasLocationPermission: false,
    hasLocationPermissionPopupShown: true,
  });
  expect(await requestNotificationsPermissions()).toBe(true);
});
