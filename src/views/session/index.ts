export { CardIcon } from './CardIcon';
export { SessionCard } from './SessionCard';
export { useSessionActionSheet } from './useSessionActionSheet';
export { useSessionPermissionModal } from './useSessionPermissionModal';
