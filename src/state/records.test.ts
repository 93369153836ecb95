import { aHand } from '@/domain/hand/aHand';
import type { Hand } from '@/domain/hand/types';
import type { Player } from '@/domain/player/types';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import type { StakingPackage } from '@/domain/staking/types';
import type { SyncResult } from './actions';
import { defaultHandRanges, deleteHandRange } from './hand-ranges';
import { deleteHand, getHands, getHandsRaw, getMostRecentHandBySessionId, saveHand } from './hands';
import { getPackages, savePackage } from './packages';
import { createPlayer, deletePlayer, setNote, updatePlayer } from './players';
import { topLevelReducer } from './rootReducer';
import { addSession, applySyncResult, deleteSession, setSessionNote } from './sessions';
import type { RootState } from './types';

const NOW = 5000;
beforeEach(() => {
  sources.now = () => NOW;
});

type AnyAction = { type: string; [field: string]: unknown };
const reduce = (tree: RootState, ...actions: AnyAction[]) => actions.reduce(topLevelReducer, tree);
const empty = topLevelReducer(undefined, { type: '' });

describe('a sync', () => {
  const SYNCED = 9000;
  const session = (id: string, fields = {}) =>
    ({
      id,
      version: 3,
      start: '2024-03-04T15:05:09Z',
      lastUpdatedAt: 1,
      lastSyncedAt: 1,
      players: [],
      hands: [],
      ...fields,
    }) as unknown as Session;
  const read: RootState = {
    ...empty,
    sessions: { ...empty.sessions, sessions: 'abcdefg'.split('').map((id) => session(id)) },
    players: [{ id: 'p' } as Player],
  };
  const record = (id: string, fields = {}) => ({
    id,
    lastUpdatedAt: 2,
    data: JSON.stringify(session(id, fields)),
  });
  const answer = (fields: Partial<SyncResult>): SyncResult => ({
    sessions: [],
    hands: [],
    players: [],
    packages: [],
    newLastSyncedAt: SYNCED,
    ...fields,
  });
  const sent = (...ids: string[]) => ({ sessions: ids.map((id) => ({ id })), hands: [], players: [] });

  test('leaves alone what changed while it ran', () => {
    const edited = reduce(
      read,
      setSessionNote('a', 'mine'),
      setSessionNote('b', 'mine'),
      deleteSession('c'),
      addSession(session('new', { lastSyncedAt: undefined })),
    );
    const result = answer({
      sessions: [
        record('x'),
        record('a', { note: 'theirs' }),
        record('d', { note: 'theirs' }),
        record('e', { deletedAt: 2 }),
      ],
    });
    const merged = reduce(edited, applySyncResult(sent('a', 'b', 'c', 'f'), result, read)).sessions.sessions;

    const local = new Map(edited.sessions.sessions.map((own) => [own.id, own]));
    expect(merged).toEqual([
      session('x', { lastSyncedAt: SYNCED }),
      session('d', { note: 'theirs', lastSyncedAt: SYNCED }),
      local.get('a'),
      local.get('b'),
      local.get('c'),
      session('f', { lastSyncedAt: SYNCED }),
      local.get('g'),
      local.get('new'),
    ]);
    // Whatever wasn't part of it is not written anew.
    expect(merged.filter((own) => own === local.get(own.id)).map(({ id }) => id)).toEqual([
      'a',
      'b',
      'c',
      'g',
      'new',
    ]);
    // Signing out must not lose the session that the server never had.
    expect(
      reduce({ ...edited, sessions: { ...edited.sessions, sessions: merged } }, { type: 'LOGOUT' }).sessions
        .sessions,
    ).toEqual([local.get('new')]);
  });

  test('forgets a deletion that it carried, and brings back nothing that is gone', () => {
    const deleted = reduce(read, deleteSession('a'));
    const gone = reduce(deleted, {
      type: 'RAW_SET_SESSIONS',
      sessions: deleted.sessions.sessions.slice(0, 2),
    });
    const ids = (tree: RootState) => tree.sessions.sessions.map(({ id }) => id).join('');
    expect(ids(reduce(deleted, applySyncResult(sent('a'), answer({}), deleted)))).toBe('bcdefg');
    expect(ids(reduce(gone, applySyncResult(sent('a'), answer({ sessions: [record('c')] }), deleted)))).toBe(
      'b',
    );
  });

  test('a new package alone keeps no newer session from coming in', () => {
    const linked = {
      ...read,
      sessions: { ...read.sessions, sessions: [session('a', { packageId: 'pkg' })] },
    };
    const touched = reduce(linked, { type: 'SAVE_PACKAGE', pkg: { id: 'pkg', tournaments: [] } });
    const result = answer({ sessions: [record('a', { note: 'theirs' })] });
    expect(reduce(touched, applySyncResult(sent(), result, linked)).sessions.sessions).toMatchObject([
      { note: 'theirs' },
    ]);
  });

  test('one unreadable answer leaves its slice alone, not the others', () => {
    const result = answer({
      sessions: [{ id: 'x', lastUpdatedAt: 2, data: '{' }],
      players: [{ id: 'q', lastUpdatedAt: 2, data: '{"id":"q"}' }],
    });
    const merged = reduce(read, applySyncResult(sent('a'), result, read));
    expect(merged.sessions).toBe(read.sessions);
    expect(merged.players).toEqual([
      { id: 'q', lastSyncedAt: SYNCED },
      { id: 'p', lastSyncedAt: SYNCED },
    ]);
  });

  test('leaves a session that cannot be converted or shown on the server', () => {
    const result = answer({
      sessions: [
        record('x', { version: 1, breaks: 5 }),
        record('z', { game: 5 }),
        record('z', { expenses: 'many' }),
        record('y'),
      ],
    });
    const merged = reduce(read, applySyncResult(sent(), result));
    expect(merged.sessions.sessions.map(({ id }) => id).join('')).toBe('yabcdefg');
  });

  test('without records of a kind leaves them as they are', () => {
    const merged = reduce(read, applySyncResult(sent(), answer({}), read));
    expect([merged.sessions, merged.players]).toEqual([read.sessions, read.players]);
    expect(merged.players).toBe(read.players);
  });
});

