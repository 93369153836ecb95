import { useState } from 'react';
import { sources } from '@/domain/sources';
import { say } from '@/i18n/phrases';
import { log } from '@/platform/log';
import { keepPaper, scanPaper } from '@/platform/scanner';
import { addPhotoToUpload } from '@/state/device';
import { addDocumentScanUrl } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import type { AppThunk } from '@/state/types';
import { hapticSuccess } from '@/ui/buttons';
import { showToast } from '@/ui/toast';

const MOST_PAGES = 10;

/** Shows the picture with the session at once, and has it uploaded. */
const addDocument =
  (sessionId: string, picture: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const path = await keepPaper(picture);
    const id = sources.newId();
    dispatch(addDocumentScanUrl(sessionId, path, id));
    dispatch(addPhotoToUpload(sessionId, id, path));
  };

/** Adds those that can be read and answers how many; the player is told of the others. */
export const addDocuments =
  (sessionId: string, pictures: readonly string[]): AppThunk<Promise<number>> =>
  async (dispatch) => {
    let added = 0;
    for (const picture of pictures) {
      try {
        await dispatch(addDocument(sessionId, picture));
        added += 1;
      } catch (error) {
        log.warn('A document could not be read', error);
      }
    }
    const lost = pictures.length - added;
    if (lost)
      showToast({
        type: 'error',
        message: say('Pictures that can’t be read: {count}.', { count: String(lost) }),
      });
    return added;
  };

/** Scans tickets and receipts into a session. */
export function useDocumentScans({ forSessionId }: { forSessionId?: string } = {}) {
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(false);

  async function scan(sessionId = forSessionId) {
    if (!sessionId) return;
    setLoading(true);
    try {
      const paths = await scanPaper(MOST_PAGES);
      if (await dispatch(addDocuments(sessionId, paths))) hapticSuccess();
    } catch (error) {
      log.info('Nothing scanned', error);
    } finally {
      setLoading(false);
    }
  }
  return { scan, loading };
}
