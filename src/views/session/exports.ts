import { useState } from 'react';
import { getUpToDateAccessToken } from '@/api/apollo';
import { useAuthContext } from '@/api/auth';
import { requestRest } from '@/api/rest';
import type { Session } from '@/domain/session/types';
import { RequestError } from '@/platform/http';
import { log } from '@/platform/log';
import { openFile } from '@/platform/sharing';
import { hapticSuccess } from '@/ui/buttons';
import { useLoginConfirm } from '@/ui/modals';
import { showToast } from '@/ui/toast';

/** Long sessions take the server a while. */
const timeout = 120_000;

async function checkSignedIn() {
  if (!(await getUpToDateAccessToken())) throw new Error('Exports need a signed-in user');
}

/** Opens the session as a PDF, which the server writes. */
export async function exportSessionToPDF({ id }: Session): Promise<void> {
  await checkSignedIn();
  const answer = await requestRest(`/exports/s/${encodeURIComponent(id)}`, { timeout });
  const bytes = new Uint8Array(await answer.arrayBuffer());
  hapticSuccess();
  await openFile({ name: `${id.replace(/[^\w-]/g, '')}.pdf`, type: 'application/pdf', bytes });
}

/** Has the server send the sessions' PDFs by e-mail. */
export async function exportSessionsToPDF(sessions: readonly Session[]): Promise<void> {
  await checkSignedIn();
  const sessionIds = sessions.map(({ id }) => id);
  await requestRest('/exports/report/async', { method: 'POST', json: { sessionIds }, timeout });
  hapticSuccess();
}

/** The same for a button, which waits meanwhile and tells when it fails. */
export function useSessionExport() {
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  const [loading, setLoading] = useState(false);

  async function exportToPdf(session: Session) {
    if (!user) return showLoginConfirm({ text: 'You need to be signed in to create a PDF of your session.' });
    setLoading(true);
    try {
      await exportSessionToPDF(session);
    } catch (error) {
      log.warn('No PDF of the session', error);
      if (error instanceof RequestError) showToast({ type: 'error', message: error.message });
    } finally {
      setLoading(false);
    }
  }
  return { exportToPdf, loading };
}
