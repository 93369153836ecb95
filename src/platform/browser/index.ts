import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { log } from '@/platform/log';

/** Shows a web page over the app, in the browser in a tab beside it. */
export const openPage = (url: string): void =>
  void openBrowserAsync(url).catch((error) => log.warn('A page did not open', error));

/** Hands an address to the app of the phone that it belongs to. */
export const openOutside = (url: string): void =>
  void Linking.openURL(url).catch((error) => log.warn('An address did not open', error));

/** Begins a mail in the player's own mail app. Answers no where there is none. */
export const writeMail = (address: string): Promise<boolean> =>
  Linking.openURL(`mailto:${address}`).then(
    () => true,
    () => false,
  );
