import { webAddress } from '@/i18n/addresses';

/** Where the web app and its files stand. A browser has the app from there. */
export const webHost = globalThis.location?.origin ?? webAddress;
