import { sendChanges } from '@/api/sync';
import type { Session } from '@/domain/session/types';
import { RequestError } from '@/platform/http';
import { hapticSuccess } from '@/ui/buttons';
import { requestExport, showPdf, usePdfExport } from '@/ui/share-pdf';

/** The server writes what it has. */
const sendFirst = () =>
  sendChanges().catch(() => {
    throw new RequestError('changes-not-sent', 'Your last changes could not be sent. Please try again.');
  });

/** Opens the session as a PDF, which the server writes. */
export async function exportSessionToPDF({ id }: Session): Promise<void> {
  await sendFirst();
  await showPdf(`${id.replace(/[^\w-]/g, '')}.pdf`, `/exports/s/${encodeURIComponent(id)}`);
}

/** Has the server send the sessions' PDFs by e-mail. */
export async function exportSessionsToPDF(sessions: readonly Session[]): Promise<void> {
  await sendFirst();
  await requestExport('/exports/report/async', { sessionIds: sessions.map(({ id }) => id) });
  hapticSuccess();
}

/** The same as the first for a button, which waits meanwhile and tells when it fails. */
export function useSessionExport() {
  const { exportToPdf, loading } = usePdfExport('your session');
  return { exportToPdf: (session: Session) => exportToPdf(() => exportSessionToPDF(session)), loading };
}
