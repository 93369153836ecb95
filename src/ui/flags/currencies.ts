import { flags } from './pictures';

export { flags };

/** The flag of the country that issues a currency; none for a code that the table lacks. */
export const getCurrencyFlag = (code: string): number | undefined => flags[code.toLowerCase()];
