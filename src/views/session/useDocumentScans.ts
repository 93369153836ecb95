import { useState } from 'react';
import { sources } from '@/domain/sources';
import { log } from '@/platform/log';
import { keepPaper, scanPaper } from '@/platform/scanner';
import { addPhotoToUpload } from '@/state/device';
import { addDocumentScanUrl } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import type { AppThunk } from '@/state/types';
import { hapticSuccess } from '@/ui/buttons';

const MOST_PAGES = 10;

/** Shows the picture with the session at once, and has it uploaded. */
export const addDocument =
  (sessionId: string, picture: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const path = await keepPaper(picture);
    const id = sources.newId();
    dispatch(addDocumentScanUrl(sessionId, path, id));
    dispatch(addPhotoToUpload(sessionId, id, path));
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
      for (const path of paths) await dispatch(addDocument(sessionId, path));
      if (paths.length) hapticSuccess();
    } catch (error) {
      log.info('Nothing scanned', error);
    } finally {
      setLoading(false);
    }
  }
  return { scan, loading };
}
