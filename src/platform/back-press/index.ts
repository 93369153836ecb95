import { BackHandler } from 'react-native';

/**
 * Follows the system's back action. The listener that came last is asked first; one that answers yes keeps
 * the press from all others.
 */
export function onBackPress(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** The same, for a listener that only keeps presses which nobody else wants from closing the app. */
export const holdBackPress = onBackPress;
