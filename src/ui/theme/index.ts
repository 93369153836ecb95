import { createContext, use } from 'react';
import { type ImageStyle, StyleSheet, type TextStyle, useColorScheme, type ViewStyle } from 'react-native';
import { getDarkMode } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { dark, light, type Theme, type ThemeName } from './themes';

export { colors } from './colors';
export { type ColorPath, colorAt } from './paths';
export { dark, fixedTheme, light, type Theme, type ThemeName } from './themes';

/** A nested provider fixes the theme of what it holds. */
export const ThemeContext = createContext(light);
export const useTheme = (): Theme => use(ThemeContext);

export function useThemeName(): ThemeName {
  const choice = useAppSelector(getDarkMode);
  const system = useColorScheme();
  return choice === 'dark' || (choice === 'auto' && system === 'dark') ? 'dark' : 'light';
}

export const getThemeByName = (name: string): Theme => (name === 'dark' ? dark : light);

/** Styles that follow the theme; they are worked out once for each. */
export function makeStyles<const Styles extends Record<string, ViewStyle | TextStyle | ImageStyle>>(
  create: (theme: Theme) => Styles,
) {
  const made = new Map<Theme, Styles>();
  return (): Styles => {
    const theme = useTheme();
    const styles = made.get(theme) ?? StyleSheet.create(create(theme));
    made.set(theme, styles);
    return styles;
  };
}
