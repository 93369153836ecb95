import { getSymbolForCurrency, readTypedAmount } from '../money/index.ts';

/**
 * What a form says of its inputs: a message, or nothing when they are fine. The messages are the same in every
 * language.
 */
type Message = string | undefined;
type Typed = string | null | undefined;

/** Hundreds of digits, pasted by mistake, are no number. */
export const isNumericText = (text: string): boolean =>
  /^[+-]?\d*\.?\d+$/.test(text) && Number.isFinite(Number(text));

/** Players may type the currency in front. */
export function dropSymbol(text: string, currency: string | null | undefined): string {
  const symbol = getSymbolForCurrency(currency);
  return text.startsWith(symbol) ? text.slice(symbol.length).trimStart() : text;
}

const cleanAmount = (text: Typed, currency?: string | null) =>
  readTypedAmount(dropSymbol(text ?? '', currency));

/** The amount that a text begins with. */
export function strToNum(text: Typed, currency?: string | null): number | undefined {
  const amount = Number.parseFloat(cleanAmount(text, currency));
  return Number.isFinite(amount) ? amount : undefined;
}

export const getBuyinError = (currency: string | null | undefined, buyin: Typed): Message =>
  isNumericText(cleanAmount(buyin, currency)) ? undefined : 'Please enter a valid number as a buyin.';

export function getCashoutError(currency: string | null | undefined, cashout: Typed): Message {
  const amount = cleanAmount(cashout, currency);
  return !amount || isNumericText(amount) ? undefined : 'Please enter a valid number as a cashout.';
}

export const getDatesError = (isCompleted: boolean, start: Date, end: Date | null | undefined): Message =>
  isCompleted && end && end < start
    ? 'The end of your session should be after the starting time.'
    : undefined;

export function getOtherError(entries: Typed, rank: Typed): Message {
  if (entries && !isNumericText(entries)) return 'Please enter a valid amount of entries (only numbers)';
  if (rank && !isNumericText(rank)) return 'Please enter a valid rank (only numbers)';
}

/** A rate of nothing or less would leave all money worthless, or turn wins into losses. */
export function getExchangeRateError(rate: string): Message {
  if (!isNumericText(rate)) return 'Please enter a valid number';
  if (Number(rate) <= 0) return 'Please enter a rate above 0';
}

export const getIntegerError = (text: Typed): Message =>
  isNumericText(readTypedAmount(text ?? '')) ? undefined : 'Please enter a valid number.';

export const getOptionalIntegerError = (text: Typed): Message => (text ? getIntegerError(text) : undefined);

export const getDifferentCurrenciesError = (records: readonly { currency: string }[]): Message =>
  records.some(({ currency }) => currency !== records[0]?.currency)
    ? 'All tournaments need to use the same currency.'
    : undefined;
