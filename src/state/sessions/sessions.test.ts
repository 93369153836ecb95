import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { toISO } from '@/domain/time';
import { createStore } from '../createStore';
import { topLevelReducer } from '../rootReducer';
import type { RootState } from '../types';
import * as s from '.';

const NOW = Date.parse('2024-03-04T18:00:00Z');
const minutesAgo = (minutes: number) => toISO(NOW - minutes * 60_000);

beforeEach(() => {
  sources.now = () => NOW;
});

const aSession = (fields: Partial<Session> = {}): Session => ({
  id: 'a',
  version: 3,
  type: 'Cashgame',
  game: "No Limit Hold'em",
  stake: '1/2',
  currency: 'EUR',
  start: minutesAgo(240),
  expenses: [],
  hands: [],
  players: [],
  ...fields,
});

function treeOf(...sessions: Session[]): RootState {
  const tree = topLevelReducer(undefined, { type: '' });
  return { ...tree, sessions: { ...tree.sessions, sessions } };
}

type AnyAction = { type: string; [field: string]: unknown };
/** What a change notes for other devices is `joining.test.ts`'s business. */
function withoutNotes<Item extends object>(item: Item): Item {
  const isNote = (name: string) => ['changed', 'removed', 'moved'].includes(name);
  const fields = Object.entries(item).map(([name, value]) => [
    name,
    Array.isArray(value) ? value.map((one) => (typeof one === 'object' ? withoutNotes(one) : one)) : value,
  ]);
  return JSON.stringify(item).match(/"(changed|removed|moved)":/)
    ? (Object.fromEntries(fields.filter(([name]) => !isNote(name))) as Item)
    : item;
}
const reduce = (sessions: Session[], ...actions: AnyAction[]) =>
  actions.reduce(topLevelReducer, treeOf(...sessions)).sessions.sessions.map(withoutNotes);

const breakEvent = { id: 'break', type: 'BREAK', minutes: 5, timestamp: minutesAgo(60) } as const;
const aBreakAgo = (from: number, to: number) =>
  ({ id: `break${from}`, type: 'BREAK', minutes: from - to, timestamp: minutesAgo(from) }) as const;
const cashout = { id: 'cashout', type: 'CASHOUT', amount: 5, timestamp: minutesAgo(60) } as const;
const bounty = { amount: 50, timestamp: minutesAgo(30) };