test('a backup takes the place of all there is', () => {
  const players = [{ id: 'a', note: 'old' }, { id: 'b' }] as Player[];
  const backup = { sessions: [], hands: [], players: [{ id: 'a', note: 'backup' }] };
  expect(reduce({ ...empty, players }, { type: 'RESTORE_FROM_BACKUP', payload: backup }).players).toEqual([
    { id: 'a', note: 'backup', changed: { note: NOW }, lastUpdatedAt: NOW },
    { id: 'b', deletedAt: NOW, lastUpdatedAt: NOW },
  ]);
});

test('a saved hand is known to its session and to the opponents at its seats', () => {
  const hand = {
    id: 'h',
    sessionId: 's',
    version: 3,
    timestamp: 1,
    history: {
      seatInfo: { BB: { linkedPlayerId: 'p' }, BTN: { linkedPlayerId: 'p' }, SB: { linkedPlayerId: '' } },
      actions: [],
    },
  } as unknown as Hand;
  const session = { id: 's', start: '2024-03-04T15:05:09Z', hands: [], players: ['p'] } as unknown as Session;
  const tree = reduce(
    empty,
    addSession(session),
    createPlayer('p'),
    createPlayer('q'),
    saveHand(hand),
    saveHand(hand),
  );
  expect(tree.sessions.sessions[0]?.hands).toEqual(['h']);
  expect(tree.players.map(({ hands }) => hands)).toEqual([['h'], []]);
  expect(getMostRecentHandBySessionId(tree, 's')?.id).toBe('h');

  const without = reduce(tree, deleteHand('h'), deletePlayer('p'));
  expect(without.sessions.sessions[0]).toMatchObject({ hands: [], players: [] });
  expect(without.players[0]?.hands).toEqual([]);
  expect([getHands(without), getHandsRaw(without)]).toMatchObject([[], [{ deletedAt: NOW }]]);
});

test.each([[undefined], [null], [{ actions: [] }], [{ seatInfo: {} }]])(
  'a hand whose history came as %o is kept, but no screen draws it',
  (history) => {
    const hands = [{ ...aHand(), history } as never, aHand({ id: 'whole' })];
    const tree = { ...empty, hands };
    expect(getHands(tree).map(({ id }) => id)).toEqual(['whole']);
    expect(getHandsRaw(tree)).toBe(hands);
  },
);

const aPackage = (fields: object) =>
  ({ tournaments: [], stakers: [], ...fields }) as unknown as StakingPackage;

test('players, ranges and packages are changed by their ids', () => {
  const tree = reduce(
    empty,
    createPlayer('p'),
    updatePlayer('p', 'Ann', '7'),
    setNote('p', 'folds'),
    deleteHandRange('SyGnQX2vC'),
    savePackage(aPackage({ id: 'old', timestamp: 1 })),
    savePackage(aPackage({ id: 'untimed' })),
    savePackage(aPackage({ id: 'new', timestamp: 2 })),
    savePackage(aPackage({ id: 'old', timestamp: 1, name: 'again' })),
  );
  const ann = { id: 'p', name: 'Ann', avatar: '7', note: 'folds', hands: [], tags: [], lastUpdatedAt: NOW };
  expect(tree.players).toEqual([{ ...ann, changed: expect.anything() }]);
  expect(getPackages(tree).map(({ id }) => id)).toEqual(['new', 'old', 'untimed']);
  expect(tree.handRanges).toEqual([]);
  expect(reduce(tree, { type: 'RESET' }).handRanges).toBe(defaultHandRanges);
});
