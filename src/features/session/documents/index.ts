import type { Session } from '@/domain/session/types';

/** Places for what a session's "more" tab keeps of papers and tags. Nothing is drawn yet. */
export const ScannedDocumentsSection = (_: {
  session: Session;
  onStartLoading?: () => void;
  onEndLoading?: () => void;
}) => null;

export const Keywords = (_: { value: string; onEndEditing: (text: string) => void }) => null;
