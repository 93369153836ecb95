import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getCameraPermissionsAsync,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type { Media, PickerResult, PickOptions } from './types';

const pickerOptions = ({ longestVideo, square }: PickOptions = {}): ImagePickerOptions => ({
  mediaTypes: longestVideo ? ['images', 'videos'] : ['images'],
  videoMaxDuration: longestVideo,
  ...(square && { allowsEditing: true, aspect: [1, 1] }),
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Current,
});

/** A phone tells a video's length in milliseconds. */
const SECOND = process.env.EXPO_OS === 'web' ? 1 : 1000;

const toSeconds = ({ canceled, assets }: PickerResult): PickerResult => ({
  canceled,
  assets: assets?.map((asset) => ({ ...asset, duration: asset.duration && asset.duration / SECOND })) ?? null,
});

/** Works alike on the phone and in the browser. */
export const pictures: Omit<Media, 'saveToLibrary' | 'shrinkVideo'> = {
  pickFromLibrary: async (options) => toSeconds(await launchImageLibraryAsync(pickerOptions(options))),
  shoot: async (options) => toSeconds(await launchCameraAsync(pickerOptions(options))),

  async allowCamera() {
    const now = await getCameraPermissionsAsync();
    return (now.granted || !now.canAskAgain ? now : await requestCameraPermissionsAsync()).granted;
  },

  async getPictureSize(uri) {
    const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
    return { width, height };
  },

  async resizePicture(uri, size, quality) {
    const resized = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
    return (await resized.saveAsync({ format: SaveFormat.JPEG, compress: quality })).uri;
  },
};
