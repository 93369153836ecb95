export { AvoidKeyboard, type AvoidKeyboardProps } from './AvoidKeyboard';
export { SettingsItem, type SettingsItemProps, type SettingsItemType } from './SettingsItem';
export { SettingsGroupTitle, SettingsSection, type SettingsSectionProps } from './SettingsSection';
export { Switch, type SwitchProps } from './Switch';
