/*
 * Drives the developer tools through the real settings screen and checks the store, the log and
 * the mocked schedule afterwards. Only the schedule and profile modules are mocked here, and the
 * clipboard is a double whose text a test can set. The last test needs no screen: it draws many
 * random records and checks the rules that hold for each of them.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { sources } from '@/domain/sources';
import { clipboard } from '@/platform/clipboard/double';
import { log } from '@/platform/log';
import { getSessions } from '@/state/sessions';
import { getApolloUrlOverride, getFeatureOverrides, isDevModeEnabled } from '@/state/settings';
import { store } from '@/state/store';
import { renderInApp } from '../../../../test/render';
import { SettingsScreen } from '../SettingsScreen';
import { fakeSession, randomHands } from './fakeRecords';

/**
 * Jest lifts jest.mock above the imports and lets its factories use outer variables only if their
 * names begin with "mock". A test changes playingDays before it renders.
 */
const mockSchedule: { playingDays: object[] | null } = { playingDays: null };
const mockSync = jest.fn(async () => undefined);
jest.mock('@/api/schedule', () => ({
  useMySchedule: () => mockSchedule,
  // The arrow looks mockSync up at the time of the call. Naming it directly would read the
  // constant while the factory runs, which can be before it has a value.
  syncSchedule: () => mockSync(),
}));
jest.mock('@/api/profile', () => ({ useProfile: () => ({ data: { profile: { id: 'ann' } } }) }));

const press = async (name: string | RegExp, role = 'button') =>
  userEvent.click(await screen.findByRole(role, { name }));

test('the seventh press on the version opens developer mode, whose rows do what they say', async () => {
  const info = jest.spyOn(log, 'info');
  renderInApp(<SettingsScreen />);
  const version = screen.getByText(/App version/);
  for (let count = 0; count < 6; count++) await userEvent.click(version);
  // Six presses must not be enough, so the mode is checked once before the seventh.
  expect(isDevModeEnabled(store.getState())).toBe(false);
  await userEvent.click(version);

  await press('Add 10 random sessions');
  const sessions = getSessions(store.getState());
  expect(sessions).toHaveLength(10);
  // The results have moved to where figures look for them.
  expect(sessions.every((session) => session.events?.length && !('cashout' in session))).toBe(true);

  await press('Test bankroll calculation');
  expect(info).toHaveBeenCalledWith('BANKROLL OK');
  // The label is made from the key: ai_exploit_analysis loses its underscores and gets capitals.
  await press('Ai Exploit Analysis', 'switch');
  expect(getFeatureOverrides(store.getState())).toEqual({ ai_exploit_analysis: true });
  await press('Developer mode', 'switch');
  expect(screen.queryByText('Test bankroll calculation')).toBeNull();
});

test.each([
  ['http://x.com', undefined],
  ['x.com/path', undefined],
  ['', undefined],
  ['x.com', 'http://x.com:8000/graphql'],
  ['192.168.1.7\n', 'http://192.168.1.7:8000/graphql'],
])('the copied text %j leads requests to %s', async (text, endpoint) => {
  clipboard.text = text;
  store.dispatch({ type: 'SET_DEV_MODE', enabled: true });
  renderInApp(<SettingsScreen />);
  await press(/^Change API endpoint/);
  // The sheet opens only after the clipboard has been read. Without this wait, the check for a
  // missing CLIPBOARD button would pass before there is a sheet at all.
  await screen.findByRole('button', { name: /^LOCAL/ });
  if (endpoint) await press(/^CLIPBOARD/);
  else expect(screen.queryByRole('button', { name: /^CLIPBOARD/ })).toBeNull();
  expect(getApolloUrlOverride(store.getState())).toBe(endpoint);
});

test.each([
  [null, 0], // it would clear the phone's calendar
  [[], 1],
])('a schedule of %j is copied %i times', async (playingDays, times) => {
  mockSchedule.playingDays = playingDays;
  store.dispatch({ type: 'SET_DEV_MODE', enabled: true });
  renderInApp(<SettingsScreen />);
  await press('Sync schedule');
  // The row that expects no call comes first, so 0 and then 1 hold even if calls add up from row
  // to row.
  expect(mockSync).toHaveBeenCalledTimes(times);
});

test('invented records hold together, and invented hands are played to their end', () => {
  // The records are random, so one round could pass by luck.
  for (let count = 0; count < 50; count++) {
    const { session, hands, players } = fakeSession({ includeHands: true, includePlayers: true });
    const { start, end = '', expenses, tournamentRank = 0, nrOfTournamentPlayers = 0 } = session;
    expect(tournamentRank).toBeLessThanOrEqual(nrOfTournamentPlayers);
    expect(expenses[0]?.category).toBe('rebuy');
    expect(expenses.every(({ timestamp }) => timestamp >= start && timestamp <= end)).toBe(true);
    expect(Date.parse(end)).toBeLessThanOrEqual(sources.now());
    // The order counts too: the player's own hands come first, then those of the opponents.
    expect(hands.map(({ id }) => id)).toEqual([
      ...session.hands,
      ...players.flatMap((player) => player.hands),
    ]);
  }
  for (const { hand, holeCards, heroCards, heroProfit } of randomHands(50)) {
    expect(hand.actions.length).toBeGreaterThan(6);
    expect(heroCards).toHaveLength(holeCards);
    // Six players start with 200 each, so the most one can win is the other five stacks, 1000.
    expect(Math.abs(heroProfit)).toBeLessThanOrEqual(1000);
  }
});
