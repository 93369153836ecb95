import { openPage } from '@/platform/browser';

/** Opens a web page over the app. */
export const openLink = (url: string): void => openPage(url);

export { getSwitchHeight, hasAndroidEdgeToEdge, isIPhone5 } from './screen';
