const chip = { width: 56, height: 17, rx: 8.5, opacity: 1 };

/** The app's mark in a square of 100: three chips on a stack, the upper ones moved towards the player. */
export const MARK = [
  { ...chip, x: 28, y: 21 },
  { ...chip, x: 22, y: 41.5, opacity: 0.82 },
  { ...chip, x: 16, y: 62 },
];
