/** Countries whose money isn't named for them. */
const SHARED: Record<string, string> = {
  EUR: 'AD AT AX BE BG BL CY DE EE ES FI FR GF GP GR HR IE IT LT LU LV MC ME MF MQ MT NL PM PT RE SI SK SM TF VA XK YT',
  AUD: 'CC CX HM KI NF NR TV',
  CHF: 'LI',
  DKK: 'FO GL',
  GBP: 'GG IM JE',
  ILS: 'PS',
  MAD: 'EH',
  NOK: 'BV SJ',
  NZD: 'CK NU PN TK',
};

/** "BE" from "en-BE" or "en_BE". */
export function getCountryOfLocale(locale: string): string {
  const parts = [locale.split('_'), locale.split('-')].find(({ length }) => length === 2);
  return (parts?.[1] ?? locale).toUpperCase();
}

/** What is paid with there; the dollar where none of the known currencies is. */
export function getCurrencyOfCountry(country: string, known: readonly string[]): string {
  const shared = Object.keys(SHARED).find((currency) => SHARED[currency]!.split(' ').includes(country));
  // All others begin with their country: "SEK". The euro has none.
  return shared ?? known.find((code) => code !== 'EUR' && code.slice(0, 2) === country) ?? 'USD';
}
