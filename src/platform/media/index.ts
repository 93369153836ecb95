import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { Video } from 'react-native-compressor';
import { pictures } from './pictures';
import type { Media } from './types';

export type { PickedAsset, PickerResult } from './types';

/** Photos and videos of the player's library and camera. */
export const media: Media = {
  ...pictures,
  async saveToLibrary(uri) {
    // Since Android 11 an app may add pictures without asking.
    if (Number(Platform.Version) < 30) await requestPermissionsAsync(true);
    await Asset.create(uri);
  },
  shrinkVideo: (uri, onProgress) =>
    Video.compress(uri, { compressionMethod: 'manual', maxSize: 960, bitrate: 3_072_000 }, onProgress),
};
