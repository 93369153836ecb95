import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { addTranslations, getLanguageTextForLanguage, setLanguage, t } from './index';
import { it as italian } from './it';
import * as translations from './translations';

beforeAll(() => addTranslations(translations));
afterEach(() => setLanguage('en'));

/** Every text of a table by its path, reduced to its placeholders and bold marks. */
function marksOf(texts: object, path = ''): [string, string][] {
  return Object.entries(texts).flatMap(([name, entry]) =>
    entry && typeof entry === 'object'
      ? marksOf(entry, `${path}${name}.`)
      : [[path + name, entry === null ? 'null' : markersIn(entry)]],
  );
}
const markersIn = (text: string) => (text.match(/%\{\w+\}|\{\{\w+\}\}|\*\*/g) ?? []).sort().join(' ');

test.each([
  ['German', de],
  ['Italian', italian],
  ['Spanish', es],
  ['French', fr],
])('%s fills and marks each text as English does', (_, table) => {
  const english = Object.fromEntries(marksOf(en));
  const marks = marksOf(table);
  expect(Object.fromEntries(marks)).toEqual(Object.fromEntries(marks.map(([path]) => [path, english[path]])));
});

test.each([
  ['en', 0, 'Add 0 sessions'],
  ['en', 1, 'Add 1 session'],
  ['en', 12, 'Add 12 sessions'],
  ['it', 1, 'Aggiungi 1 sessione'],
  ['it', 7, 'Aggiungi 7 sessioni'],
])('in %s, %i takes its own form', (language, count, text) => {
  setLanguage(language);
  expect(t('Settings.addXSessions', { count })).toBe(text);
});

test('a form that a language leaves out is the one for many', () => {
  expect(t('Settings.dataContainsUnsupportedSessions', { count: 0, currencies: 'XAU', other: 3 })).toMatch(
    /contains 0 sessions .* support XAU\..* other 3 session/,
  );
});

test('a value is inserted as it is', () => {
  expect(t('SessionScreen.youOweYourStakers', { amount: '$&100' })).toBe('You owe your stakers $&100');
  expect(t('CreateSession.deletePresetText', { name: '%{name}' })).toBe(
    'Are you sure you want to delete %{name}?',
  );
});

test('English stands in for what a language lacks', () => {
  setLanguage('de');
  expect([t('Common.formatCards'), t('Common.cancel')]).toEqual(['Format Cards', 'Abbrechen']);
  setLanguage('nl');
  expect([t('Common.cancel'), getLanguageTextForLanguage('nl')]).toEqual(['Cancel', 'Unknown']);
});
