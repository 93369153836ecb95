export { CardIcon } from './CardIcon';
export { getExpenseParams, getFinishSessionParams } from './formParams';
export { SessionCard } from './SessionCard';
export { useAskToDeleteSession } from './useAskToDeleteSession';
export { useSessionActionSheet } from './useSessionActionSheet';
export { useSessionLikesAndComments } from './useSessionLikesAndComments';
export { useSessionPermissionModal } from './useSessionPermissionModal';
export { useSessionWonModal } from './useSessionWonModal';
export { VisibilityBadge } from './VisibilityBadge';
