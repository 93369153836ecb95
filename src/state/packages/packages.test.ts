import { configureStore } from '@reduxjs/toolkit';
import { aSession } from '@/domain/session/aSession';
import {
  addStakerToPkg,
  createPackage,
  createPackageTournamentFromFormInput,
  createStaker,
  removeStakerFromPkg,
} from '@/domain/staking';
import { topLevelReducer } from '../rootReducer';
import { addSession, applySyncResult, getSessionById, linkPackage, setPublic } from '../sessions';
import { changePackage, deletePackage, getPackages, getPackagesForFigures, savePackage } from '.';

const newStore = () => configureStore({ reducer: topLevelReducer });
const staker = (id: string, userId?: string) => createStaker({ id, userId, name: id, percentageBought: 0.1 });
const main = createPackageTournamentFromFormInput({ buyinInCents: 100, nbOfBullets: 1, currency: 'USD' });
const pkg = {
  ...createPackage({ name: 'Summer', currency: 'USD', type: 'SIMPLE', maxPercentageSold: 1 }),
  tournaments: [main],
  stakers: [staker('first', 'ann'), staker('second', 'bob')],
};

test('a change is made to the package of now, and not to one that is gone', () => {
  const { dispatch, getState } = newStore();
  const join = (id: string) => changePackage(pkg.id, (now) => addStakerToPkg(now, staker(id)));
  dispatch(savePackage(pkg));
  dispatch(join('third'));
  dispatch(join('fourth'));
  expect(getPackages(getState())[0]!.stakers.map(({ id }) => id)).toEqual([
    'first',
    'second',
    'third',
    'fourth',
  ]);
  dispatch(deletePackage(pkg.id));
  dispatch(join('fifth'));
  expect(getPackages(getState())).toEqual([]);
});

test('stakers follow the shared sessions of a package while they hold a share', () => {
  const { dispatch, getState } = newStore();
  dispatch(savePackage(pkg));
  for (const id of ['shared', 'private', 'other']) dispatch(addSession(aSession({ id })));
  dispatch(linkPackage('shared', pkg.id, main.id, ['ann', 'bob']));
  dispatch(linkPackage('private', pkg.id, main.id, []));
  dispatch(setPublic('private', false));

  dispatch(changePackage(pkg.id, (now) => addStakerToPkg(now, staker('third', 'cleo'))));
  dispatch(changePackage(pkg.id, (now) => removeStakerFromPkg(now, 'first')));
  const followers = (id: string) => getSessionById(getState(), id)?.followerWhitelist ?? [];
  expect(['shared', 'private', 'other'].map(followers)).toEqual([['bob', 'cleo'], [], []]);
});

test('figures stand on the same packages until one changes, however often they are synced', () => {
  const { dispatch, getState } = newStore();
  dispatch(savePackage(pkg));
  const before = getPackagesForFigures(getState());
  const nothing = { sessions: [], hands: [], players: [], packages: [] };
  const input = { ...nothing, packages: [{ id: pkg.id }] };
  dispatch(applySyncResult(input, { ...nothing, settings: undefined, newLastSyncedAt: 5 }));
  expect(getPackages(getState())[0]!.lastSyncedAt).toBeGreaterThan(0);
  expect(getPackagesForFigures(getState())).toBe(before);

  dispatch(changePackage(pkg.id, (now) => removeStakerFromPkg(now, 'first')));
  expect(getPackagesForFigures(getState())[0]!.stakers).toHaveLength(1);
});
