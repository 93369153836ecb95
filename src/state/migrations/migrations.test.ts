import type { Hand } from '@/domain/hand/types';
import { anExpense, aSession } from '@/domain/session/aSession';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import type { StakingPackage } from '@/domain/staking/types';
import type { SessionFilter } from '@/domain/statistics/types';
import { saveCreateCashgameForm } from '../forms';
import { topLevelReducer } from '../rootReducer';
import { addSession, setSessionFilters } from '../sessions';
import type { RootState } from '../types';
import { areSessionsConverted, migrate } from './index';

const NOW = Date.UTC(2024, 5, 2);
const realNow = sources.now;
beforeEach(() => {
  sources.now = () => NOW;
});
afterEach(() => {
  sources.now = realNow;
});

const fresh = topLevelReducer(undefined, { type: 'START' });
/** A tree as it is stored: plain data, whatever its shape. */
const stored = (slices: object): RootState => JSON.parse(JSON.stringify({ ...fresh, ...slices }));
const withSessions = (...sessions: Partial<Session>[]) => ({
  sessions: {
    ...fresh.sessions,
    sessions: sessions.map((fields, at) => aSession({ id: `${at}`, ...fields })),
  },
});
const [bankroll] = fresh.bankrolls.bankrolls;

test('a current tree comes back as the very same object, but for filters that were set', () => {
  const current = migrate(
    stored(withSessions({ type: 'Tournament', cashout: 5, end: '2024-06-01T23:00:00Z' }, {})),
  );
  expect(migrate(current)).toBe(current);
  const filtered = {
    ...current,
    sessions: { ...current.sessions, handFilters: [{ type: 'text', query: 'AA' }] },
  };
  expect(migrate(filtered as RootState)).toEqual(current);
  expect(migrate(undefined)).toBeUndefined();
});

test('of the statistics’ filters, only an end that a timeframe left is dropped', () => {
  const first = { type: 'afterDate', date: Date.parse('2024-03-20T00:00') } as const;
  const chosen = { type: 'beforeDate', date: Date.parse('2024-06-08T23:59:59.999') } as const;
  const left = { type: 'beforeDate', date: Date.parse('2024-06-08T18:20:07.311') } as const;
  const timeframe = { type: 'timeframe', timeframe: '3M' } as const;
  const restart = (appliedFilters: SessionFilter[]) =>
    migrate(stored({ ...fresh, statistics: { appliedFilters } })).statistics.appliedFilters;
  expect(restart([first, left])).toEqual([first]);
  for (const filters of [
    [first, chosen],
    [first, left, timeframe],
  ]) {
    expect(restart(filters)).toEqual(filters);
  }
});

test('a sync leaves the filters alone, and a restart the forms that were filled in', () => {
  const filters = [{ type: 'text', query: 'Aria' }] as never;
  const form = { ...fresh.forms.createCashgame, location: 'Rio', buyin: 300 };
  const playing = [
    setSessionFilters(filters),
    saveCreateCashgameForm(form),
    addSession(aSession()),
    { type: 'RUN_MIGRATIONS' },
  ].reduce(topLevelReducer, fresh);
  expect(playing.sessions.appliedFilters).toBe(filters);
  expect(
    migrate(stored({ ...playing, forms: { ...playing.forms, sessionDefaultsMigrated: false } })),
  ).toMatchObject({
    sessions: { appliedFilters: [] },
    forms: { createCashgame: form },
  });
});

test('a tree of the oldest shape comes up to date in one run', () => {
  const old = {
    type: 'Cashgame',
    start: '2018-03-25T00:30:00Z',
    end: '2018-03-25T06:30:00Z',
    limit: 'Pot Limit',
    game: 'Omaha',
    stake: 10,
    table: 'Heads-up',
    currency: 'EUR',
    cashout: 250,
    expenses: [anExpense(100)],
    hands: [],
    players: [],
  };
  const tree = migrate({
    sessions: [{ ...old, id: 'a', breaks: [] }, null, { ...old, id: 'b' }],
    settings: {
      bankrollCurrency: 'EUR',
      initialBankroll: 500,
      transactions: [
        { id: '1', name: 'Start', category: 'deposit', amount: 100, timestamp: old.start },
        { id: '2', name: 'Rent', category: 'withdraw', amount: 50, timestamp: old.end },
        { id: '3', name: 'Lost', category: 'other', amount: 50, timestamp: old.end },
      ],
      weeksStartOnMonday: true,
    },
    limits: ['Pot Limit'],
  } as unknown as RootState);

  const [main] = tree.bankrolls.bankrolls;
  expect(main).toMatchObject({
    name: 'Main Bankroll',
    currency: 'EUR',
    initialAmount: 500,
    isDefaultBankroll: true,
    transactions: [
      { type: 'DEPOSIT', amount: 100, description: 'Start', date: old.start },
      { type: 'WITHDRAWAL', amount: 50 },
    ],
  });
  expect(main!.transactions).toHaveLength(2);
  expect(tree.sessions.sessions).toHaveLength(2);
  for (const session of tree.sessions.sessions) {
    expect(session).toMatchObject({
      version: 3,
      game: 'Pot Limit Omaha',
      stake: '10',
      tableSize: 2,
      bankrollId: main!.id,
      exchangeRateOverride: '1.000',
      events: [{ type: 'CASHOUT', amount: 250, timestamp: old.end }],
      lastUpdatedAt: NOW,
    });
  }
  expect(tree).toMatchObject({
    games: ['Pot Limit Omaha'],
    settings: {
      table: 9,
      weekStreaks: ['2516'], // Sunday 25 March 2018, also in New York, where it still was Saturday
      streakSavers: [{ id: 'default-saver-1' }, { id: 'default-saver-2' }, { id: 'default-saver-3' }],
    },
    forms: {
      createCashgame: { currency: 'EUR', game: 'Pot Limit Omaha', tableSize: 9 },
      createHand: { stake: '5/10' },
      sessionDefaultsMigrated: true,
    },
  });
  expect(tree).not.toHaveProperty('limits');
  expect(areSessionsConverted(tree)).toBe(true);
  expect(migrate(tree)).toBe(tree);
});

