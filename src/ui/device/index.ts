export { openPage as openLink } from '@/platform/browser';
export { useAppState } from '@/state/useAppState';
export { getSwitchHeight, hasAndroidEdgeToEdge, isIPhone5 } from './screen';
