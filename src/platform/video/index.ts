import { createVideoPlayer } from 'expo-video';
import type { Thumbnail } from './types';

export type { Thumbnail };

/** The first picture of a video. */
export async function makeThumbnail(uri: string): Promise<Thumbnail | undefined> {
  const player = createVideoPlayer(uri);
  try {
    return (await player.generateThumbnailsAsync(0, { maxWidth: 800 }))[0];
  } finally {
    player.release();
  }
}
