import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { webAddress } from '@/i18n/addresses';
import { log } from '@/platform/log';

/** Shows a web page over the app, in the browser in a tab beside it. */
export const openPage = (url: string): void =>
  void openBrowserAsync(url).catch((error) => log.warn('A page did not open', error));

/** Hands an address to the app of the phone that it belongs to. This app's own would come straight back. */
export function openOutside(url: string): void {
  if (url.startsWith(`${webAddress}/`)) openPage(url);
  else Linking.openURL(url).catch((error) => log.warn('An address did not open', error));
}

/** Begins a mail in the player's own mail app. Answers no where there is none. */
export const writeMail = (address: string): Promise<boolean> =>
  Linking.openURL(`mailto:${address}`).then(
    () => true,
    () => false,
  );
