import { aHand } from '../hand/aHand.ts';
import type { Hand } from '../hand/types.ts';
import { anExpense, aSession } from '../session/aSession.ts';
import { applyHandFilters, type HandFilter, type SortOrder, sortHands, sortSessions } from './index.ts';

const noon = Date.parse('2024-06-10T12:00:00Z');
const won = (potSize: number, hasHeroWon?: boolean) => ({ _v: '1', heroCards: '', potSize, hasHeroWon });
const hands: Hand[] = [
  aHand({ id: 'aria', location: 'ARIA', currency: 'USD', timestamp: noon, extendedData: won(100, true) }),
  aHand({ id: 'home', location: 'Home game', nbOfSeats: 10, stake: '', timestamp: noon + 1 }),
  aHand({ id: 'none', game: 'Pot Limit Omaha', stake: '2/5', timestamp: 3, extendedData: won(250, false) }),
];
const names = (some: readonly Hand[]) => some.map(({ id }) => id).join(' ');

test.each<[HandFilter[], string]>([
  [[], 'aria home none'],
  [[{ type: 'text', query: ' aria ' }], 'aria'],
  [[{ type: 'text', query: 'GAME  hold' }], 'home'], // two blanks find no less than one
  [[{ type: 'text', query: '1' }], 'home'], // ten seats
  [[{ type: 'potsize', min: 100 }], 'aria none'],
  [[{ type: 'potsize', max: 100 }], 'aria home'],
  [[{ type: 'afterDate', date: noon }], 'aria home'],
  [[{ type: 'beforeDate', date: noon }], 'aria none'],
  [[{ type: 'location', locations: ['ARIA'] }], 'aria'],
  [[{ type: 'location', locations: ['Unknown'] }], 'none'],
  [[{ type: 'stake', stakes: ['1/2', ''] }], 'aria'],
  [[{ type: 'currency', currencies: ['USD'] }], 'aria'],
  [[{ type: 'tableSize', tableSizes: [3] }], 'aria none'],
  [[{ type: 'result', result: 'win' }], 'aria'],
  [[{ type: 'result', result: 'lose' }], 'none'],
  [[{ type: 'result', result: 'draw' } as never], 'aria home none'],
  [[{ type: 'game' } as never], 'aria home none'],
  [[{ type: 'mood' } as never], ''],
  [
    [
      { type: 'game', games: ["No Limit Hold'em"] },
      { type: 'nrOfPlayers', players: 10 },
    ],
    'home',
  ],
])('%j shows %s', (filters, shown) => {
  expect(names(applyHandFilters(filters, hands))).toBe(shown);
});

test.each<[SortOrder, string]>([
  ['Date asc', 'none aria home'],
  ['Date desc', 'home aria none'],
  ['Profit asc', 'home aria none'],
  ['Profit desc', 'none aria home'],
  ['Name' as never, 'aria home none'],
])('%s: %s', (order, sorted) => {
  expect(names(sortHands([...hands], order))).toBe(sorted);
});

test('sessions are sorted by their start, or by what they won', () => {
  const sessions = [
    aSession({ id: 'cheap', start: '2024-06-10T12:00:00Z', expenses: [anExpense(100)] }),
    aSession({ id: 'dear', start: '2024-06-10T14:30:00+03:00', expenses: [anExpense(500)] }),
  ];
  const sorted = (order: SortOrder) =>
    sortSessions([...sessions], order, { packages: [] }).map(({ id }) => id);
  expect([sorted('Date asc'), sorted('Profit asc')]).toEqual([
    ['dear', 'cheap'],
    ['dear', 'cheap'],
  ]);
  expect(sorted('Profit desc')).toEqual(['cheap', 'dear']);
});
