import { sendFirst } from '@/api/sendFirst';
import type { Session } from '@/domain/session/types';
import { hapticSuccess } from '@/ui/buttons';
import { requestExport, showPdf, usePdfExport } from '@/ui/share-pdf';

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
