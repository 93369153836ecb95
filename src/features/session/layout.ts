/** At the sides of every part of the session screen. */
export const SESSION_HORIZONTAL_MARGIN = 16;
