import { stackoryRateHistory } from '@/domain/money';
import type { CurrencyRateSnapshot, LatestCurrencyRates } from '@/domain/money/types';
import type { RootState } from '../types';

type CurrencyRatesState = RootState['currencyRates'];

export const setLatestCurrencyRates = (value: LatestCurrencyRates) => ({
  type: 'SET_LATEST_CURRENCY_RATES' as const,
  value,
});

export const currencyRatesReducer = (
  state: CurrencyRatesState = {},
  action: ReturnType<typeof setLatestCurrencyRates>,
): CurrencyRatesState =>
  action.type === 'SET_LATEST_CURRENCY_RATES' ? { ...state, latestCurrencyRates: action.value } : state;

/** Absent until they were first fetched. */
export const getLatestCurrencyRates = (state: RootState): LatestCurrencyRates | undefined =>
  state.currencyRates.latestCurrencyRates;

/** Built in, so the same for every player. */
export const getCurrencyRatesHistory = (_state: RootState): CurrencyRateSnapshot[] => stackoryRateHistory;

const supportedCurrencies = Object.keys(stackoryRateHistory.at(-1)?.rates ?? {});
export const getLastSupportedCurrenciesFromCurrencyRates = (_state: RootState): string[] =>
  supportedCurrencies;