test.each<[string, Partial<Session>, AnyAction, Partial<Session>]>([
  [
    'a break without length is none',
    {},
    s.addSessionEvent('a', { ...breakEvent, minutes: 0 }),
    { events: undefined },
  ],
  [
    'a short pause leaves no break',
    { pausedSince: minutesAgo(0.5) },
    s.resumeSession('a'),
    { pausedSince: undefined, events: undefined },
  ],
  [
    'a pause becomes a break of whole minutes',
    { pausedSince: minutesAgo(12.6) },
    s.resumeSession('a'),
    {
      pausedSince: undefined,
      events: [expect.objectContaining({ type: 'BREAK', minutes: 12, timestamp: minutesAgo(12.6) })],
    },
  ],
  [
    'a bust ends the tournament where it stands',
    {},
    s.bust('a', { finishedPlace: 3, amountCashed: 90 }),
    {
      end: toISO(NOW),
      tournamentRank: 3,
      events: [
        expect.objectContaining({
          type: 'BUSTED',
          timestamp: new Date(NOW),
          amountCashed: 90,
          finishedPlace: 3,
        }),
      ],
    },
  ],
  [
    'the end of a paused session makes the pause a break',
    { pausedSince: minutesAgo(50) },
    s.setEnd('a', minutesAgo(20)),
    {
      pausedSince: undefined,
      end: minutesAgo(20),
      events: [expect.objectContaining({ type: 'BREAK', minutes: 30, timestamp: minutesAgo(50) })],
    },
  ],
  [
    'an end before the pause leaves no break',
    { pausedSince: minutesAgo(20) },
    s.setEnd('a', minutesAgo(50)),
    { pausedSince: undefined, end: minutesAgo(50), events: undefined },
  ],
  [
    'a break is over when the session is, and one after it never was',
    { events: [cashout, aBreakAgo(60, 40), aBreakAgo(30, 10)] },
    s.setEnd('a', minutesAgo(45)),
    { end: minutesAgo(45), events: [cashout, { ...aBreakAgo(60, 40), minutes: 15 }] },
  ],
  [
    'an earlier end cuts the breaks that lay within, not those of older records after it',
    { end: minutesAgo(20), events: [aBreakAgo(60, 40), aBreakAgo(30, 25), aBreakAgo(10, 5)] },
    s.setEnd('a', minutesAgo(50)),
    { end: minutesAgo(50), events: [{ ...aBreakAgo(60, 40), minutes: 10 }, aBreakAgo(10, 5)] },
  ],
  [
    'a later start cuts them too, and keeps what they tell',
    { events: [{ ...aBreakAgo(90, 80), text: 'Dinner' }, aBreakAgo(60, 40)] },
    s.editSession('a', { start: minutesAgo(50) }),
    {
      start: minutesAgo(50),
      events: [
        { id: 'break90', type: 'POST', text: 'Dinner', timestamp: minutesAgo(90) },
        { ...aBreakAgo(60, 40), timestamp: minutesAgo(50), minutes: 10 },
      ],
    },
  ],
  [
    'breaks go with their session to another day',
    { end: minutesAgo(20), events: [aBreakAgo(60, 40)] },
    s.editSession('a', { start: minutesAgo(240 + 1440), end: minutesAgo(20 + 1440) }),
    {
      start: minutesAgo(240 + 1440),
      end: minutesAgo(20 + 1440),
      events: [{ ...aBreakAgo(60, 40), timestamp: minutesAgo(60 + 1440) }],
    },
  ],
  [
    'a pause before the planned start is a break from there on',
    { start: minutesAgo(30), pausedSince: minutesAgo(50) },
    s.resumeSession('a'),
    {
      pausedSince: undefined,
      events: [expect.objectContaining({ type: 'BREAK', minutes: 30, timestamp: minutesAgo(30) })],
    },
  ],
  [
    'a bust ends a pause too',
    { pausedSince: minutesAgo(50) },
    s.bust('a', { timestamp: minutesAgo(20) }),
    {
      pausedSince: undefined,
      end: minutesAgo(20),
      events: [
        expect.objectContaining({ type: 'BREAK', minutes: 30 }),
        expect.objectContaining({ type: 'BUSTED' }),
      ],
    },
  ],
  [
    'an absent end lets the session run again',
    { end: minutesAgo(1) },
    s.editSession('a', { end: undefined, note: 'x' }),
    { end: undefined, note: 'x' },
  ],
  [
    'an event of another kind is left alone',
    { events: [cashout] },
    s.updateBreakEvent({ id: 'a', breakEventId: 'cashout', data: { minutes: 9 } }),
    { events: [cashout] },
  ],
  [
    'an update without a text clears it',
    { events: [{ ...breakEvent, text: 'tired' }] },
    s.updateBreakEvent({ id: 'a', breakEventId: 'break', data: { minutes: 9 } }),
    { events: [{ ...breakEvent, minutes: 9 }] },
  ],
  [
    'equal bounties go together',
    { bounties: [bounty, bounty, { ...bounty, amount: 25 }] },
    s.removeBounty('a', 50, bounty.timestamp),
    { bounties: [{ ...bounty, amount: 25 }] },
  ],
  [
    'a bounty without an id can be changed',
    { bounties: [{ ...bounty, id: 'x' }, bounty] },
    s.updateBountyEvent({ id: 'a', data: { amount: 60, text: ' hi ' } }),
    {
      bounties: [
        { ...bounty, id: 'x' },
        { ...bounty, amount: 60, text: 'hi' },
      ],
    },
  ],
  [
    'a player who is picked again stays listed once',
    { players: ['p', 'q'] },
    s.addPlayer('a', 'p'),
    { players: ['p', 'q'] },
  ],
  [
    'one removal takes a player off who was added twice',
    { players: ['p', 'q', 'p'] },
    s.removePlayer('a', 'p'),
    { players: ['q'] },
  ],
  [
    'selling nothing is no staking',
    { PBT: { stakeMode: 'bought', stakeIn: 5 } },
    s.setStaking('a', 0, undefined, true, 1.1),
    { PBT: { stakeMode: 'no-staking', stakeIn: 0, markup: 1.1, includeExpensesInStaking: true } },
  ],
  [
    'a link lets the stakers watch',
    { followerWhitelist: ['u'] },
    s.linkPackage('a', 'pkg', 't', ['v', 'u', 'v']),
    { packageId: 'pkg', packageTournamentId: 't', public: true, followerWhitelist: ['u', 'v'] },
  ],
  [
    'an uploaded picture is found among photos and scans',
    { documentScanUrls: [{ id: 'f', filePath: 'x' }] },
    s.setPhotoUri('a', 'f', 'https://x'),
    { photos: [], documentScanUrls: [{ id: 'f', filePath: 'x', url: 'https://x' }] },
  ],
])('%s', (_, fields, action, expected) => {
  const other = aSession({ id: 'other' });
  const [changed, ...others] = reduce([aSession(fields), other], action);
  expect(changed).toEqual({ ...aSession(fields), ...expected, lastUpdatedAt: NOW });
  expect(others[0]).toBe(other);
});

