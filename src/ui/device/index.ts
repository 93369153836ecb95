export { openPage as openLink } from '@/platform/browser';
export { useAppState } from '@/state/useAppState';
export { getSwitchHeight, hasAndroidEdgeToEdge, hasLargeText, isIPhone5 } from './screen';
