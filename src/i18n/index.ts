import { en } from './en';

type Plural = { zero: string | null; one: string; other: string };
type Entry = string | null | Plural;
type Table = Record<string, Record<string, Entry | Record<string, string>>>;

/** The path to a text: its namespace and key, in some with a group between them. */
export type TextKey = KeysOf<typeof en>;
type KeysOf<Group> = {
  [Key in keyof Group & string]: Group[Key] extends Entry ? Key : `${Key}.${KeysOf<Group[Key]>}`;
}[keyof Group & string];

type TextParams = Record<string, string | number>;

type Language = { name: TextKey; ownName: string };

const languages = new Map<string, Language>([
  ['en', { name: 'Common.english', ownName: 'English' }],
  ['de', { name: 'Common.german', ownName: 'Deutsch' }],
  ['it', { name: 'Common.italian', ownName: 'Italiano' }],
  ['es', { name: 'Common.spanish', ownName: 'Español' }],
  ['fr', { name: 'Common.french', ownName: 'Français' }],
]);

let current = 'en';
let translations: Partial<Record<string, Table>> = {};

/** In the browser they come after the first picture, unless that needs them. */
export function addTranslations(tables: typeof translations) {
  translations = tables;
}

/** Takes any code, since a synced setting may hold a language that only a newer version has: that one reads English. */
export function setLanguage(code: string) {
  current = code;
}

export const getLanguage = () => current;

export const getAllLanguages = () => [...languages.keys()];

/** A language's name in the current language. */
export function getLanguageTextForLanguage(code: string) {
  const language = languages.get(code);
  return language ? t(language.name) : 'Unknown';
}

/** The name by which a language calls itself. */
export const getLanguageTextForLanguageInOwnLanguage = (code: string) =>
  languages.get(code)?.ownName ?? 'Unknown';

/** The text in the current language, or in English where that language has none. */
export function t(key: TextKey, params: TextParams = {}): string {
  const entry = find(translations[current] ?? en, key) ?? find(en, key) ?? key;
  const text = typeof entry === 'string' ? entry : formFor(entry, params.count);
  return text.replace(/%\{(\w+)\}|\{\{(\w+)\}\}/g, (placeholder, name, nameInBraces) =>
    String(params[name ?? nameInBraces] ?? placeholder),
  );
}

function find(texts: Table, key: TextKey) {
  const [namespace = '', name = '', nameInGroup] = key.split('.');
  const entry = texts[namespace]?.[name];
  return (nameInGroup ? (entry as Record<string, string>)?.[nameInGroup] : entry) as Entry | undefined;
}

function formFor({ zero, one, other }: Plural, count: string | number | undefined) {
  if (count === 0) return zero ?? other;
  return count === 1 ? one : other;
}
