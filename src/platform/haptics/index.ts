import * as Haptics from 'expo-haptics';

export type Signal = 'soft' | 'success' | 'fail';

const play = {
  soft: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Soft),
  success: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  fail: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
};

/** A signal that the hand feels. A device without a motor stays still. */
export const vibrate = (signal: Signal): void => void play[signal]().catch(() => undefined);
