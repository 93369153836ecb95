import {
  type CurrencyConversionInput,
  convertCurrencyWithHistoricalRates,
  formatRate,
  getCurrentExchangeRateToCurrency,
  stackoryRateHistory as history,
} from './index.ts';

const convert = (toCurrency: string, fields: Partial<CurrencyConversionInput> = {}) =>
  convertCurrencyWithHistoricalRates({
    value: 100,
    fromCurrency: 'USD',
    toCurrency,
    date: '2024-06-01T12:00:00Z',
    history,
    ...fields,
  });
const override = { value: 0.9, currency: 'EUR' };

test.each<[string, string, Partial<CurrencyConversionInput>, number]>([
  ['at the rates of its time', 'EUR', { date: '2023-06-01T12:00:00Z' }, 84.99787505],
  ['at the newer rates', 'EUR', {}, 91.41603437],
  ['through the euro', 'GBP', {}, 78.11591553],
  ['with its own rate', 'EUR', { rateOverride: override }, 90],
  ['with its own rate and on from there', 'GBP', { rateOverride: override }, 76.9059],
  [
    'with its own rate before that of an imported one',
    'EUR',
    { rateOverride: override, PBTRateOverride: { value: 2, currency: 'EUR' } },
    90,
  ],
  [
    'with an imported rate',
    'EUR',
    { fromCurrency: 'SEK', PBTRateOverride: { value: 1.2, currency: 'USD' } },
    109.69924124,
  ],
  ['without a rate that is none', 'EUR', { rateOverride: { value: '0.000', currency: 'EUR' } }, 91.41603437],
  ['not at all into itself', 'USD', { rateOverride: override }, 100],
  [
    'of a currency that joined later',
    'EUR',
    { fromCurrency: 'ISK', date: '2023-06-01T12:00:00Z' },
    0.67340067,
  ],
  ['of an unknown currency like euros', 'EUR', { fromCurrency: 'ARS' }, 100],
  ['of a session without a readable date', 'EUR', { date: 'soon' }, 91.41603437],
])('100 convert %s', (_, toCurrency, fields, amount) => {
  expect(convert(toCurrency, fields)).toBeCloseTo(amount, 7);
});

test('the rates change at midnight of the device', () => {
  const midnight = new Date(2024, 2, 20);
  expect(convert('EUR', { date: midnight })).toBeCloseTo(84.99787505, 8);
  expect(convert('EUR', { date: midnight.getTime() + 1 })).toBeCloseTo(91.41603437, 8);
});

test.each([
  ['USD', 'EUR', 0.914],
  ['GBP', 'USD', 1.28],
  ['USD', 'JPY', 147.939],
  ['VND', 'EUR', 0.00003268], // three decimals would make it worthless
  ['KRW', 'EUR', 0.0006949],
  ['ARS', 'EUR', 1],
])('today one %s is worth %s %d', (from, to, rate) => {
  expect(getCurrentExchangeRateToCurrency(from, to, { latestRates: undefined })).toBe(rate);
});

test('the latest rates go before the built-in ones', () => {
  const latestRates = { EUR: 1, USD: 1.25 };
  expect(getCurrentExchangeRateToCurrency('EUR', 'USD', { latestRates })).toBe(1.25);
  expect(getCurrentExchangeRateToCurrency('EUR', 'GBP', { latestRates })).toBe(1);
});

test.each([
  [1.1765, '1.177'],
  [0.85, '0.850'],
  [0.1, '0.100'],
  [1 / 30600, '0.00003268'],
])('a rate of %d is kept as %s', (rate, text) => {
  expect(formatRate(rate)).toBe(text);
});
