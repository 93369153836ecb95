import { useEffect } from 'react';
import { setLanguage } from '@/i18n';
import { getAppLanguage } from './settings';
import { useAppSelector } from './store';

/** Texts follow the player's choice, wherever it comes from. */
export function useI18n(): void {
  const language = useAppSelector(getAppLanguage);
  useEffect(() => setLanguage(language), [language]);
}
