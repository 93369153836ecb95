import { startTransition, useCallback, useMemo, useState } from 'react';
import { sources } from '@/domain/sources';
import { request } from '@/platform/http';
import { log } from '@/platform/log';
import { media, type PickedAsset, type PickerResult } from '@/platform/media';
import { useGetSignedUploadUrlMutation } from '../operations';
import { compressQuality } from './compressQuality';
import { dropPlace, isCutOff } from './mp4';

interface UploadOptions {
  /** Begins the stored file's name: what the picture is for. */
  prefix: string;
  /** The longer side of a stored photo. */
  maxDimension: number;
}

const kinds = {
  image: { extension: 'jpeg', contentType: 'image/jpeg' },
  video: { extension: 'mp4', contentType: 'video/mp4' },
};

/** The chosen file is damaged, or no photo or video at all. */
export class UnreadableFileError extends Error {}

/** Puts a picked photo or video on the server, made small before it leaves the device. */
export function useUploadImage() {
  const [loading, setLoading] = useState(false);
  const [progress, setProgress] = useState(0);
  const [getSignedUploadUrl] = useGetSignedUploadUrlMutation();

  /** Answers the file's public address, or nothing when the upload failed. Fails for what is no photo or video. */
  const upload = useCallback(
    async (
      { assets }: PickerResult,
      { prefix, maxDimension }: UploadOptions,
    ): Promise<string | undefined> => {
      const asset = assets?.[0];
      if (!asset) throw new Error('No image supplied');
      if (asset.type !== 'image' && asset.type !== 'video') throw new Error('Unsupported asset type');

      setProgress(0);
      setLoading(true);
      try {
        const shrinking =
          asset.type === 'image'
            ? compressImage(asset, maxDimension)
            : media.shrinkVideo(asset.uri, (done) => startTransition(() => setProgress(done)));
        const small = await shrinking.catch((cause) => {
          throw new UnreadableFileError('The file could not be read', { cause });
        });
        const { extension, contentType } = kinds[asset.type];
        const photoId = `${prefix}-${sources.newId()}.${extension}`;
        const { data } = await getSignedUploadUrl({ variables: { input: { photoId } } });
        const url = data?.getSignedUploadUrl.url;
        if (!url) return undefined;

        const body = await (await fetch(small)).arrayBuffer();
        if (asset.type === 'video') {
          if (isCutOff(body)) throw new UnreadableFileError('The film is cut off');
          dropPlace(body);
        }
        const { fileSize } = asset;
        log.info('Reduced', fileSize, 'to', body.byteLength, `(${body.byteLength / (fileSize ?? 1)})`);
        await request(url, {
          method: 'PUT',
          body,
          headers: { 'Content-Type': contentType },
          // A form waits for it: at less than 5 kB a second it is given up.
          timeout: 20_000 + body.byteLength / 5,
        });
        return url.split('?')[0];
      } catch (error) {
        log.error('Upload failed', error);
        if (error instanceof UnreadableFileError) throw error;
        return undefined;
      } finally {
        setLoading(false);
      }
    },
    [getSignedUploadUrl],
  );

  return useMemo(() => ({ upload, loading, progress }), [upload, loading, progress]);
}

function compressImage({ uri, width, height, fileSize = 0 }: PickedAsset, maxDimension: number) {
  const size = {
    ...(width >= height && { width: maxDimension }),
    ...(height >= width && { height: maxDimension }),
  };
  return media.resizePicture(uri, size, compressQuality(fileSize));
}
