import type { FileToOpen, PictureToShare } from './types';

export type { FileToOpen, PictureToShare };

/** What was handed to other apps so far, for tests to read. */
export const handedOver = {
  texts: [] as string[],
  files: [] as FileToOpen[],
  pictures: [] as PictureToShare[],
};

export async function shareText(
  text: string,
  _title?: string,
  _dialogTitle?: string,
): Promise<'shared' | 'copied'> {
  handedOver.texts.push(text);
  return 'shared';
}

export const openFile = async (file: FileToOpen): Promise<void> => void handedOver.files.push(file);
export const sharePicture = async (picture: PictureToShare): Promise<void> =>
  void handedOver.pictures.push(picture);
