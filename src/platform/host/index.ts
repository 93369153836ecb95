import { reloadAppAsync } from 'expo';
import { nativeBuildVersion } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { AccessibilityInfo } from 'react-native';
import { log } from '@/platform/log';

// What the system does for the app as a whole.

/** Keeps the start picture until the first screen stands. */
export const holdSplash = (): void =>
  void preventAutoHideAsync().catch((error) => log.warn('The start picture went early', error));
export const hideSplash = (): void => void hideAsync().catch(() => undefined);

export const lockPortrait = (): void =>
  void lockAsync(OrientationLock.PORTRAIT_UP).catch((error) => log.warn('The screen may turn', error));

/** Lets the screen turn with the device. */
export const unlockOrientation = (): void =>
  void unlockAsync().catch((error) => log.warn('The screen does not turn', error));

export const restartApp = (): void =>
  void reloadAppAsync().catch((error) => log.error('The app could not restart', error));

/** The engine works every date out in the time zone that it started in. */
export const keepsTimeZone: boolean = true;

/** A new UUID, version 4. The engine lacks the browser's own. */
export const newId: () => string = randomUUID;

/** How long something stays that is usually gone after `ms`: players may have asked for more. */
export const getTimeToRead = (ms: number): Promise<number> =>
  AccessibilityInfo.getRecommendedTimeoutMillis(ms);

/** Phones read every text in their own language. */
export const setReadingLanguage = (_code: string): void => undefined;

/** Tells apart what was built of one version. */
export const buildNumber: string = nativeBuildVersion ?? '0';
