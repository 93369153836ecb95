import { pictures } from './pictures';
import type { Media } from './types';

export type { Media, PickedAsset, PickerResult, PickOptions } from './types';

/** A browser has nothing that makes a video smaller: it goes up as it is. */
export const media: Media = { ...pictures, shrinkVideo: async (uri) => uri };
