import { File, Paths } from 'expo-file-system';
import { captureRef } from 'react-native-view-shot';
import type { ViewRef } from './types';

export type { ViewRef };

/** Answers the address of a PNG that shows what the view shows now, in a file of that name. */
export async function captureView(view: ViewRef, name?: string): Promise<string> {
  const uri = await captureRef(view, { format: 'png', result: 'tmpfile', fileName: 'stackory' });
  if (!name) return uri;
  // The system adds a number to each name that it is given.
  const file = new File(uri);
  await file.move(new File(Paths.cache, `${name}.png`), { overwrite: true });
  return file.uri;
}

/** Clears up after a picture that has served its purpose. */
export function dropPicture(uri: string): void {
  try {
    new File(uri).delete();
  } catch {
    // The system empties this folder, too.
  }
}
