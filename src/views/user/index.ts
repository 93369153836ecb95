export { SelectableUserSearchList } from './SelectableUserSearchList';
export { type FollowerSearchState, useFollowerSearch } from './useFollowerSearch';
