import { DefaultTheme } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTheme } from '@/ui/theme';

/** What navigators draw behind their pages. */
export function useNavigationTheme() {
  const { name, card } = useTheme();
  return useMemo(
    () => ({
      ...DefaultTheme,
      dark: name === 'dark',
      colors: { ...DefaultTheme.colors, background: card.background },
    }),
    [name, card.background],
  );
}
