import type { ViewRef } from './types';

export type { ViewRef };

/** What the next capture answers; a test sets it. */
export const camera: { picture: string | Error } = { picture: 'file:///view.png' };

export async function captureView(_view: ViewRef, name?: string): Promise<string> {
  if (camera.picture instanceof Error) throw camera.picture;
  return name ? `file:///${name}.png` : camera.picture;
}

export const dropPicture = (_uri: string): void => undefined;
