import { useEffect, useState } from 'react';
import { AppState, Dimensions, PixelRatio, Platform } from 'react-native';

/** "active" while the app is in front. */
export function useAppState(): string {
  const [state, setState] = useState<string>(AppState.currentState ?? 'active');
  useEffect(() => {
    const subscription = AppState.addEventListener('change', setState);
    return () => subscription.remove();
  }, []);
  return state;
}

/** A small phone: layouts take smaller letters and spaces. */
export const isIPhone5 = (): boolean => Dimensions.get('window').width <= 360;

/** From this version on the system draws the app under its own bars. */
export const hasAndroidEdgeToEdge = Platform.OS === 'android' && Number(Platform.Version) >= 35;

/** Switches grow with the system's letters. */
export const getSwitchHeight = (): number => 48 * PixelRatio.getFontScale();
