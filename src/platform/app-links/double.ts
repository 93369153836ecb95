const listeners = new Set<(address: string) => void>();

/** The address that "started" the app; a test sets it. */
export const started: { by?: string } = {};

export const getInitialAddress = async (): Promise<string | undefined> => started.by;

export function onAddress(listener: (address: string) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const openAddress = (address: string): void => {
  for (const listener of [...listeners]) listener(address);
};
