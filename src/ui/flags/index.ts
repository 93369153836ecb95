import { countryFlags } from './countries';
import { flags } from './pictures';

export { flags, languageFlags } from './pictures';

/** The flag of the country that issues a currency; none for a code that the table lacks. */
export const getCurrencyFlag = (code: string): number | undefined => flags[code.toLowerCase()];

export const getCountryFlag = (code: string | null | undefined): number | undefined =>
  countryFlags[code?.toLowerCase() ?? ''];
