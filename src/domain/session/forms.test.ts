import { anExpense, aSession } from './aSession.ts';
import {
  formatBlindsWithCurrencySymbol,
  getBuyinError,
  getCashoutError,
  getDatesError,
  getDifferentCurrenciesError,
  getExchangeRateError,
  getOptionalIntegerError,
  getOtherError,
  getTitleForSession,
  type Session,
  strToNum,
} from './index.ts';

const tournament: Partial<Session> = { type: 'Tournament', expenses: [anExpense(1100)] };
test.each<[Partial<Session>, string]>([
  [{ stake: '1/2' }, '$1 / $2 NLH'],
  [{ stake: '10000/20000', game: 'Pot Limit Omaha' }, '$10k / $20k PLO'],
  [{ stake: 'home game' }, 'HOME GAME NLH'],
  [{ ...tournament, mttName: 'PokerStars Open Event #5 High Roller' }, '$1,100 PSO #5 HR'],
  [{ ...tournament, mttName: '' }, '$1,100 NLH'],
  [{ type: 'Tournament', currency: 'EUR', game: 'Pot Limit Omaha' }, '€0 PLO'],
])('%o is titled %s', (fields, title) => {
  expect(getTitleForSession(aSession(fields))).toBe(title);
});

test.each([
  ['25/50/100', '€25 / €50 / €100'],
  [' 0.5 / 1', '€0.5 / €1'],
  ['5/', '5/'],
])('the stake "%s" is written %s', (stake, text) => {
  expect(formatBlindsWithCurrencySymbol(stake, '€')).toBe(text);
});

test.each([
  ['100', 'USD', 100],
  ['12,5', 'USD', 12.5],
  // A separator before three last digits groups thousands, whatever the language.
  ['1,000', 'USD', 1000],
  ['€1.000', 'EUR', 1000],
  ['-12.345.678', 'USD', -12_345_678],
  ['12,345.50', 'USD', 12_345.5],
  ['3.810,20', 'EUR', 3810.2],
  ['0.125', 'USD', 0.125],
  ['1234.567', 'USD', 1234.567],
  ['100abc', undefined, 100],
  ['$ 100', 'USD', 100],
  ['$100', undefined, 100],
  ['250', 'CHIPS', 250],
  ['abc', 'USD', undefined],
  ['9'.repeat(400), 'USD', undefined],
  ['', 'USD', undefined],
])('"%s" typed in %s is %s', (text, currency, amount) => {
  expect(strToNum(text, currency)).toBe(amount);
});

const BUYIN = 'Please enter a valid number as a buyin.';
const [early, late] = [new Date(1), new Date(2)];
test.each([
  [getBuyinError('USD', ''), BUYIN],
  [getBuyinError('USD', '$ '), BUYIN],
  [getBuyinError('USD', '1.5.2'), BUYIN],
  [getBuyinError('USD', '12abc'), BUYIN],
  [getBuyinError('USD', '9'.repeat(400)), BUYIN],
  [getBuyinError('USD', '1,5'), undefined],
  [getBuyinError('USD', '12,345.50'), undefined],
  [getBuyinError('EUR', '€50'), undefined],
  [getCashoutError('USD', ''), undefined],
  [getCashoutError('USD', 'abc'), 'Please enter a valid number as a cashout.'],
  [getExchangeRateError('1.25'), undefined],
  [getExchangeRateError('1,25'), 'Please enter a valid number'],
  [getExchangeRateError(''), 'Please enter a valid number'],
  [getExchangeRateError('0'), 'Please enter a rate above 0'],
  [getExchangeRateError('-1.1'), 'Please enter a rate above 0'],
  [getOptionalIntegerError(''), undefined],
  [getOptionalIntegerError('1e3'), 'Please enter a valid number.'],
  [getOtherError('12', '3rd'), 'Please enter a valid rank (only numbers)'],
  [getOtherError('12a', '3rd'), 'Please enter a valid amount of entries (only numbers)'],
  [getDatesError(true, late, early), 'The end of your session should be after the starting time.'],
  [getDatesError(true, early, undefined), undefined],
  [getDatesError(false, late, early), undefined],
  [getDifferentCurrenciesError([]), undefined],
  [getDifferentCurrenciesError([{ currency: 'USD' }, { currency: 'USD' }]), undefined],
  [
    getDifferentCurrenciesError([{ currency: 'USD' }, { currency: 'EUR' }]),
    'All tournaments need to use the same currency.',
  ],
])('input %#', (message, expected) => {
  expect(message).toBe(expected);
});
