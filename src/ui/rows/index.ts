export { CheckBox } from './CheckBox';
export { SettingsItem, type SettingsItemProps } from './SettingsItem';
export { SettingsLoadingItem } from './SettingsLoadingItem';
export { SettingsSearchField } from './SettingsSearchField';
export { SettingsGroupTitle, SettingsSection } from './SettingsSection';
export { Switch } from './Switch';
