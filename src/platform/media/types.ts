export interface PickedAsset {
  uri: string;
  /** "image" or "video"; devices may offer more. */
  type?: string | null;
  width: number;
  height: number;
  /** In bytes. */
  fileSize?: number;
  /** Of a video, in seconds, where the picker tells it. */
  duration?: number | null;
}

export interface PickerResult {
  canceled: boolean;
  assets: PickedAsset[] | null;
}

export interface PickOptions {
  /** Videos may be chosen or shot too. The camera stops after so many seconds, the library offers longer ones. */
  longestVideo?: number;
  /** The player cuts a square out of the photo, where the device lets them. */
  square?: boolean;
}

export interface Media {
  pickFromLibrary(options?: PickOptions): Promise<PickerResult>;
  shoot(options?: PickOptions): Promise<PickerResult>;
  /** Asks the player as long as the system lets us. */
  allowCamera(): Promise<boolean>;
  /** Adds a picture to the player's library. Fails when the system doesn't let us. */
  saveToLibrary(uri: string): Promise<void>;
  /** In pixels. Fails when the file can't be read. */
  getPictureSize(uri: string): Promise<{ width: number; height: number }>;
  /** Answers the address of a new JPEG file. `quality` runs from 0 to 1. */
  resizePicture(uri: string, size: { width?: number; height?: number }, quality: number): Promise<string>;
  /** Answers the address of a new MP4 file, its longer side 960 points at most. Progress runs from 0 to 1. */
  shrinkVideo(uri: string, onProgress: (done: number) => void): Promise<string>;
}
