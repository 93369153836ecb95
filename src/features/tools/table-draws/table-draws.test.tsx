import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { openedPages } from '@/platform/browser/double';
import { navigation, renderScreen } from '../../../../test/render';
import { ChipCountTableScreen } from './ChipCountTableScreen';
import { TableDrawDetailsScreen } from './TableDrawDetailsScreen';
import { TableDrawScreen } from './TableDrawScreen';

const mockAnswer = jest.fn();
jest.mock('@/api/operations', () => ({
  ...jest.requireActual('@/api/operations'),
  useTableDrawQuery: () => mockAnswer(),
  useChipCountTableQuery: () => mockAnswer(),
}));
jest.mock('@/api/profile', () => ({
  useProfile: () => ({ data: { profile: { name: 'Ann', nickname: 'Ace' } } }),
}));

const level = { smallBlind: 500, bigBlind: 1000, bigBlindAnte: 1000 };
const playingDay = { name: 'Main', day: '2', currency: 'EUR' };
const draw = { ...level, playersLeft: 5, totalEntries: 1312, avgStack: 40_000, playingDay };
const seats = [
  ['Cid', 90_000, 'Feature', 2],
  ['Ace', 42_500, 12, 6],
  ['Dot', 40_000, 2, 1],
  ['Ann', 30_000, 12, 1],
  ['Eve', 0, null, null],
].map(([name, chips, tableNumber, seatNumber], place) => ({
  ...{ name, chips, tableNumber, seatNumber, rank: place + 1, countryCode: 'BE' },
}));

const read = () => screen.getByTestId(/Screen$/).textContent;
const openDraw = (players: object[], changes = {}) => {
  mockAnswer.mockReturnValue({ data: { tableDraw: { ...draw, ...changes, players } }, loading: false });
  return renderScreen(TableDrawScreen, { tableDrawId: 'd' });
};

test('a player finds a seat by a name or a table, and their own from the third place on above all', async () => {
  openDraw(seats);
  expect(read()).toContain(
    'Main Day 2Level: 500sb / 1,000bb (1,000)5 left / 1,312 entries / 40,000 (avg) / 40bbs',
  );
  expect(screen.getAllByRole('button', { name: /^#/ }).map((row) => row.textContent)).toEqual([
    '#4AnnYOUTable 12 / 130,00030bbs',
    '#1CidFeature / 290,00090bbs',
    '#2AceYOUTable 12 / 642,50042.5bbs',
    '#3DotTable 2 / 140,00040bbs',
    '#4AnnYOUTable 12 / 130,00030bbs',
    '#5Eve? / ?00bbs',
  ]);
  const search = async (text: string) => {
    await userEvent.clear(screen.getByRole('textbox'));
    await userEvent.type(screen.getByRole('textbox'), text);
    return screen.queryAllByRole('button', { name: /^#/ }).map((row) => row.textContent?.slice(0, 5));
  };
  expect(await search('feature')).toEqual(['#1Cid']);
  expect(await search('12')).toEqual(['#4Ann', '#2Ace', '#4Ann']);
  expect(await search('nobody')).toEqual([]);
  expect(read()).toContain('No players found.');
  await search('ACE');
  await userEvent.click(screen.getByRole('button', { name: /^#2/ }));
  const table = { tableNumber: 12, players: [seats[3], seats[1]] };
  expect(navigation.navigate).toHaveBeenCalledWith('TableDrawStack', {
    screen: 'TableDrawDetails',
    params: expect.objectContaining(table),
  });
});

test.each([
  [[90, 30], 1],
  [[90, 40, 30], 0], // one has exactly the average
  [[90, 80], 1],
  [[30, 20], 0],
])('with stacks of %j the average is marked %i times', (stacks, marks) => {
  openDraw(stacks.map((chips, place) => ({ ...seats[0], chips: chips * 1000, rank: place + 1 })));
  expect(screen.queryAllByText('Average: 40,000')).toHaveLength(marks);
});

test('a table shows its empty seats, and leads to what its players have won', async () => {
  const players = [seats[3], seats[1]] as never;
  renderScreen(TableDrawDetailsScreen, { ...draw, tableNumber: '12', players });
  expect(read()).toContain('Table 12Level: 500 / 1,000 / 1,0005 left / 1,312 entries / 40,000 (avg)');
  expect(screen.getAllByText('Empty Seat')).toHaveLength(4);
  await userEvent.click(screen.getByRole('button', { name: /^Ann/ }));
  expect(openedPages.at(-1)).toMatch(/\/search\/\?q=Ann$/);
});

test('a wrong seat number brings no room full of empty seats', () => {
  const [cid, ace] = [seats[0], seats[1]].map((seat) => ({ ...seat, seatNumber: 2_000_000_000 }));
  const players = [seats[3], cid, ace] as never;
  renderScreen(TableDrawDetailsScreen, { ...draw, tableNumber: '12', players });
  expect(screen.getAllByText('Empty Seat')).toHaveLength(11);
  for (const name of ['Ann', 'Cid', 'Ace']) expect(screen.getByText(name)).toBeTruthy();
});

test('chip counts tell who cashed and who is out; a failure is no empty list', () => {
  const players = [
    { name: 'Cid', chips: 5000, payout: 1200 },
    { name: 'Dot', chips: 5500, payout: null },
    { name: '', chips: 0, payout: 0 },
  ].map((player, place) => ({ ...player, rank: place + 1, countryCode: null }));
  const chipCountTable = { ...level, bigBlindAnte: 0, playingDay, players };
  mockAnswer.mockReturnValue({ data: { chipCountTable }, loading: false });
  const { unmount } = renderScreen(ChipCountTableScreen, { chipCountTableId: 'c' });
  expect(read()).toMatch(/^Main Day 2#1Cid€1,200cashed#2Dot5,5005.5bbs#3Unknown€0busted/);
  unmount();

  mockAnswer.mockReturnValue({ loading: false, error: new Error('offline') });
  renderScreen(ChipCountTableScreen, { chipCountTableId: 'c' });
  expect(screen.getByRole('alert')).toBeTruthy();
  expect(read()).not.toContain('No players found.');
});
