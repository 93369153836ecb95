export { Choice, type Row, Rows, SettingsPage, Toggle } from './SettingsPage';
