import { countryFlags } from './countries';

export { flags, getCurrencyFlag } from './currencies';
export { languageFlags } from './pictures';

export const getCountryFlag = (code: string | null | undefined): number | undefined =>
  countryFlags[code?.toLowerCase() ?? ''];
