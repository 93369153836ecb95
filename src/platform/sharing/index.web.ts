import { copyText } from '../clipboard';
import type { FileToOpen, PictureToShare } from './types';

/** Opens the browser's share sheet; where it has none, the text is copied. */
export async function shareText(
  text: string,
  title?: string,
  _dialogTitle?: string,
): Promise<'shared' | 'copied'> {
  if (navigator.share) {
    await navigator.share({ text, title });
    return 'shared';
  }
  await copyText(text);
  return 'copied';
}

/** Puts a new file among the player's downloads. */
export async function openFile({ name, type, bytes }: FileToOpen): Promise<void> {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([bytes], { type }));
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
}

/** Where the browser shares no files, the picture goes to the downloads. */
export async function sharePicture({ uri }: PictureToShare): Promise<void> {
  const bytes = new Uint8Array(await (await fetch(uri)).arrayBuffer());
  const name = /;name=([^;]+);/.exec(uri)?.[1] ?? 'stackory.png';
  const file = { name: decodeURIComponent(name), type: 'image/png', bytes };
  const files = [new File([bytes], file.name, file)];
  if (navigator.canShare?.({ files })) await navigator.share({ files });
  else await openFile(file);
}
