/** The app's mark in a square of 100: two rows of chips that hook into an S. Lines of one width with round ends. */
export const MARK_WIDTH = 17;
export const MARK = [
  { d: 'M18 78.5H62a14.25 14.25 0 0 0 0-28.5H53', opacity: 0.62 },
  { d: 'M82 21.5H38a14.25 14.25 0 0 0 0 28.5H47', opacity: 1 },
];
