import type { Media, PickerResult } from './types';

export type { Media, PickedAsset, PickerResult, PickOptions } from './types';

/** What the player will choose, and whether the camera may be used. Tests set both. */
export const player = {
  picks: { canceled: true, assets: null } as PickerResult,
  allowsCamera: true,
};

/** The last size and quality that a picture was brought to. */
export const resized: { size?: object; quality?: number } = {};

/** The pictures that were added to the player's library. */
export const saved: string[] = [];

/** Files that can't be read at the moment. */
export const lostFiles = new Set<string>();

export const media: Media = {
  pickFromLibrary: async () => player.picks,
  shoot: async () => player.picks,
  allowCamera: async () => player.allowsCamera,
  saveToLibrary: async (uri) => void saved.push(uri),
  async getPictureSize(uri) {
    if (lostFiles.has(uri)) throw new Error('There is no such file');
    return { width: 40, height: 30 };
  },
  async resizePicture(_uri, size, quality) {
    Object.assign(resized, { size, quality });
    return 'file:///small.jpeg';
  },
  async shrinkVideo(_uri, onProgress) {
    onProgress(1);
    return 'file:///small.mp4';
  },
};
