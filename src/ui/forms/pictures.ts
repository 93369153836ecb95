import { useCallback, useState } from 'react';
import { UnreadableFileError, useUploadImage } from '@/api/uploads';
import { log } from '@/platform/log';
import { media, type PickerResult } from '@/platform/media';
import { openSettings } from '@/platform/permissions';
import { isVideo } from '../media';
import { useConfirm } from '../modals';
import { showToast } from '../toast';
import { useHoldLinks } from './useHoldLinks';

export interface PickedImage {
  /** Where the uploaded file is. */
  uri: string;
  /** Width by height. */
  aspectRatio: number;
}

/** In seconds. */
const LONGEST_VIDEO = 120;
const withVideos = { longestVideo: LONGEST_VIDEO };

const OFFLINE = 'Make sure you have an active internet connection.';
const UNREADABLE = 'This file can’t be read. Please choose another one.';
const TOO_LONG = `Videos can be up to ${LONGEST_VIDEO} seconds long.`;

const sayFailure = (message: string) => showToast({ type: 'error', title: 'Upload failed', message });

/** What keeps a video from being shown to others, if anything. A picture shows it as soon as it is made small. */
function findFault({ assets }: PickerResult): string | undefined {
  const [asset] = assets ?? [];
  if (asset?.type !== 'video') return;
  // So a browser calls a film that it can't play.
  if (!asset.width || !asset.height) return UNREADABLE;
  // A camera takes a moment to stop. A film without an end has just not told its length.
  const { duration } = asset;
  if (duration && Number.isFinite(duration) && duration > LONGEST_VIDEO + 1) return TOO_LONG;
}

/** Lets the player choose a file and puts it on the server. Fails when it doesn't get there. */
function usePickerWithUpload(choose: () => Promise<PickerResult>) {
  const [running, setRunning] = useState(0);
  const { upload, loading: uploadLoading, progress } = useUploadImage();
  const run = useCallback(async (): Promise<PickedImage> => {
    setRunning((count) => count + 1);
    try {
      const result = await choose();
      if (result.canceled) throw new Error('User cancelled');
      const fault = findFault(result);
      if (fault) {
        sayFailure(fault);
        throw new Error('The file was refused');
      }
      const uri = await upload(result, { prefix: 'post', maxDimension: 1200 }).catch((error) => {
        if (error instanceof UnreadableFileError) sayFailure(UNREADABLE);
        throw error;
      });
      if (!uri) {
        sayFailure(OFFLINE);
        throw new Error('Upload did not return uri');
      }
      const [asset] = result.assets ?? [];
      return { uri, aspectRatio: asset?.width && asset.height ? asset.width / asset.height : 1 };
    } finally {
      setRunning((count) => count - 1);
    }
  }, [choose, upload]);
  return { run, loading: running > 0, uploadLoading, progress };
}

const pickFromLibrary = () => media.pickFromLibrary(withVideos);

export function usePickAndUploadImage() {
  const { run, ...state } = usePickerWithUpload(pickFromLibrary);
  return { pickAndUploadImage: run, ...state };
}

export function useTakeAndUploadImage() {
  const { showConfirm } = useConfirm();
  const shoot = useCallback(async () => {
    if (await media.allowCamera()) return media.shoot(withVideos);
    showConfirm({
      title: 'No camera permission',
      text: 'Please grant camera permission to Stackory and try again.',
      buttons: [
        { text: 'Open settings', type: 'primary', onPress: () => void openSettings() },
        { text: 'Cancel', type: 'secondary' },
      ],
    });
    throw new Error('No camera permission');
  }, [showConfirm]);
  const { run, ...state } = usePickerWithUpload(shoot);
  return { takeAndUploadImage: run, ...state };
}

/** The pictures and videos of a form. */
export function useImagePickerState(uris: readonly string[] = [], aspectRatios: readonly number[] = []) {
  const [pictures, setPictures] = useState<readonly PickedImage[]>(() =>
    uris.map((uri, place) => ({ uri, aspectRatio: aspectRatios[place] ?? 1 })),
  );
  const [atOpening] = useState(pictures);
  const { showConfirm } = useConfirm();
  const library = usePickAndUploadImage();
  const camera = useTakeAndUploadImage();
  const loading = library.loading || camera.loading;
  useHoldLinks(loading || pictures !== atOpening);

  const append = (choose: () => Promise<PickedImage>) => async () => {
    try {
      const picture = await choose();
      setPictures((all) => (all.some(({ uri }) => uri === picture.uri) ? all : [...all, picture]));
    } catch (error) {
      log.info('No picture added', error);
    }
  };
  const removeUri = (uri: string) => {
    const [kind, title] = isVideo(uri) ? ['video', 'Remove Video'] : ['image', 'Remove Image'];
    showConfirm({
      title,
      text: `Are you sure you want to delete this ${kind}?`,
      buttons: [
        { text: 'Cancel', type: 'secondary' },
        {
          text: 'Remove',
          type: 'destructive',
          onPress: () => setPictures((all) => all.filter((picture) => picture.uri !== uri)),
        },
      ],
    });
  };
  return {
    uris: pictures.map(({ uri }) => uri),
    aspectRatios: pictures.map(({ aspectRatio }) => aspectRatio),
    loading,
    uploadLoading: library.uploadLoading || camera.uploadLoading,
    openPicker: append(library.pickAndUploadImage),
    openCamera: append(camera.takeAndUploadImage),
    removeUri,
  };
}
