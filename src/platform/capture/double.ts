import type { ViewRef } from './types';

export type { ViewRef };

/** What the next capture answers; a test sets it. */
export const camera: { picture: string | Error } = { picture: 'file:///view.png' };

export async function captureView(_view: ViewRef): Promise<string> {
  if (camera.picture instanceof Error) throw camera.picture;
  return camera.picture;
}