test.each([
  ['a bare list', [{ id: 'old' }], false],
  ['an older version among them', { sessions: [{ version: 3 }, { version: 2 }] }, false],
  ['all current', { sessions: [{ version: 3 }] }, true],
  ['none stored', undefined, true],
])('whether the sessions are converted: %s', (_, sessions, converted) => {
  expect(areSessionsConverted({ sessions } as unknown as RootState)).toBe(converted);
});

test.each([
  // session, bankroll, start, rate
  ['EUR', 'USD', '2023-06-01T12:00:00Z', '1.177'],
  ['USD', 'EUR', '2023-06-01T12:00:00Z', '0.850'],
  ['KRW', 'EUR', '2024-06-01T12:00:00Z', '0.0006949'],
  ['VND', 'EUR', '2024-06-01T12:00:00Z', '0.00003268'],
])('a session in %s gets its rate into %s: at %s %s', (currency, bankrollCurrency, start, rate) => {
  const tree = stored({
    ...withSessions({ currency, start }, { currency, start, exchangeRateOverride: '0.000' }),
    bankrolls: { bankrolls: [{ ...bankroll, currency: bankrollCurrency }] },
  });
  const [session, chosen] = migrate(tree).sessions.sessions;
  expect(session).toMatchObject({
    exchangeRateOverride: rate,
    exchangeRateOverrideCurrency: bankrollCurrency,
    lastUpdatedAt: NOW,
  });
  expect(chosen!.exchangeRateOverride).toBe('0.000');
});

test('a session of a lost bankroll moves to the default one', () => {
  const others = [
    { ...bankroll, id: 'first', isDefaultBankroll: false },
    { ...bankroll, id: 'second', isDefaultBankroll: false },
  ];
  const tree = migrate(
    stored({
      ...withSessions({ bankrollId: 'second' }, { bankrollId: 'lost' }, {}),
      bankrolls: { bankrolls: others },
    }),
  );
  expect(tree.sessions.sessions.map(({ bankrollId }) => bankrollId)).toEqual(['second', 'first', 'first']);
  expect(tree.bankrolls.bankrolls.map(({ isDefaultBankroll }) => isDefaultBankroll)).toEqual([true, false]);
});

test('a hand or package that cannot be converted stays, the others are converted', () => {
  const history = { nbOfSeats: 3, buttonSeatIndex: 2, heroPosition: 'BTN', seatInfo: {}, actions: [] };
  const headsUp = { version: 2, id: 'heads-up', table: 2, lastUpdatedAt: 1 } as unknown as Hand;
  const broken = { version: 3, id: 'broken', lastUpdatedAt: 1 } as Hand;
  const tree = migrate(
    stored({
      hands: [headsUp, broken, { version: 3, id: 'plain', history, lastUpdatedAt: 1 }],
      packages: {
        packages: [
          { id: 'broken', lastUpdatedAt: 1 },
          { id: 'old', tournaments: [{ id: 'main', markup: 1.1 }], stakers: [] },
        ] as unknown as StakingPackage[],
      },
    }),
  );
  expect(tree.hands.slice(0, 2)).toEqual([headsUp, broken]);
  expect(tree.hands[2]!.extendedData?._v).toBe('3');
  expect(tree.packages.packages).toEqual([
    { id: 'broken', lastUpdatedAt: 1 },
    {
      id: 'old',
      version: 2,
      maxPercentageSold: 1,
      tournaments: [{ id: 'main', markup: 1.1, maxPercentageSold: 1 }],
      stakers: [],
      lastUpdatedAt: NOW,
    },
  ]);
});
