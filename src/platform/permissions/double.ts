import type { PermissionStatus } from './types';

export type { PermissionStatus };

/** What the device holds, and what the player answers when asked; tests set it. */
export const device: {
  notifications: PermissionStatus;
  location: PermissionStatus;
  calendar: PermissionStatus;
  answer: PermissionStatus;
  timesAsked: number;
  timesSettingsOpened: number;
} = {
  notifications: 'denied',
  location: 'denied',
  calendar: 'denied',
  answer: 'granted',
  timesAsked: 0,
  timesSettingsOpened: 0,
};

export const androidSupportsNotificationPermission: boolean = true;

async function ask(permission: 'notifications' | 'location' | 'calendar'): Promise<PermissionStatus> {
  device.timesAsked += 1;
  device[permission] = device.answer;
  return device.answer;
}

export const getNotificationPermission = async () => ({
  status: device.notifications,
  settings: {} as Record<string, unknown>,
});
export const getLocationPermission = async (): Promise<PermissionStatus> => device.location;
export const getCalendarPermission = async (): Promise<PermissionStatus> => device.calendar;
export const askForNotifications = (): Promise<PermissionStatus> => ask('notifications');
export const askForLocation = (): Promise<PermissionStatus> => ask('location');
export const askForCalendar = (): Promise<PermissionStatus> => ask('calendar');
export async function openSettings(): Promise<void> {
  device.timesSettingsOpened += 1;
}
