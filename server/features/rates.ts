import { stackoryRateHistory } from '../../src/domain/money/index.ts';
import type { Feature } from '../context.ts';

/** No exchange is asked here: the newest rates that the app itself knows are today's. */
export const currencyRates: Feature = {
  resolvers: { currencyRates: () => stackoryRateHistory.reduce((a, b) => (b.ts > a.ts ? b : a)).rates },
};
