import type { Thumbnail } from './types';

/** The first picture of a video. */
export async function makeThumbnail(uri: string): Promise<Thumbnail | undefined> {
  const video = document.createElement('video');
  video.crossOrigin = 'anonymous';
  video.muted = true;
  video.preload = 'auto';
  await new Promise((done, fail) => {
    video.onloadeddata = done;
    video.onerror = () => fail(video.error);
    video.src = uri;
  });
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  video.removeAttribute('src');
  return canvas.toDataURL('image/jpeg', 0.8);
}
