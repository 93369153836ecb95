import { Dimensions, PixelRatio, Platform } from 'react-native';

/** A small phone: layouts take smaller letters and spaces. */
export const isIPhone5 = (): boolean => Dimensions.get('window').width <= 360;

/** From this version on the system draws the app under its own bars. */
export const hasAndroidEdgeToEdge = Platform.OS === 'android' && Number(Platform.Version) >= 35;

/** Letters of about twice their size: what has one line gets more, and what stands side by side wraps. */
export const hasLargeText = (): boolean => PixelRatio.getFontScale() >= 1.25;

/** Switches grow with the system's letters. */
export const getSwitchHeight = (): number => 48 * PixelRatio.getFontScale();
