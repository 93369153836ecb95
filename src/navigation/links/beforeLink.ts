const listeners = new Set<() => void>();

/** Calls back before a link leads somewhere else: what lies open over the old page would lie over the new one. */
export function beforeLink(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function announceLink(): void {
  for (const listener of [...listeners]) listener();
}
