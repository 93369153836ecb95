import { useState } from 'react';
import { captureView, type ViewRef } from '@/platform/capture';
import { log } from '@/platform/log';
import { useShareImageSheet } from './ShareImage';

/** Until the view has been drawn without its buttons. */
const UNTIL_DRAWN = 200;
const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

interface ShareImageRequest {
  /** What is to be seen on the picture. */
  ref: ViewRef;
  handle?: string | null;
  /** Opens the sheet only so long after the picture was taken. */
  delayInMs?: number;
}

/** Shares a view as a picture. While `capturing`, the view is drawn as others are to see it. */
export function useShareImage() {
  const { showShareSheet } = useShareImageSheet();
  const [capturing, setCapturing] = useState(false);

  /** Done as soon as the picture is taken. */
  async function showShareImage({ ref, handle, delayInMs }: ShareImageRequest): Promise<void> {
    setCapturing(true);
    const picture = wait(UNTIL_DRAWN).then(() => captureView(ref));
    if (!delayInMs) showShareSheet({ picture, handle });
    try {
      await picture;
    } catch (error) {
      log.error('A view could not be captured', error);
    }
    setCapturing(false);
    if (delayInMs) setTimeout(() => showShareSheet({ picture, handle }), delayInMs);
  }
  return { showShareImage, capturing };
}
