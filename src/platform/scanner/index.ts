import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import Scanner from 'react-native-document-scanner-plugin';

/** Photographs sheets of paper, cut out and straightened. Answers their files, none when the player gives up. */
export async function scanPaper(mostPages: number): Promise<string[]> {
  return (await Scanner.scanDocument({ maxNumDocuments: mostPages })).scannedImages ?? [];
}

/** Puts a picture where the system doesn't clear it away: it may be the only one there is of that paper. */
export async function keepPaper(uri: string): Promise<string> {
  const kept = new File(Paths.document, `paper-${randomUUID()}.jpeg`);
  await new File(uri).copy(kept);
  return kept.uri;
}
