import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getCameraPermissionsAsync,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type { Media, PickOptions } from './types';

const pickerOptions = ({ withVideos, square }: PickOptions = {}): ImagePickerOptions => ({
  mediaTypes: withVideos ? ['images', 'videos'] : ['images'],
  videoMaxDuration: 120,
  ...(square && { allowsEditing: true, aspect: [1, 1] }),
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Current,
});

/** Works alike on the phone and in the browser. */
export const pictures: Omit<Media, 'saveToLibrary' | 'shrinkVideo'> = {
  pickFromLibrary: (options) => launchImageLibraryAsync(pickerOptions(options)),
  shoot: (options) => launchCameraAsync(pickerOptions(options)),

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
