/**
 * Holds the values in a map in memory, so they last as long as this module.
 */
const entries = new Map<string, string>();

export const fastStore = {
  get: (key: string): string | undefined => entries.get(key),
  set: (key: string, value: string): void => void entries.set(key, value),
  remove: (key: string): void => void entries.delete(key),
  clear: (): void => entries.clear(),
};
