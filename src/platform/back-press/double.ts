const listeners: (() => boolean)[] = [];

export function onBackPress(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => void listeners.splice(listeners.lastIndexOf(listener), 1);
}

/** What the player's back press does; answers whether anybody took it. */
export const pressBack = (): boolean => listeners.toReversed().some((listener) => listener());

export const holdBackPress = onBackPress;
