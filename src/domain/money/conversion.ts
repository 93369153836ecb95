import { now, toDate } from '../time/index.ts';
import { stackoryRateHistory } from './rateHistory.ts';
import type { CurrencyRateSnapshot, LatestCurrencyRates } from './types.ts';

type Moment = string | number | Date;

/** Units of `currency` for one unit of the record's own. Older records keep the value as decimal text. */
export interface RateOverride {
  value: number | string;
  currency: string;
}

export interface CurrencyConversionInput {
  value: number;
  fromCurrency: string;
  toCurrency: string;
  /** Absent means now. */
  date?: Moment;
  history: readonly CurrencyRateSnapshot[];
  rateOverride?: RateOverride;
  /** The rate of an imported staking record; the one above goes first. */
  PBTRateOverride?: RateOverride;
}

export function convertCurrencyWithHistoricalRates(input: CurrencyConversionInput): number {
  const { value, fromCurrency, toCurrency, history } = input;
  if (fromCurrency === toCurrency) return value;
  const date = toDate(input.date ?? now());

  const rate = (currency: string) => getHistoricalRateForCurrency(currency, history, date);
  for (const override of [input.rateOverride, input.PBTRateOverride]) {
    const factor = Number(override?.value);
    if (!override || !factor) continue;
    const amount = value * factor;
    return toCurrency === override.currency ? amount : (amount / rate(override.currency)) * rate(toCurrency);
  }
  return (value / rate(fromCurrency)) * rate(toCurrency);
}

/** Units of the currency for one euro at that moment. */
export function getHistoricalRateForCurrency(
  currency: string,
  history: readonly CurrencyRateSnapshot[] = [],
  date: Moment = now(),
  fallback = 1,
): number {
  const epoch = toDate(date).getTime();
  const inForce = history.findLast(({ ts }) => ts < epoch) ?? history.at(-1);
  if (!inForce) return fallback;
  const known = inForce.rates[currency];
  if (known !== undefined) return known;

  // A currency that joined later counts as it did when it joined, not as a euro.
  const distance = ({ ts }: CurrencyRateSnapshot) => Math.abs(ts - inForce.ts);
  const [nearest] = history
    .filter(({ rates }) => currency in rates)
    .sort((a, b) => distance(a) - distance(b));
  return nearest?.rates[currency] ?? fallback;
}

/** The rate of today; 1 between currencies of which one isn't known. */
export function getCurrentExchangeRateToCurrency(
  from: string,
  to: string,
  { latestRates }: { latestRates: LatestCurrencyRates | undefined },
): number {
  if (from === to) return 1;
  const rates = latestRates ?? stackoryRateHistory.at(-1)!.rates;
  const [one, other] = [rates[from], rates[to]];
  return one && other ? Number(formatRate(other / one)) : 1;
}

/** Three decimals; the rate of a weak currency would lose its value there and keeps four digits. */
export const formatRate = (rate: number): string => (rate < 0.1 ? rate.toPrecision(4) : rate.toFixed(3));
