import { getLanguage, setLanguage } from '@/i18n';
import { getTimeZone } from './device';
import { getAppLanguage } from './settings';
import { useAppSelector } from './store';

/**
 * Texts follow the player's choice, wherever it comes from: the caller is drawn anew, in the new language, and so it
 * is with the times of another time zone. Each screen calls it, since its navigator leaves it alone, and so does what
 * is memoised.
 */
export function useI18n(): void {
  const language = useAppSelector(getAppLanguage);
  useAppSelector(getTimeZone);
  // An effect would come after the texts.
  if (getLanguage() !== language) setLanguage(language);
}
