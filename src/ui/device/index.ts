export { openPage as openLink } from '@/platform/browser';
export { getLocation, getLocationSafe } from './location';
export { getSwitchHeight, hasAndroidEdgeToEdge, isIPhone5, useAppState } from './screen';
