export { CompanyBadge } from './CompanyBadge';
export { SelectableUserSearchList } from './SelectableUserSearchList';
export { SettingsProfileItem } from './SettingsProfileItem';
export { type FollowerSearchState, useFollowerSearch } from './useFollowerSearch';
