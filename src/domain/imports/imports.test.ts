import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { getProfit, minutesRunning } from '../session';
import type { Session } from '../session/types';
import * as parsers from '.';
import { getOptionalNumber, getRequiredISO, readAmount, readCopiedAmount } from './values';

const sample = (name: string) => readFileSync(join(__dirname, 'samples', name), 'utf8').trim();

/** "Cashgame 1/2 EUR, 150 min: 140" */
const sumUp = (session: Session) =>
  `${session.type} ${session.stake} ${session.currency}, ${minutesRunning(session)} min: ${getProfit(session, false, { packages: [] })}`;

const sources = {
  'poker-bankroll-tracker.csv': {
    parse: parsers.parsePokerBankrollTracker,
    // Costs paid from the stack are in the cash-out already. Stakers paid 100 of the tournament's 240.
    sessions: [
      'Cashgame 0.5/1/2 EUR, 150 min: 140',
      'Tournament 1/2 USD, 360 min: -90',
      'Cashgame 1/2 USD, 60 min: 50',
    ],
    failed: 2,
  },
  'poker-analytics-6.csv': {
    parse: parsers.parsePokerAnalytics6,
    sessions: [
      'Cashgame 1/2 EUR, 330 min: 150.5',
      'Cashgame 5/10 USD, 60 min: -50',
      'Cashgame 5/10 USD, 60 min: 120',
      'Tournament 5/10 EUR, 240 min: -100',
    ],
    failed: 0,
  },
  'bink.csv': {
    parse: parsers.parseBink,
    sessions: ['Cashgame 2/5 USD, 240 min: -25', 'Tournament 5/10 USD, 180 min: 130'],
    failed: 0,
  },
  'regroup.csv': {
    parse: parsers.parseRegroup,
    sessions: ['Cashgame 1/2 USD, 180 min: 48', 'Tournament 100/200 USD, 360 min: -150'],
    failed: 1,
  },
  'poker-manager.csv': {
    parse: parsers.parsePokerManager,
    sessions: ['Cashgame 1/2 USD, 150 min: 80', 'Tournament 1/1 USD, 180 min: -55'],
    failed: 1,
  },
  'custom-sheet.csv': {
    parse: parsers.parseCustomSheet,
    sessions: ['Cashgame 0.50/1 EUR, 195 min: 984.5', 'Tournament 1/1 USD, 180 min: -970'],
    failed: 0,
  },
  'poker-income.txt': {
    parse: parsers.parsePokerIncomeExport,
    sessions: ['Cashgame 0.25/0.50 USD, 105 min: 1229.5', 'Tournament 5/10 USD, 300 min: 999750'],
    failed: 1,
  },
  'poker-journal.csv': {
    parse: parsers.parsePokerJournalData,
    sessions: [
      'Cashgame 0.25/0.50 USD, 90 min: 1084.5',
      'Cashgame 1/2 USD, 60 min: -20',
      'Tournament 1/1 USD, 300 min: -1100',
    ],
    failed: 0,
  },
  'poker-manager-copied.txt': {
    parse: parsers.parsePokerManagerData,
    sessions: ['Cashgame 1/2 USD, 135 min: 1200', 'Tournament 1/1 USD, 120 min: -50'],
    failed: 0,
  },
};

describe.each(Object.entries(sources))('%s', (name, { parse, sessions, failed }) => {
  test.each([
    ['as it is', (text: string) => text],
    ['with the line ends of other systems', (text: string) => text.replaceAll('\n', '\r\n')],
    ['with those of old ones', (text: string) => text.replaceAll('\n', '\r')],
  ])('%s', (_, change) => {
    const found = parse(change(sample(name)));
    expect(found.sessions.map(sumUp)).toEqual(sessions);
    expect(found.sessionsFailed).toBe(failed);
  });
});

test.each([
  ['poker-analytics-6.csv', 'ends before it starts', '03/02/2024 01:30:00', '03/01/2024 01:30:00'],
  ['poker-bankroll-tracker.csv', 'has a longer break', '23:00:00,30', '23:00:00,181'],
  ['poker-income.txt', 'has a longer break', '"2.0","15"', '"2.0","121"'],
] as const)('of %s a row that %s fails, and no other', (name, _, right, wrong) => {
  const { parse, sessions, failed } = sources[name];
  const found = parse(sample(name).replace(right, wrong));
  expect(found.sessions.map(sumUp)).toEqual(sessions.slice(1));
  expect(found.sessionsFailed).toBe(failed + 1);
});

test('a file of years is taken to its last row', () => {
  const [header, row] = sample('bink.csv').split('\n');
  expect(parsers.parseBink([header, ...Array(1000).fill(row)].join('\n')).sessions).toHaveLength(1000);
});