test('what is told with an entry, a bounty or a bust stays with it', () => {
  const told = { text: 'Lost a flip', imgUris: ['https://files.test/a.jpeg'], imgAspectRatios: [1.5] };
  const entry = { ...told, rebuyStack: 9, bigBlind: 8 };
  const won = { ...told, chipStack: 9, bigBlind: 8 };
  const out = { ...told, amountCashed: 7, finishedPlace: 6, dayName: '2' };
  const [session] = reduce(
    [aSession({ type: 'Tournament' })],
    s.addExpense('a', 'rebuy', 5, false, '2', minutesAgo(50), entry),
    s.addBounty('a', 5, minutesAgo(40), won),
    s.bust('a', out),
  );
  const { expenses, bounties, events } = session!;
  expect([expenses, bounties, events]).toMatchObject([[entry], [won], [out]]);
});

test.each([
  ["into the session's own currency are 1", '0.850', 'EUR', 1],
  ['into others are rebased', '0.500', 'USD', 1.5],
])('rates %s, and the player has changed nothing', (_, rate, currency, rebased) => {
  const fields = { bankrollId: 'b', lastUpdatedAt: 5, lastSyncedAt: 7 };
  const [session] = reduce([aSession({ ...fields, exchangeRateOverride: rate })], {
    type: 'UPDATE_SESSION_EXCHANGE_RATES',
    bankrollId: 'b',
    newBankrollCurrency: currency,
    exchangeRateFromPreviousCurrency: 3,
  });
  const rates = { exchangeRateOverride: rebased, exchangeRateOverrideCurrency: currency };
  expect(session).toEqual({ ...aSession(fields), ...rates, lastSyncedAt: 4 });
});

test('an action for a session that is not there changes nothing', () => {
  const tree = treeOf(aSession());
  expect(topLevelReducer(tree, s.setSessionNote('b', 'x'))).toBe(tree);
  expect(topLevelReducer(tree, { type: 'UNKNOWN' })).toBe(tree);
});

test.each([
  [45.5, 0, 45],
  [0, 0, undefined],
  [-5, 0, undefined],
])('a re-entry %d minutes after the end', (sinceEnd, ago, minutes) => {
  const { store } = createStore(() => ({ readAll: async () => [], write: async () => {} }), {
    read: async () => undefined,
  });
  const session = aSession({ end: minutesAgo(sinceEnd) });
  store.dispatch(s.addSession(session));
  store.dispatch(s.reEnter(session, { amount: 100, timestamp: minutesAgo(ago), text: ' again ' }));
  const [after] = store.getState().sessions.sessions;
  expect(after?.end).toBeUndefined();
  expect(after?.expenses).toMatchObject([
    { category: 'rebuy', amount: 100, text: 'again', timestamp: minutesAgo(ago) },
  ]);
  const pause = { type: 'BREAK', minutes, timestamp: minutesAgo(minutes ?? 0) };
  expect(after?.events ?? []).toMatchObject(minutes ? [pause] : []);
});

test('an import replaces what it holds and stands first', () => {
  const sessions = reduce(
    [aSession(), aSession({ id: 'b' })],
    s.addSessions([aSession({ id: 'b', note: 'new' })]),
  );
  expect(sessions).toMatchObject([{ id: 'b', note: 'new', lastUpdatedAt: NOW }, { id: 'a' }]);
});

test('a package without its tournament lets go of its sessions', () => {
  const linked = { packageId: 'pkg', packageTournamentId: 'kept' };
  const sessions = reduce(
    [aSession(linked), aSession({ ...linked, packageTournamentId: 'gone' }), aSession()],
    { type: 'SAVE_PACKAGE', pkg: { id: 'pkg', tournaments: [{ id: 'kept' }] } },
  );
  expect(sessions).toEqual([aSession({ ...linked, packageUpdatedAt: NOW }), aSession(), aSession()]);
});

