import { getCreateCashgameForm, saveCreateCashgameForm } from '../forms';
import { topLevelReducer } from '../rootReducer';
import type { RootState } from '../types';
import {
  addGame,
  addStake,
  getAllGameOptions,
  getAllLocations,
  getSortedStakes,
  removeGame,
  removeLocation,
  removeStake,
} from '.';

const reduce = (state: RootState | undefined, ...actions: { type: string }[]) =>
  actions.reduce<RootState>(topLevelReducer, state ?? topLevelReducer(undefined, { type: 'START' }));
const playedAt = (location: string) => ({
  type: 'ADD_SESSION',
  session: { id: location, location, game: 'nlhe', start: '' },
});

test('stakes stand in the order of their blinds, as often as they were added', () => {
  const stakes = reduce(
    { ...reduce(undefined), stakes: ['', '5/10', '1/3', '1/2/5', '2/2'] },
    addStake('5'),
    addStake('2/2'),
  );
  expect(getSortedStakes(stakes)).toEqual(['2/2', '2/2', '1/3', '5', '1/2/5', '5/10', '']);
  expect(getSortedStakes(reduce(stakes, removeStake('2/2')))[0]).toBe('1/3');
});

test('venues and games of sessions are offered too, capitals first', () => {
  const state = reduce(undefined, playedAt('Venetian'), addGame('Pot Limit Omaha'), removeLocation('Rio'));
  expect(getAllLocations(state)).toEqual(['Aria', 'Bellagio', 'Venetian']);
  expect(getAllGameOptions(state)).toEqual(["No Limit Hold'em", 'Pot Limit Omaha', 'nlhe']);
});

test('a saved form opens with a venue and a game that are offered', () => {
  const form = { currency: 'USD', game: "No Limit Hold'em", tableSize: 9 };
  const opened = (location: string | undefined, ...actions: { type: string }[]) => {
    const { game, location: venue } = getCreateCashgameForm(
      reduce(undefined, saveCreateCashgameForm({ ...form, location }), ...actions),
    );
    return [game, venue];
  };
  const noGames = [removeGame("No Limit Hold'em"), removeGame('Pot Limit Omaha')];
  expect(opened('Aria')).toEqual(["No Limit Hold'em", 'Aria']);
  expect(opened('Aria', removeLocation('Aria'), removeGame(form.game))).toEqual([
    'Pot Limit Omaha',
    'Bellagio',
  ]);
  expect(opened('', ...noGames)).toEqual(["No Limit Hold'em", '']);
  expect(opened('Aria', ...['Aria', 'Bellagio', 'Rio'].map(removeLocation))).toEqual([form.game, undefined]);
});
