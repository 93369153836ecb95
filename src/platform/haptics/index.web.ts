const pattern = { soft: 10, success: [20, 60, 20], fail: [40, 40, 40] };

/** Browsers refuse to vibrate before the first touch, and many can't at all. */
export const vibrate = (signal: keyof typeof pattern): void => {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(pattern[signal]);
};
