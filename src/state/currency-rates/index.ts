import type { RootState } from '../types';

export const currencyRatesReducer = (state: RootState['currencyRates'] = {}): RootState['currencyRates'] =>
  state;
