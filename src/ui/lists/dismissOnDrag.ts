/** For a list beside a field: the keyboard goes once the player moves the list. */
export const dismissOnDrag = { keyboardDismissMode: 'on-drag' } as const;
