export { openPage as openLink } from '@/platform/browser';
export { useAppState } from '@/state/useAppState';
export { getLocation, getLocationSafe } from './location';
export { getSwitchHeight, hasAndroidEdgeToEdge, isIPhone5 } from './screen';