test.each<AnyAction>([
  s.renameGame("No Limit Hold'em", 'PLO'),
  s.renameLocation('Aria', 'Rio'),
  {
    type: 'UPDATE_SESSION_EXCHANGE_RATES',
    bankrollId: 'b',
    newBankrollCurrency: 'USD',
    exchangeRateFromPreviousCurrency: 2,
  },
])('$type gives a deleted session no new stamp', (action) => {
  const shown = aSession({ location: 'Aria', bankrollId: 'b', exchangeRateOverride: 1 });
  const deleted = { ...shown, id: 'deleted', deletedAt: 1, lastUpdatedAt: 1 };
  const [changed, kept] = reduce([shown, deleted], action);
  expect(kept).toBe(deleted);
  expect(changed).not.toBe(shown);
});

test('resetting deletes all, signing out keeps what never reached the server', () => {
  const deleted = aSession({ id: 'b', deletedAt: 1, lastUpdatedAt: 1 });
  const synced = aSession({ id: 'c', lastSyncedAt: 1 });
  expect(reduce([aSession(), deleted], { type: 'RESET' })).toMatchObject([
    { deletedAt: NOW, lastUpdatedAt: NOW },
    { deletedAt: NOW, lastUpdatedAt: 1 },
  ]);
  expect(reduce([aSession(), deleted, synced], { type: 'LOGOUT' })).toEqual([aSession(), deleted]);
});

describe('selectors', () => {
  const tree = treeOf(
    aSession({ id: 'later', start: toISO(NOW + 86_400_000), stake: '5/10' }),
    aSession({ id: 'running', stake: '1/2', keywords: 'live, deep' }),
    aSession({ id: 'deleted', deletedAt: 1, stake: '9/9' }),
    ...'ABACDEF'.split('').map((location, at) =>
      aSession({
        id: `${at}`,
        location,
        start: minutesAgo(1000 * at + 500),
        end: minutesAgo(1000 * at),
        stake: '2/5',
        keywords: 'Live',
      }),
    ),
    aSession({ id: 'mtt', type: 'Tournament', stake: '3/6', location: '', end: minutesAgo(9000) }),
    aSession({ id: 'three', stake: '1/2/5' }),
  );

  test('list what can be seen, each value once', () => {
    expect(s.getSessionById(tree, 'deleted')).toBeUndefined();
    expect(s.getSessionsRaw(tree)).toHaveLength(12);
    expect(s.getLiveSessions(tree).map(({ id }) => id)[0]).toBe('later');
    expect(s.getCurrentLiveSession(tree)?.id).toBe('running');
    expect(s.getStakesFromSessions(tree)).toEqual(['1/2', '2/5', '1/2/5', '5/10']);
    expect(s.getDerivedTags(tree)).toEqual(['LIVE', 'DEEP']);
    expect(s.getLocationsFromSessions(tree)).toEqual([undefined, 'A', 'B', 'C', 'D', 'E', 'F', '']);
    expect(s.getDerivedLocationOptions(tree)).toEqual(['A', 'B', 'C', 'D', 'E', 'F', '']);
    expect(s.getRecentLocationsFromSessions(tree)).toEqual(['', 'A', 'B', 'C', 'D']);
  });

  test('pass over sessions that could not be shown', () => {
    const odd = [{ game: 5 }, { expenses: 'many' }, { events: [null] }, { players: {} }];
    const stored = odd.map((fields, at) => aSession({ id: `${at}`, ...fields } as Partial<Session>));
    expect(s.getSessions(treeOf(...stored, aSession())).map(({ id }) => id)).toEqual(['a']);
  });

  test('answer the same list until a session changes', () => {
    const other = topLevelReducer(tree, s.setHandFilters([]));
    expect(s.getFinishedSessions(other)).toBe(s.getFinishedSessions(tree));
    expect(s.getSessions({} as RootState)).toEqual([]);
  });
});

test('sessions stand in the order of their starts, however they came and changed', () => {
  let seed = 7;
  const roll = (below: number) => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % below;
  };
  const aStart = () => toISO(Date.UTC(2027, 0, 1 + roll(9)));
  let sessions = Array.from({ length: 60 }, (_, id) => ({ id: String(id), start: aStart() }) as Session);
  for (let step = 0; step < 200; step += 1) {
    const place = roll(sessions.length);
    const session = { ...sessions[place]!, start: aStart() };
    if (roll(3) === 0) sessions = [...sessions, { ...session, id: `new ${step}` }];
    else sessions = sessions.flatMap((each, at) => (at !== place ? each : roll(4) ? session : []));
    const ordered = s.getSessionsByStart({ sessions: { sessions } } as RootState);
    // The latest first; of those that start together, the one added last.
    const expected = sessions.toReversed().sort((one, other) => other.start.localeCompare(one.start));
    expect(ordered.map(({ id }) => id)).toEqual(expected.map(({ id }) => id));
  }
});
