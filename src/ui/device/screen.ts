import { Dimensions, PixelRatio, Platform } from 'react-native';

/** A small phone, on which layouts take smaller sizes. */
export const isIPhone5 = (): boolean => Dimensions.get('window').width <= 360;

/** The system draws the app under its bars, so layouts add the bottom inset themselves. */
export const hasAndroidEdgeToEdge = Platform.OS === 'android' && Number(Platform.Version) >= 35;

export const getSwitchHeight = (): number => 48 * PixelRatio.getFontScale();
