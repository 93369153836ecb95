import { useState } from 'react';
import { getUpToDateAccessToken } from '@/api/apollo';
import { useAuthContext } from '@/api/auth';
import { requestRest } from '@/api/rest';
import { RequestError } from '@/platform/http';
import { log } from '@/platform/log';
import { openFile } from '@/platform/sharing';
import { hapticSuccess, useOneAtATime } from '../buttons';
import { useLoginConfirm } from '../modals';
import { showToast } from '../toast';

/** Long documents take the server a while. */
const timeout = 120_000;

/** Has the server export something in the player's name. */
export async function requestExport(path: string, json?: object): Promise<Response> {
  if (!(await getUpToDateAccessToken())) throw new Error('Exports need a signed-in user');
  return requestRest(path, { ...(json && { method: 'POST', json }), timeout });
}

async function openPdf(name: string, answer: Response, isToRead: boolean): Promise<void> {
  const bytes = new Uint8Array(await answer.arrayBuffer());
  hapticSuccess();
  await openFile({ name, type: 'application/pdf', bytes, isToRead });
}

/** Passes on a PDF that the server writes. */
export const sharePdf = async (name: string, path: string, json: object): Promise<void> =>
  openPdf(name, await requestExport(path, json), false);

/** Shows one. */
export const showPdf = async (name: string, path: string): Promise<void> =>
  openPdf(name, await requestExport(path), true);

/** For a button, which waits meanwhile and tells when it fails. `what` is to become a PDF: "your session". */
export function usePdfExport(what: string) {
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  const [loading, setLoading] = useState(false);
  const oneAtATime = useOneAtATime();

  const exportToPdf = oneAtATime(async (share: () => Promise<void>) => {
    if (!user) return showLoginConfirm({ text: `You need to be signed in to create a PDF of ${what}.` });
    setLoading(true);
    try {
      await share();
    } catch (error) {
      log.warn(`No PDF of ${what}`, error);
      if (error instanceof RequestError) showToast({ type: 'error', message: error.message });
    } finally {
      setLoading(false);
    }
  });
  return { exportToPdf, loading };
}