test('each tag brings its bankroll with what was paid in and out; sessions without a tag have one too', () => {
  const { bankrolls, sessions } = parsers.parsePokerBankrollTracker(sample('poker-bankroll-tracker.csv'));
  expect(bankrolls.map(({ name, currency }) => `${name} ${currency}`)).toEqual([
    'Home EUR',
    'Away USD',
    'Default Bankroll USD',
  ]);
  expect(sessions.map(({ bankrollId }) => bankrollId)).toEqual(bankrolls.map(({ id }) => id));
  expect(bankrolls[0]!.transactions.map(({ type, amount }) => [type, amount])).toEqual([
    ['DEPOSIT', 1500],
    ['WITHDRAWAL', 200],
  ]);
});

test('a name in two currencies stands for two bankrolls', () => {
  const { bankrolls, sessions } = parsers.parsePokerAnalytics6(sample('poker-analytics-6.csv'));
  const [euros, dollars] = bankrolls.map(({ id }) => id);
  expect(bankrolls.map(({ name, currency }) => `${name} ${currency}`)).toEqual(['Main EUR', 'Main USD']);
  expect(sessions.map(({ bankrollId }) => bankrollId)).toEqual([euros, dollars, dollars, euros]);
});

test.each([
  ['goes on to the last row', '"Tired', 'Fine'],
  ['goes on to the next text in quotes', '"Tired', '"Fine"'],
])('a file is refused when a text without its closing quote %s', (_, first, second) => {
  const rows = [first, 'Fine', second].map((note) => `Cash,03/15/2024,3,50,180,Live,,${note},NL,HE,1/2`);
  const [header] = sample('bink.csv').split('\n');
  expect(() => parsers.parseBink([header, ...rows].join('\n'))).toThrow('row 2 begins with a quote');
  const undoubled = rows.join('\n').replace('"Tired', '"Said "no" to\na rebuy"');
  expect(parsers.parseBink(`${header}\n${undoubled}`).sessions).toHaveLength(3);
});

const header = 'start,end,stake,currency_code,number_of_rebuys,number_of_bounties,game';
const times = '2024-03-09 20:00:00,2024-03-09 21:00:00';
test.each([
  ['a currency that the app lacks', `${times},1/2,eur`, 'Currency code "eur" is not supported.'],
  ['no blinds', `${times},,EUR`, 'Invalid stake "" provided for cashgame.'],
  [
    'a day that no calendar has',
    '2024-02-30 10:00:00,,1/2,EUR',
    'Unable to parse ISO "2024-02-30 10:00:00" with format "yyyy-MM-dd HH:mm:ss".',
  ],
  ['half a rebuy', `${times},1/2,EUR,2.5`, '"2.5" is not a count from 0 to 1000.'],
  ['a billion bounties', `${times},1/2,EUR,,1000000000`, '"1000000000" is not a count from 0 to 1000.'],
  ['an empty game', `${times},1/2,EUR,,,`, 'Invalid session: "game" must not be empty'],
  [
    'the same date for 20:00 and 02:00',
    '2024-03-09 20:00:00,2024-03-09 02:00:00,1/2,EUR,,,PLO',
    'Invalid session: 2024-03-09 20:00:00',
  ],
  ['an open quote', `${times},"1/2,EUR`, 'A text in row 2 begins with a quote that is never closed.'],
])('a sheet with %s is refused whole', (_, row, message) => {
  expect(() => parsers.parseCustomSheet(`${header}\n${row}`)).toThrow(message);
});

test.each(['', 'Dear diary,\n\nit rained.'])('the copied text "%s" holds no sessions', (text) => {
  for (const parse of [parsers.parsePokerIncomeExport, parsers.parsePokerJournalData]) {
    expect(parse(text)).toEqual({ sessions: [], sessionsFailed: 0 });
  }
});

test.each([
  ['1,5', 1.5, 1, 1.5],
  ['1,000', 1000, 1000, 1000],
  ['1.000', 1, 1, 1000],
  ['12,345,678.50', 12345678.5, 12345678.5, 12345678.5],
  ['1.234,50', 1234.5, 1.234, 1234.5],
  ['-$50', -50, 0, -50],
  ['kr. 110', 110, 0, 110],
  ['1.234.567', 1234567, 1.234, 1234567],
  ['(100)', -100, 0, 100],
  ['−$1,000.50', -1000.5, 0, 1000.5],
  ['2.5k', 2500, 2.5, 2.5],
  ['45m', 45, 45, 45],
  ['abc', undefined, 0, 0],
  ['9'.repeat(400), undefined, 0, 0],
  ['', undefined, 0, 0],
])('"%s" is %j in a sheet, %j in a file, %j in a copied text', (text, written, inFile, copied) => {
  expect([getOptionalNumber(text), readAmount(text), readCopiedAmount(text)]).toEqual([
    written,
    inFile,
    copied,
  ]);
});

test('a moment is read in the device’s zone', () => {
  const start = getRequiredISO('2024-03-09 21:15:00', { delayInMinutes: 3 });
  expect(new Date(start)).toEqual(new Date(2024, 2, 9, 21, 18));
});
