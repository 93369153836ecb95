export { AvoidKeyboard, type AvoidKeyboardProps } from './AvoidKeyboard';
export { SettingsItem, type SettingsItemProps, type SettingsItemType } from './SettingsItem';
export { SettingsLoadingItem } from './SettingsLoadingItem';
export { SettingsSearchField, type SettingsSearchFieldProps } from './SettingsSearchField';
export { SettingsGroupTitle, SettingsSection, type SettingsSectionProps } from './SettingsSection';
export { Switch, type SwitchProps } from './Switch';
