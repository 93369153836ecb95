import { AppState } from 'react-native';

/** Whether the player is in the app: "active", "inactive" or "background". */
export const getAppState = (): string => AppState.currentState ?? 'active';

export function onAppStateChange(listener: (state: string) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
