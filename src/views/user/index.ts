export { CompanyBadge } from './CompanyBadge';
export { getFollowButtonCopy } from './getFollowButtonCopy';
export type { ListedUser } from './ListedUser';
export { ErrorState, ListState, LoadingState } from './listStates';
export { SettingsProfileItem } from './SettingsProfileItem';
export { UserResult } from './UserResult';
export { UserSearchList } from './UserSearchList';
export { useBlockedUser } from './useBlockedUser';
export { useFollowUser, useUnfollowUser } from './useFollow';
export { useFollowOnce } from './useFollowOnce';
export { useHandleFirst } from './useHandleFirst';
export { useNotificationPermissionNudge } from './useNotificationPermissionNudge';
export { useOpenChatWith } from './useOpenChatWith';
export { useOpenProfile } from './useOpenProfile';
export { useReplaceAvatar } from './useReplaceAvatar';
export {
  type UserSearch,
  useContactSearch,
  useFollowerSearch,
  useFollowingSearch,
  useUserSearch,
} from './useUserSearch';
