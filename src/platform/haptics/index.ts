import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';

const effects = {
  soft: AndroidHaptics.Context_Click,
  success: AndroidHaptics.Confirm,
  fail: AndroidHaptics.Reject,
};

/** A signal that the hand feels, unless the player has switched touch feedback off in the system's settings. */
export const vibrate = (signal: keyof typeof effects): void =>
  void performAndroidHapticsAsync(effects[signal]).catch(() => undefined);
