import Scanner from 'react-native-document-scanner-plugin';

/** Photographs sheets of paper, cut out and straightened. Answers their files, none when the player gives up. */
export async function scanPaper(mostPages: number): Promise<string[]> {
  return (await Scanner.scanDocument({ maxNumDocuments: mostPages })).scannedImages ?? [];
}
