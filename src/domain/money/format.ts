import type { Bankroll } from './types.ts';

/** What a currency is written with; a code that isn't here is written as it is. */
const SYMBOLS: Record<string, string> = {
  HRK: 'kn',
  HKD: '$',
  MXN: '$',
  DKK: 'kr',
  MYR: 'RM',
  CAD: '$',
  BGN: 'лв',
  THB: '฿',
  CNY: '¥',
  SGD: '$',
  AUD: '$',
  ILS: '₪',
  KRW: '₩',
  RON: 'lei',
  ZAR: 'R',
  PLN: 'zł',
  JPY: '¥',
  CZK: 'Kč',
  GBP: '£',
  NOK: 'kr',
  EUR: '€',
  BRL: 'R$',
  RUB: '₽',
  IDR: 'Rp',
  PHP: '₱',
  NZD: '$',
  SEK: 'kr',
  HUF: 'Ft',
  USD: '$',
  TWD: 'NT$',
  BB: ' ',
  CHIPS: '',
};

export function getSymbolForCurrency(currency: string | null | undefined): string {
  if (typeof currency !== 'string') return '$';
  return SYMBOLS[currency.toUpperCase()] ?? currency;
}

/**
 * How decimals are shown. "fixed": always all of them. "optional": none when all are 0.
 * "trimmed": no 0 at the end.
 */
type Decimals = 'fixed' | 'optional' | 'trimmed';

const formatters = new Map<string, Intl.NumberFormat>();

function write(value: number, digits: number, decimals: Decimals = 'fixed', useGrouping = true): string {
  // A blind of 0 divides to no number.
  if (!Number.isFinite(value)) return '–';
  const minimumFractionDigits = decimals === 'trimmed' ? 0 : digits;
  const key = `${digits} ${minimumFractionDigits} ${useGrouping}`;
  let formatter = formatters.get(key);
  if (!formatter) {
    formatter = new Intl.NumberFormat('en-US', {
      minimumFractionDigits,
      maximumFractionDigits: digits,
      useGrouping,
    });
    formatters.set(key, formatter);
  }
  // A trace of decimals would decide where half a cent goes. Adding 0 turns -0 into 0.
  const text = formatter.format(Math.round(value * 1e6) / 1e6 + 0);
  return decimals === 'optional' ? text.replace(/\.0+$/, '') : text;
}

interface MoneyToFormat {
  currency: string | null | undefined;
  amount: number;
  withPlusSign?: boolean;
  /** Leaves the decimals out when they are all 0. */
  optionalMantissa?: boolean;
}

export function formatMoney({ currency, amount, withPlusSign, optionalMantissa }: MoneyToFormat): string {
  const sign = amount < 0 ? '-' : withPlusSign ? '+' : '';
  const digits = currency === 'chips' ? 0 : 2;
  const number = write(Math.abs(amount), digits, optionalMantissa ? 'optional' : 'fixed');
  return sign + getSymbolForCurrency(currency) + number;
}

export const formatCurrency = (value: number, currencySymbol: string): string =>
  (value < 0 ? '-' : '') + currencySymbol + write(Math.abs(value), 2, 'optional');

export const formatInteger = (value: number): string => write(value, 0);

/** Only the decimals that it has. */
export const formatNumber = (value: number): string => write(value, 2, 'trimmed');

export const formatDouble = (value: number): string => write(value, 2);

/** Takes a fraction: 0.5 is "50.00%". */
export function formatPercentage(value: number, mantissa = 2, optionalMantissa = false): string {
  // 0.285 × 100 is a hair under 28.5.
  const percent = Number((value * 100).toPrecision(15));
  return `${write(percent, mantissa, optionalMantissa ? 'optional' : 'fixed')}%`;
}

/** Of a tournament or a package: "50%", "33.33%". */
export const formatShare = (share: number): string => formatPercentage(share, 2, true);

const UNITS = [
  ['trillion', 1e12, 't'],
  ['billion', 1e9, 'b'],
  ['million', 1e6, 'm'],
  ['thousand', 1e3, 'k'],
] as const;
type NumberUnit = (typeof UNITS)[number][0];

/** The unit that a large number is shortened with; absent below 10,000. */
export function getAverageOverrideForNumber(value: number): NumberUnit | undefined {
  if (value < 10_000 || value >= 1e15) return undefined;
  return UNITS.find(([, size]) => value >= size)?.[0];
}

function writeIn(unit: NumberUnit | undefined, value: number, digits: number): string {
  const [, size, letter] = UNITS.find(([name]) => name === unit) ?? [undefined, 1, ''];
  return write(value / size, digits, 'trimmed') + letter;
}

/** One decimal at most unless more are asked for: 1234 is "1.2k". What rounds up to a unit is written in it. */
export function formatAbbreviated(value: number, decimals: Decimals = 'trimmed', digits = 1): string {
  const least = 1 - 0.0005 / 10 ** digits;
  const [, size, letter] = UNITS.find((unit) => Math.abs(value) >= unit[1] * least) ?? [undefined, 1, ''];
  return write(value / size, digits, decimals) + letter;
}

export const formatStackSize = (value: number): string =>
  writeIn(getAverageOverrideForNumber(value), value, 2);

/** A mean needs no decimals. */
export const formatAverageStack = (value: number): string =>
  writeIn(getAverageOverrideForNumber(value), value, 0);

export const formatBigBlind = (value: number): string =>
  writeIn(value >= 3000 && value < 10_000 ? 'thousand' : getAverageOverrideForNumber(value), value, 1);

/** A stack counted in big blinds, without the unit. */
export const formatStackSizeInBigBlind = (stack: number, bigBlind: number | null | undefined): string =>
  write(stack / (bigBlind || 1), 0);

/** To a tenth, as players compare short stacks. */
export const formatBigBlinds = (chips: number, bigBlind: number): string =>
  write(chips / bigBlind, 1, 'trimmed', false);

/** Writes each blind; what isn't a number stays as it is. */
export const formatStake = (stake: string): string =>
  stake
    .split('/')
    .map((part) => {
      const blind = Number.parseFloat(part);
      return Number.isNaN(blind) ? part : formatStackSize(blind);
    })
    .join('/');

export function formatMarkup(markup: number): string {
  const text = String(markup);
  const decimals = text.includes('e-') ? 4 : (text.split('.')[1]?.length ?? 0);
  return write(markup, Math.min(Math.max(decimals, 2), 4), 'fixed', false);
}

export function formatOrdinal(place: number): string {
  const teen = place % 100 >= 11 && place % 100 <= 13;
  return `${place}${(!teen && { 1: 'st', 2: 'nd', 3: 'rd' }[place % 10]) || 'th'}`;
}

/** What a form calls a bankroll; players may leave the name empty. */
export const getBankrollName = (bankroll: Pick<Bankroll, 'id' | 'name'> | undefined): string =>
  bankroll ? bankroll.name || `Bankroll#${bankroll.id.slice(-6)}` : 'Unknown';
