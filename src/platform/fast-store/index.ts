import { createMMKV } from 'react-native-mmkv';

const entries = createMMKV({ id: 'fast' });

/** Small values, read synchronously while a frame is drawn. In a browser they share a few megabytes. */
export const fastStore = {
  get: (key: string): string | undefined => entries.getString(key),
  set: (key: string, value: string): void => entries.set(key, value),
  remove: (key: string): void => void entries.remove(key),
  clear: (): void => entries.clearAll(),
};
