import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { isWebAddress } from '@/domain/text';
import { webAddress } from '@/i18n/addresses';
import { log } from '@/platform/log';

/** Shows a web page over the app, in the browser in a tab beside it. Addresses also come from other people. */
export function openPage(url: string): void {
  if (!isWebAddress(url)) {
    log.warn('No web page', url);
    return;
  }
  // Else the page could put another one in the place of the app.
  const options = { windowFeatures: 'noopener' };
  openBrowserAsync(url, options).catch((error) => log.warn('A page did not open', error));
}

/** Hands an address to the app of the phone that it belongs to. This app's own would come straight back. */
export function openOutside(url: string): void {
  if (url.startsWith(`${webAddress}/`)) openPage(url);
  else Linking.openURL(url).catch((error) => log.warn('An address did not open', error));
}

/** Shows a place on the phone's map. A browser has none of its own, and gets a page with one. */
export function openExternalMap(lat: number, lon: number): void {
  if (process.env.EXPO_OS === 'web')
    openPage(`https://www.openstreetmap.org/?mlat=${lat}&mlon=${lon}#map=16/${lat}/${lon}`);
  else openOutside(`geo:${lat},${lon}?q=${lat},${lon}(Location)`);
}

/** Begins a mail in the player's own mail app. Answers no where there is none. */
export const writeMail = (address: string): Promise<boolean> =>
  Linking.openURL(`mailto:${address}`).then(
    () => true,
    () => false,
  );
