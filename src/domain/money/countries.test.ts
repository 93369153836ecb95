import { getCountryOfLocale, getCurrencyOfCountry } from './index.ts';

const known = ['EUR', 'AUD', 'CAD', 'CHF', 'GBP', 'HRK', 'SEK', 'USD'];

test.each([
  ['en-GB', 'GBP'],
  ['de_CH', 'CHF'],
  ['nl-BE', 'EUR'],
  ['hr-HR', 'EUR'], // no longer its own
  ['de-LI', 'CHF'],
  ['sv', 'USD'], // a language, read as El Salvador
  ['eu', 'USD'], // Basque, not the Union
  ['ar-EG', 'USD'], // its rate isn't known
  ['sr-Latn-RS', 'USD'],
])('a player whose phone says %s begins with %s', (locale, currency) => {
  expect(getCurrencyOfCountry(getCountryOfLocale(locale), known)).toBe(currency);
});
