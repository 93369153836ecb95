import { Video } from 'react-native-compressor';
import { pictures } from './pictures';
import type { Media } from './types';

export type { Media, PickedAsset, PickerResult, PickOptions } from './types';

/** Photos and videos of the player's library and camera. */
export const media: Media = {
  ...pictures,
  shrinkVideo: (uri, onProgress) =>
    Video.compress(uri, { compressionMethod: 'manual', maxSize: 960, bitrate: 3_072_000 }, onProgress),
};
