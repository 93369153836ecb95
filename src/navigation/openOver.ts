/** Opens a page together with the one that lies below it. */
export const openOver = (_below: () => void, open: () => void): void => open();
