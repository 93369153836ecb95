import { getPositionsForNbOfSeatsAndButton } from '../hand/index.ts';
import type { Player } from '../player/types.ts';
import { anExpense, aSession } from '../session/aSession.ts';
import { sources } from '../sources.ts';
import { toISO } from '../time/index.ts';
import {
  convertTableSize,
  type HandV2,
  type LegacyHandAction,
  migrateCashoutForSession,
  migrateHandToV3,
  migrateSessionToV3,
  migrateV1ToV2,
  type SessionV1,
  type SessionV2,
} from './index.ts';

const NOW = Date.UTC(2024, 5, 2);
beforeEach(() => {
  sources.now = () => NOW;
});

const start = '2018-03-25T00:30:00Z';
const end = '2018-03-25T06:30:00Z';
const oldest: SessionV1 = {
  id: 'old',
  type: 'Cashgame',
  start,
  end,
  game: "Hold'em",
  limit: 'No Limit',
  stake: '1/2',
  currency: 'EUR',
  table: '6-max',
  cashout: null,
  expenses: [anExpense(100)],
  hands: ['hand'],
  players: [],
};

test.each([
  ['Heads-up', 2],
  ['6-max', 6],
  ['Full ring', 9],
  ['full ring', 9],
  ['10-max', 10],
  ['8', 8],
  ['', 9],
  [7, 7],
  [undefined, 9],
  [null, 9],
])('the table %p has %i seats', (table, seats) => {
  expect(convertTableSize(table)).toBe(seats);
});

test('the breaks of the oldest sessions become minutes, then an event', () => {
  const breaks = [
    { id: 'a', start: '2018-03-25T01:00:00Z', end: '2018-03-25T01:10:29Z' },
    { id: 'b', start: '2018-03-25T02:00:00Z', end: '2018-03-25T02:20:01Z' },
  ];
  expect(migrateV1ToV2({ ...oldest, breaks })).toMatchObject({
    breakMinutes: 31,
    environment: 'Live',
    tableSize: 6,
  });
  const { events, ...session } = migrateSessionToV3({ ...oldest, breaks });
  expect(events).toEqual([
    expect.objectContaining({ type: 'BREAK', minutes: 31, timestamp: toISO('2018-03-25T00:31:00Z') }),
  ]);
  expect(session).toMatchObject({ version: 3, game: "No Limit Hold'em", hands: ['hand'] });
  expect(session).not.toHaveProperty('limit');
});

test('a session without breaks, or without lists at all, converts too', () => {
  const { expenses, hands, players, ...bare } = oldest;
  expect(migrateSessionToV3(bare as SessionV1)).toMatchObject({ expenses: [], hands: [], players: [] });
});

test('bounties that were bare amounts keep their money', () => {
  const session = migrateSessionToV3({ ...migrateV1ToV2(oldest), bounties: [50] } as unknown as SessionV2);
  expect(session.bounties).toEqual([{ id: expect.any(String), amount: 50, timestamp: end }]);
});

test('a deleted session stays deleted', () => {
  const deleted: SessionV2 = {
    ...migrateV1ToV2(oldest),
    deletedAt: 5,
    lastSyncedAt: 6,
    lastUpdatedAt: 5,
  } as SessionV2;
  const session = migrateSessionToV3(deleted);
  expect(session).toMatchObject({ deletedAt: 5, lastSyncedAt: 6 });
  expect(session.lastUpdatedAt).toBeUndefined(); // stamped later, so that it is sent
});

describe("a tournament's old cash-out", () => {
  const tournament = aSession({ type: 'Tournament', end, cashout: 300 });

  test('becomes the prize of its bust', () => {
    const session = migrateSessionToV3(tournament);
    expect(session.events).toEqual([
      expect.objectContaining({ type: 'BUSTED', amountCashed: 300, timestamp: end }),
    ]);
    expect(session).not.toHaveProperty('cashout');
    expect(migrateSessionToV3(session)).toBe(session);
  });

  test.each([
    ['still runs', { ...tournament, end: undefined }],
    ['has events and won nothing', { ...tournament, events: [], cashout: 0 }],
  ])('stays while it %s', (_, session) => {
    expect(migrateSessionToV3(session)).toBe(session);
  });
});

test("a cash game's old cash-out becomes an event once; nothing else is stamped", () => {
  const session = migrateCashoutForSession(aSession({ end, cashout: 500, lastUpdatedAt: 1 }));
  expect(session).toMatchObject({
    events: [{ type: 'CASHOUT', amount: 500, timestamp: end }],
    _migratedCashout: true,
    lastUpdatedAt: NOW,
  });
  expect(session).not.toHaveProperty('cashout');
  expect(migrateCashoutForSession(session)).toBe(session);
  expect(migrateCashoutForSession(aSession({ lastUpdatedAt: 1 }))).toMatchObject({
    _migratedCashout: true,
    lastUpdatedAt: 1,
  });
});

describe('an old hand', () => {
  const action = (text: string): LegacyHandAction => {
    const [type = '', total, allin] = text.split(' ');
    return { type, ...(total && { total: Number(total) }), ...(allin && { allin: true }) };
  };
  const hand: HandV2 = {
    version: 2,
    id: 'hand',
    timestamp: '2018-03-25T01:30:00Z',
    game: "Hold'em",
    limit: 'No Limit',
    note: '',
    sb: 0.5,
    bb: 1,
    table: 6,
    heroSeat: 1,
    playerIds: ['ann', null],
    hand: {
      meta: { players: [{ startStack: 80, cards: ['Ah', 'Kh'] }, { startStack: 100 }, {}] },
      actions: [
        ...['POST_SB 1', 'POST_BB 2', 'FOLD', 'FOLD', 'FOLD', 'CALL 2', 'CALL 2', 'CHECK'].map(action),
        { type: 'DEAL', cards: ['2c', '3c', '4c'] },
        ...['CHECK', 'BET 4', 'SIT_OUT', 'FOLD', 'FOLD', 'RAISE 98 allin'].map(action),
      ],
    },
    deletedAt: 7,
  };
  const BTN = getPositionsForNbOfSeatsAndButton(6, 5)[5]!;

  test('gets positions: its actions went around the table, anew on every street', () => {
    const { history, ...converted } = migrateHandToV3(hand, [{ id: 'ann', name: 'Ann' } as Player])!;
    expect(converted).toMatchObject({
      version: 3,
      stake: '0.5/1',
      game: "No Limit Hold'em",
      timestamp: Date.UTC(2018, 2, 25, 1, 30),
      deletedAt: 7,
      lastUpdatedAt: NOW,
      extendedData: { _v: '3' },
    });
    expect(history).toMatchObject({ heroPosition: 'BB', effectiveStackSize: 80, board: '2c3c4c' });
    expect(history.seatInfo.SB).toEqual({
      cards: 'AhKh',
      startingStack: 80,
      linkedPlayerId: 'ann',
      playerName: 'Ann',
    });
    const played = history.actions.map((a) => Object.values(a).join(' '));
    expect(played.filter((text) => !text.startsWith('FOLD'))).toEqual([
      'BET 1 SB',
      'RAISE 2 BB',
      `CALL 2 ${BTN}`,
      'CALL 2 SB',
      'CHECK BB',
      'FLOP',
      'CHECK SB',
      'BET 4 BB',
      `ALLIN 98 ${BTN}`,
    ]);
  });

  test('of two players has no place among the new ones', () => {
    expect(migrateHandToV3({ ...hand, table: 2 })).toBeUndefined();
  });
});
