/*
 * Runs whole records through the validators and pins down which faults are repaired, which cost a
 * single entry and which refuse the record. The session cases start from one complete session and
 * change a few fields, so a failure points at those fields. Refusals are observed in two ways:
 * through the callback that receives the breach, and through the variant that throws it. Players
 * and hands have no callback here; a refused one is simply undefined.
 */
import { anExpense, aSession } from '../session/aSession.ts';
import { validateHand, validatePlayer, validateSession, validateSessionOrThrow } from './index.ts';

const current = { ...aSession({ tableSize: 9 }), events: [], bankrollId: 'main' };
/**
 * An undefined version marks the oldest form, in which the table is a text such as "6-max" and not
 * a number of seats.
 */
const oldest = { ...current, version: undefined, table: '6-max', limit: 'No Limit', location: 'Aria' };
const v2 = { ...current, version: 2, limit: 'No Limit' };

test('what is missing or odd is filled in, and unknown fields stay', () => {
  // Takes the three lists out, so that the test sees them come back as empty ones.
  const { expenses, hands, players, ...bare } = current;
  // Four kinds of oddness: a missing id, an unknown type, a number written as text and a null. The
  // text "50" is not converted; the field falls back to 100, and the null rank becomes 1.
  const odd = { ...bare, id: undefined, type: 'Home', nrOfTournamentPlayers: '50', tournamentRank: null };
  const record = validateSession(odd, fail);
  expect(record).toEqual({
    ...bare,
    id: expect.stringMatching(/^[0-9a-f-]{36}$/),
    type: 'Cashgame',
    nrOfTournamentPlayers: 100,
    tournamentRank: 1,
    setting: 'Live',
    note: '',
    keywords: '',
    expenses: [],
    hands: [],
    players: [],
    bounties: [],
    photos: [],
  });
  expect(validateSession(oldest, fail)).toMatchObject({ setting: 'Live', breaks: [] });
});

// The amount decides: 50 in the unknown category "party" survives as a rebuy dated at the
// session's start, while "much" and null are dropped. A bounty with only a time goes too, as it
// holds no money.
test('one bad entry costs neither the others nor, if it has an amount, its money', () => {
  const good = anExpense(100, { category: 'massage' });
  const record = validateSession(
    {
      ...current,
      expenses: [good, { amount: 50, category: 'party' }, { ...good, amount: 'much' }, null],
      bounties: [{ amount: 25 }, { timestamp: current.start }],
    },
    fail,
  );
  expect(record).toMatchObject({
    expenses: [
      { ...good, fromStack: false },
      { id: expect.any(String), amount: 50, category: 'rebuy', timestamp: current.start },
    ],
    bounties: [{ amount: 25, timestamp: current.start }],
  });
});

// The last column is the exact breach. It must reach the callback unchanged, and the throwing
// variant puts "Invalid session: " before it.
test.each([
  ['without a start', { ...current, start: undefined }, '"start" is required'],
  [
    'with a start that is no date',
    { ...current, start: 'yesterday' },
    '"start" is not a date in ISO-8601 form',
  ],
  ['with an empty place', { ...current, location: '' }, '"location" must not be empty'],
  ['with text for money', { ...v2, cashout: '100' }, '"cashout" is of the wrong kind'],
  ['of the oldest kind without a place', { ...oldest, location: undefined }, '"location" is required'],
  ['that is none', 'session', '"record" is of the wrong kind'],
])('a session %s is refused', (_, session, breach) => {
  const onBreach = jest.fn();
  expect(validateSession(session, onBreach)).toBeUndefined();
  expect(onBreach).toHaveBeenCalledWith(breach);
  expect(() => validateSessionOrThrow(session)).toThrow(`Invalid session: ${breach}`);
});

// Null for the cashout and an empty tournament name are legal values, unlike an empty location.
// Undefined is let through as well, and both sides of the comparison are then undefined.
test.each([
  ['the second version', v2],
  ['no money back', { ...current, cashout: null }],
  ['a tournament whose name was cleared', { ...current, mttName: '' }],
  ['nothing at all', undefined],
])('%s is accepted', (_, session) => {
  expect(validateSessionOrThrow(session)?.start).toBe(session?.start);
});

// Unlike a session, a player loses unknown fields such as deletedAt. A note of the wrong type
// becomes empty, and a tag that is no text is left out.
test('a player keeps only what a player has, and needs a name and a picture', () => {
  const player = { id: 'ann', name: 'Ann', avatar: '4', note: 5, tags: ['tight', 7], hands: [] };
  expect(validatePlayer({ ...player, deletedAt: 1 })).toEqual({ ...player, note: '', tags: ['tight'] });
  expect(validatePlayer({ ...player, name: '' })).toBeUndefined();
  expect(validatePlayer({ ...player, avatar: undefined })).toBeUndefined();
});

test('old hands are checked by their version, present ones pass as they are', () => {
  const hand = {
    version: 2,
    id: 'hand',
    timestamp: '2018-03-25T01:30:00.000Z',
    game: "Hold'em",
    limit: 'No Limit',
    location: 'Aria',
    currency: 'USD',
    heroHandName: 'Pair',
    sb: 1,
    bb: 2,
    heroSeat: 0,
    holeCards: 2,
    heroProfit: -5,
    hand: {},
    playerIds: ['ann', 5, null],
    table: 6,
  };
  // The place in playerIds is the seat, so the bad id 5 turns into null; removing it would move
  // the later players to other seats.
  expect(validateHand({ ...hand, deletedAt: 1 })).toEqual({
    ...hand,
    playerIds: ['ann', null, null], // by seat
    heroCards: [],
    note: '',
  });
  expect(validateHand({ ...hand, table: '6' })).toBeUndefined();
  expect(validateHand({ ...hand, hand: undefined })).toBeUndefined();
  // The type of the table depends on the version: version 1 wants the text "6", version 2 the
  // number 6, and each refuses the other's.
  expect(validateHand({ ...hand, version: 1, table: '6' })).toBeDefined();
  expect(validateHand({ ...hand, version: 1 })).toBeUndefined();
  // A record of version 3 comes back as the very same object, even with all its other fields
  // absent.
  const present = { version: 3 };
  expect(validateHand(present)).toBe(present);
});

/**
 * Passed where no breach is expected, so that a refusal ends the test with its reason instead of a
 * puzzling undefined.
 */
function fail(breach: string): never {
  throw new Error(breach);
}
