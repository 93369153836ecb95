const listeners = new Set<(state: string) => void>();
let current = 'active';

export const getAppState = (): string => current;

export function onAppStateChange(listener: (state: string) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function setAppState(state: string): void {
  current = state;
  for (const listener of [...listeners]) listener(state);
}
