/** A browser can't scan: the player chooses pictures of the paper instead. */
export async function scanPaper(mostPages: number): Promise<string[]> {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: true,
    selectionLimit: mostPages,
  });
  return (assets ?? []).slice(0, mostPages).map(({ uri }) => uri);
}

const LONGEST_SIDE = 1200;

/** Writes a picture into its address, which else would lead nowhere once the page is loaded anew. */
export async function keepPaper(uri: string): Promise<string> {
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  const scale = Math.min(1, LONGEST_SIDE / Math.max(picture.width, picture.height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg', 0.7);
}
