import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { FileToOpen, PictureToShare } from './types';

/** Opens the system's share sheet. Answers whether the text was only copied, as where there is no such sheet. */
export async function shareText(
  message: string,
  title?: string,
  dialogTitle = title,
): Promise<'shared' | 'copied'> {
  await Share.share({ message, title }, { dialogTitle });
  return 'shared';
}

/** Hands a new file to the app that the player chooses for it. */
export async function openFile({ name, type, bytes }: FileToOpen): Promise<void> {
  const file = new File(Paths.cache, name);
  await file.write(bytes);
  await shareAsync(file.uri, { mimeType: type, dialogTitle: name });
}

/** The system's sheet offers the story apps too; to open one directly takes a native module of its own. */
export const sharePicture = ({ uri }: PictureToShare): Promise<void> =>
  shareAsync(uri, { mimeType: 'image/png' });
