export const en = {
  Common: { home: 'Home' },
  Settings: { selectATheme: 'Select a theme', light: 'Light Mode', dark: 'Dark Mode', auto: 'System theme' },
};
