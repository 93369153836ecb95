import { openBrowserAsync } from 'expo-web-browser';
import { log } from '@/platform/log';

/** Shows a web page over the app, in the browser in a tab beside it. */
export const openPage = (url: string): void =>
  void openBrowserAsync(url).catch((error) => log.warn('A page did not open', error));
