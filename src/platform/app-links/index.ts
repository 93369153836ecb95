import { Linking } from 'react-native';

/** The address that started the app. */
export const getInitialAddress = async (): Promise<string | undefined> =>
  (await Linking.getInitialURL()) ?? undefined;

/** Follows the addresses that the system opens while the app runs. */
export function onAddress(listener: (address: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
