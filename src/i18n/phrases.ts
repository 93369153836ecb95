import { getLanguage } from './index';
import type { phrases } from './phraseTranslations';

export type Phrase = keyof typeof phrases;

const languages = ['de', 'it', 'es', 'fr'];

let translations: Partial<typeof phrases> = {};

/** Like the tables of texts, they come after the first picture. */
export function addPhrases(table: typeof phrases) {
  translations = table;
}

/** The phrase in the current language. */
export function say(phrase: Phrase, values: Record<string, string> = {}): string {
  const text = translations[phrase]?.[languages.indexOf(getLanguage())] ?? phrase;
  return text.replace(/\{(\w+)\}/g, (place, name) => values[name] ?? place);
}
