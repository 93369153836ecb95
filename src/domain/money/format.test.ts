import {
  formatBigBlind,
  formatCurrency,
  formatDouble,
  formatInteger,
  formatMarkup,
  formatMoney,
  formatOrdinal,
  formatPercentage,
  formatStackSize,
  formatStackSizeInBigBlind,
  formatStake,
  getSymbolForCurrency,
} from './index.ts';

test.each([
  [{ currency: 'USD', amount: 1234.5 }, '$1,234.50'],
  [{ currency: 'USD', amount: -1234.5 }, '-$1,234.50'],
  [{ currency: 'USD', amount: 1.005 }, '$1.01'],
  [{ currency: 'USD', amount: 941.0149999999999 }, '$941.02'], // 941.015, worked out another way
  [{ currency: 'USD', amount: 0, withPlusSign: true }, '+$0.00'],
  [{ currency: 'USD', amount: -0 }, '$0.00'],
  [{ currency: 'USD', amount: 1234, optionalMantissa: true }, '$1,234'],
  [{ currency: 'USD', amount: 1234.5, optionalMantissa: true }, '$1,234.50'],
  [{ currency: 'USD', amount: -0.004 }, '-$0.00'], // the sign follows the amount
  [{ currency: 'chips', amount: 12345 }, '12,345'],
  [{ currency: 'CHF', amount: 10 }, 'CHF10.00'],
  [{ currency: undefined, amount: 1_000_000 }, '$1,000,000.00'],
])('%o as money is %s', (money, text) => {
  expect(formatMoney(money)).toBe(text);
});

test.each([
  ['usd', '$'],
  ['chf', 'chf'],
  ['bb', ' '],
  ['CHIPS', ''],
])('%s is written as "%s"', (code, symbol) => {
  expect(getSymbolForCurrency(code)).toBe(symbol);
});

test.each<[(value: number) => string, [number, string][]]>([
  [
    (value) => formatCurrency(value, '$'),
    [
      [1100, '$1,100'],
      [1234.5, '$1,234.50'],
      [-20, '-$20'],
      [0, '$0'],
    ],
  ],
  [
    formatInteger,
    [
      [1234.6, '1,235'],
      [-1234, '-1,234'],
    ],
  ],
  [
    formatDouble,
    [
      [1234, '1,234.00'],
      [-0.25, '-0.25'],
    ],
  ],
  [
    formatPercentage,
    [
      [0.5, '50.00%'],
      [0.125, '12.50%'],
      [-1.5, '-150.00%'],
    ],
  ],
  [
    (value) => formatPercentage(value, 1, true),
    [
      [0.5, '50%'],
      [0.075, '7.5%'],
    ],
  ],
  [
    formatStackSize,
    [
      [9999, '9,999'],
      [1234.56, '1,234.56'],
      [0.5, '0.5'],
      [10_000, '10k'],
      [12_340, '12.34k'],
      [999_999, '1,000k'], // the unit follows the number, not its text
      [2_500_000, '2.5m'],
      [3e9, '3b'],
      [-12_345, '-12,345'],
    ],
  ],
  [
    formatBigBlind,
    [
      [12.34, '12.3'],
      [2999, '2,999'],
      [3000, '3k'],
      [9999, '10k'],
      [12_500, '12.5k'],
      [2_500_000, '2.5m'],
      [-5000, '-5,000'],
      [100 / 0, '–'],
    ],
  ],
  [
    formatMarkup,
    [
      [1, '1.00'],
      [1.1, '1.10'],
      [1.125, '1.125'],
      [1.123456, '1.1235'],
      [1234.5, '1234.50'],
      [0.0000001, '0.0000'],
    ],
  ],
  [
    formatOrdinal,
    [
      [1, '1st'],
      [2, '2nd'],
      [3, '3rd'],
      [4, '4th'],
      [11, '11th'],
      [13, '13th'],
      [22, '22nd'],
      [111, '111th'],
      [1023, '1023rd'],
      [0, '0th'],
    ],
  ],
])('%# writes numbers', (format, cases) => {
  expect(cases.map(([value]) => [value, format(value)])).toEqual(cases);
});

test.each([
  ['1/2', '1/2'],
  ['0.5/1', '0.5/1'],
  ['2500/5000/10000', '2,500/5,000/10k'],
  ['10/any', '10/any'],
])('the stake %s is written %s', (stake, text) => {
  expect(formatStake(stake)).toBe(text);
});

test('a stack in big blinds is a whole number, and stays itself without a blind', () => {
  expect([
    formatStackSizeInBigBlind(12_340, 100),
    formatStackSizeInBigBlind(25_000, 500),
    formatStackSizeInBigBlind(1000, 0),
  ]).toEqual(['123', '50', '1,000']);
});
