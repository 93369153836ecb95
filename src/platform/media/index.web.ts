import { openFile } from '../sharing';
import { pictures } from './pictures';
import type { Media } from './types';

export const media: Media = {
  ...pictures,
  /** The downloads are all that a browser lets us add to. */
  async saveToLibrary(uri) {
    const bytes = new Uint8Array(await (await fetch(uri)).arrayBuffer());
    await openFile({ name: 'stackory.png', type: 'image/png', bytes });
  },
  /** A browser has nothing that makes a video smaller: it goes up as it is. */
  shrinkVideo: async (uri) => uri,
};
