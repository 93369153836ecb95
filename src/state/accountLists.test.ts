import { aSession } from '@/domain/session/aSession';
import { createPackage } from '@/domain/staking';
import { forgetAccount, setOwner } from './accountLists';
import { createCasinoBalanceForVenue } from './casino-balances';
import { recordImpressions, setFilters, watchSession } from './device';
import { getRawCashgameForm, saveCreateCashgameForm } from './forms';
import { createHandRange, defaultHandRanges, getHandRanges, updateHandRange } from './hand-ranges';
import {
  addGame,
  addLocation,
  addStake,
  getGameTypes,
  getLocations,
  getStakes,
  removeLocation,
} from './lists';
import { migrate } from './migrations';
import { savePackage } from './packages';
import { createPlayer } from './players';
import { savePreset } from './presets';
import { addSession } from './sessions';
import { blockUserId, getBlockedUserIds, setNotepad } from './settings';
import { store } from './store';
import { lastViewedItemTimestampOfStoryAtom, markStoryItemAsViewed } from './storyViews';
import type { Preset } from './types';
import { setUnsent } from './unsent';

const [range] = defaultHandRanges;
const form = getRawCashgameForm(store.getState());

/** Somebody enters one of each. */
function use(name: string, buyin: number) {
  for (const action of [
    addLocation(`${name}’s club`),
    addGame(`${name}’s game`),
    addStake(`${buyin}/${buyin}`),
    createHandRange(`${name}’s range`, [], name),
    saveCreateCashgameForm({ ...form, buyin }),
    blockUserId(`foe of ${name}`),
  ])
    store.dispatch(action);
}

/** As the app begins with them after a restart. */
function restart() {
  const stored = migrate(JSON.parse(JSON.stringify(store.getState())));
  store.dispatch({ type: 'REHYDRATE', stored } as never);
}

function show() {
  const state = store.getState();
  return {
    own: [
      ...getLocations(state).filter((venue) => venue.includes('club')),
      ...getGameTypes(state).filter((game) => game.includes('’s')),
      ...getHandRanges(state).map(({ title }) => title),
      ...getBlockedUserIds(state),
    ],
    stake: getStakes(state).slice(29),
    buyin: getRawCashgameForm(state).buyin,
    stories: Object.entries(lastViewedItemTimestampOfStoryAtom.get()).filter(([id]) => id === 'star'),
  };
}
const fresh = { own: ['Early Position'], stake: [], buyin: 2000, stories: [] };
const of = (name: string) => [
  `${name}’s club`,
  `${name}’s game`,
  'Early Position',
  `${name}’s range`,
  `foe of ${name}`,
];

test('each account finds its own lists, and whoever plays without one takes theirs along', () => {
  use('Guest', 7);
  store.dispatch(setOwner('ann'));
  expect(show()).toEqual({ own: of('Guest'), stake: ['7/7'], buyin: 7, stories: [] });
  markStoryItemAsViewed('star', 5, 6);
  store.dispatch(removeLocation('Rio'));

  store.dispatch(forgetAccount());
  restart();
  expect(show()).toEqual(fresh);
  store.dispatch(setOwner('ben'));
  expect(show()).toEqual(fresh);
  use('Ben', 8);
  store.dispatch(forgetAccount());
  expect(show()).toEqual(fresh);

  store.dispatch(addLocation('Late club'));
  store.dispatch(updateHandRange('Changed', [], range!.id));
  restart();
  store.dispatch(setOwner('ann'));
  expect(show()).toEqual({
    own: [
      'Guest’s club',
      'Late club',
      'Guest’s game',
      'Early Position',
      'Guest’s range',
      'Changed',
      'foe of Guest',
    ],
    stake: ['7/7'],
    buyin: 7,
    stories: [['star', 5]],
  });
  expect(getLocations(store.getState())).not.toContain('Rio');
  expect(new Set(getHandRanges(store.getState()).map(({ id }) => id)).size).toBe(3);

  store.dispatch(forgetAccount({ deletedUid: 'ann' }));
  store.dispatch(setOwner('ann'));
  expect(show()).toEqual(fresh);
  store.dispatch(forgetAccount());
  store.dispatch(setOwner('ben'));
  expect(show()).toEqual({ own: of('Ben'), stake: ['8/8'], buyin: 8, stories: [] });
});

test('the next account finds nothing that the last one wrote, played or looked at', () => {
  const look = () => {
    const { sessions, players, packages, presets, casinoBalances, ...state } = store.getState();
    const { watchedSessions, statistics, analytics, unsent, settings } = state;
    const records = { sessions, players, packages, presets, casinoBalances };
    return { ...records, watchedSessions, statistics, analytics, unsent, notepad: settings.notepad };
  };
  const before = look();
  const pkg = createPackage({ name: 'Summer', currency: 'EUR', type: 'SIMPLE', maxPercentageSold: 1 });
  for (const action of [
    addSession(aSession({ lastSyncedAt: 1 })),
    createPlayer('joe'),
    savePackage(pkg),
    savePreset({ id: 'usual' } as Preset),
    createCasinoBalanceForVenue('Aria', 'USD'),
    watchSession({ sessionId: 'friend' }),
    setFilters([{ type: 'environmentType', environments: ['Live'] }]),
    recordImpressions([{ type: 'Post', postId: 'p', epoch: 1 }]),
    setNotepad('Seat 4 bluffs'),
  ])
    store.dispatch(action as never);
  setUnsent('post', { text: 'Not sent' });
  const after = look();
  for (const name of Object.keys(before)) expect(after).not.toHaveProperty(name, Reflect.get(before, name));
  store.dispatch(forgetAccount());
  expect(look()).toEqual(before);
});
