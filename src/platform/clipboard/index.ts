import { getStringAsync, setStringAsync } from 'expo-clipboard';

export const copyText = async (text: string): Promise<void> => void (await setStringAsync(text));

/** What the player copied last, in whatever app. Fails where the system doesn't let us. */
export const getCopiedText = (): Promise<string> => getStringAsync();
