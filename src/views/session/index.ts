export { CardIcon } from './CardIcon';
export * from './cardParts';
export { exportSessionsToPDF, exportSessionToPDF, useSessionExport } from './exports';
export { getCreateHandParams, getExpenseParams, getFinishSessionParams } from './formParams';
export { SessionCard } from './SessionCard';
export { SessionPermissionLabel } from './SessionPermissionLabel';
export {
  FollowerPickerContext,
  SessionPermissionModalProvider,
  useSessionPermissionModal,
} from './SessionPermissionModal';
export { SessionWonModalProvider, useSessionWonModal } from './SessionWonModal';
export { shareSessionId } from './sharing';
export { useAskToDeleteSession } from './useAskToDeleteSession';
export { addDocuments, useDocumentScans } from './useDocumentScans';
export { useSessionActionSheet } from './useSessionActionSheet';
export { useSessionLikesAndComments } from './useSessionLikesAndComments';
export { VisibilityBadge } from './VisibilityBadge';
