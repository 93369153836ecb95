import type { FileToOpen } from './types';

export type { FileToOpen };

/** What was handed to other apps so far, for tests to read. */
export const handedOver: { texts: string[]; files: FileToOpen[] } = { texts: [], files: [] };

export async function shareText(text: string, _title?: string): Promise<'shared' | 'copied'> {
  handedOver.texts.push(text);
  return 'shared';
}

export const openFile = async (file: FileToOpen): Promise<void> => void handedOver.files.push(file);
