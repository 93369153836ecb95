import { chunkPlayersAlphabetically, findPlayers } from './sections';
import type { Player } from './types';

const players = ['bob', 'Alice', 'Émile', '', 'alfred', '3bet'].map(
  (name) => ({ id: name, name, note: name === 'bob' ? 'Friend of Annie' : '' }) as Player,
);

test('players stand under their first letters', () => {
  const sections = chunkPlayersAlphabetically(players);
  expect(sections.map(({ letter, players }) => [letter, players.map(({ name }) => name).join()])).toEqual([
    ['', ''],
    ['3', '3bet'],
    ['A', 'alfred,Alice'],
    ['B', 'bob'],
    ['É', 'Émile'],
  ]);
});

test.each([
  ['AL', 'Alice,alfred'],
  ['bob ', 'bob'], // as a keyboard completes it
  ['annie', 'bob'],
  ['zed', ''],
])('"%s" finds %s', (text, names) => {
  expect(
    findPlayers(players, text)
      .map(({ name }) => name)
      .join(),
  ).toBe(names);
});
