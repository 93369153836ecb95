const listeners = new Set<() => void>();

export function onNetworkFound(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The device has a network again. */
export function findNetwork(): void {
  for (const listener of [...listeners]) listener();
}
