import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import Scanner from 'react-native-document-scanner-plugin';

/** Photographs sheets of paper, cut out and straightened. Answers their files, none when the player gives up. */
export async function scanPaper(mostPages: number): Promise<string[]> {
  return (await Scanner.scanDocument({ maxNumDocuments: mostPages })).scannedImages ?? [];
}

/** Puts a picture where the system doesn't clear it away: it may be the only one there is of that paper. */
export async function keepPaper(uri: string): Promise<string> {
  // The phone's backup leaves this folder out.
  const folder = new Directory(Paths.document, 'papers');
  folder.create({ intermediates: true, idempotent: true });
  const kept = new File(folder, `${randomUUID()}.jpeg`);
  await new File(uri).copy(kept);
  return kept.uri;
}
