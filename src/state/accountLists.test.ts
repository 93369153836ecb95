import { forgetAccount, setOwner } from './accountLists';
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
import { blockUserId, getBlockedUserIds } from './settings';
import { store } from './store';
import { lastViewedItemTimestampOfStoryAtom, markStoryItemAsViewed } from './storyViews';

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
