import { launchImageLibraryAsync } from 'expo-image-picker';

/** A browser can't scan: the player chooses pictures of the paper instead. */
export async function scanPaper(mostPages: number): Promise<string[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: true,
    selectionLimit: mostPages,
  });
  return (assets ?? []).slice(0, mostPages).map(({ uri }) => uri);
}
