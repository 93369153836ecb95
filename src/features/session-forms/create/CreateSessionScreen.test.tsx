/*
 * Drives the create screen through its labels and buttons, as a player would, and compares what
 * lands in the store. Before a test the store is reset, the clock is fixed and the location
 * permission is withdrawn. `open` then renders the screen for some route params, and `type`,
 * `press` and `toggle` work on what it shows. Timers are faked, so dialogs and a late position get
 * further only when `wait` moves the time on.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { getBalanceFromTransactions } from '@/domain/money';
import type { Session } from '@/domain/session';
import { sources } from '@/domain/sources';
import { createPackage, createPackageTournamentFromFormInput, createStaker } from '@/domain/staking';
import type { ParamsOf } from '@/navigation';
import { device } from '@/platform/location/double';
import { getDefaultBankroll } from '@/state/bankrolls';
import {
  createCasinoBalanceForVenue,
  depositIntoCasinoBalance,
  getCasinoBalances,
} from '@/state/casino-balances';
import { setHasLocationPermission } from '@/state/device';
import { getRawCashgameForm, saveCreateCashgameForm } from '@/state/forms';
import { changePackage, savePackage } from '@/state/packages';
import { getPresets } from '@/state/presets';
import { getSessions } from '@/state/sessions';
import { store } from '@/state/store';
import type { Preset } from '@/state/types';
import { isNamed, navigation, renderInApp } from '../../../../test/render';
import { CreateSessionScreen } from './CreateSessionScreen';

/**
 * The 789 milliseconds are there to be dropped: sessions are expected to start at 20:00:00 sharp,
 * as in `tonight`, and not at this very instant.
 */
const now = new Date('2026-03-07T20:00:00.789Z');
const tonight = new Date('2026-03-07T20:00:00Z');
const twoHoursAgo = new Date('2026-03-07T18:00:00Z');

beforeEach(() => {
  jest.useFakeTimers();
  // This clock stands still even while `wait` advances the timers, so expected times stay exact
  // however long a test waits.
  sources.now = () => now.getTime();
  store.dispatch({ type: 'RESET' });
  store.dispatch(setHasLocationPermission(false));
});

const bob = createStaker({ userId: 'bob', name: 'Bob', percentageBought: 0.1 });
/**
 * The id is fixed so that route params can name this tournament.
 */
const main = {
  ...createPackageTournamentFromFormInput({ buyinInCents: 10_000, nbOfBullets: 1, currency: 'USD' }),
  id: 'main',
};

const getCreated = (): Session[] => getSessions(store.getState());
/**
 * Replaces the whole text of a field in one change; it doesn't add to what is there.
 */
const type = (field: string, text: string) =>
  fireEvent.change(screen.getByLabelText(isNamed(field)), { target: { value: text } });
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const toggle = (name: string) => fireEvent.click(screen.getByRole('switch', { name }));
/**
 * The async variant lets promises settle between timers, which a position that arrives by promise
 * needs.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/**
 * Unmounts an earlier screen first, so that a label isn't found twice. `setParams` is a mere mock
 * here: the route keeps its params even after the screen asks for them to be cleared.
 */
function open(params?: ParamsOf<'CreateSession'>) {
  cleanup();
  const way = Object.assign(navigation, { setParams: jest.fn(), dispatch: jest.fn() });
  const props = { route: { params }, navigation: way } as never as Parameters<typeof CreateSessionScreen>[0];
  renderInApp(<CreateSessionScreen {...props} />);
}

test('a cash game starts with one press on what was played last, and only once', async () => {
  store.dispatch(setHasLocationPermission(true));
  // The position takes five seconds, longer than the start of the session may wait for it.
  // `setTimeout` hands its third argument to `found`.
  device.position = new Promise((found) => setTimeout(found, 5000, { lat: 50, lon: 4 })) as never;
  open({ type: 'Cashgame' });
  press('Start new session');
  // No timer has run between the two presses, so the second one comes before the app has left the
  // screen. It must not create another session.
  press('Start new session');
  expect(getCreated()).toHaveLength(1);

  const [session] = getCreated();
  expect(session).toMatchObject({ type: 'Cashgame', stake: '5/10', location: 'Aria', wasLiveSession: true });
  expect(new Date(session!.start)).toEqual(tonight);
  expect(session!.end).toBeUndefined();
  expect(session!.expenses).toMatchObject([{ category: 'rebuy', amount: 2000, timestamp: session!.start }]);
  await wait(100);
  // `initial: false` keeps the first screen of the stack beneath the live one, so that there is
  // something to go back to.
  const live = { screen: 'Live', initial: false, params: { sessionId: session!.id } };
  expect(navigation.navigate).toHaveBeenCalledWith(
    'Main',
    { screen: 'HomeStack', params: live },
    { pop: true },
  );
  // Now 5,100 ms have passed and the position is known: it is added to the session that exists
  // already.
  await wait(5000);
  expect(getCreated()[0]).toMatchObject({ lat: 50, lon: 4 });
});

test('a tournament of the past is entered with its result', async () => {
  open({ type: 'Tournament', completed: true, stakerIds: ['bob'], mttName: 'Main Event', currency: 'EUR' });
  type('Exchange rate', '1.25');
  type('Buy-in', '1,100.50');
  // This is no amount, so the next press must create nothing. The same form goes through once the
  // field holds a number.
  type('Total Cashout', 'much');
  press('Add new session');
  expect(getCreated()).toEqual([]);
  type('Total Cashout', '2500');
  type('total nb. of players', '300');
  type('Your finish position', '12');
  press('Add new session');

  const [session] = getCreated();
  // The comma in "1,100.50" separates thousands, hence 1100.5. Bob's id among the stakers is what
  // makes the session public, and its having an end makes it one that wasn't live.
  expect(session).toMatchObject({
    mttName: 'Main Event',
    exchangeRateOverride: 1.25,
    nrOfTournamentPlayers: 300,
    tournamentRank: 12,
    public: true,
    followerWhitelist: ['bob'],
    wasLiveSession: false,
    expenses: [{ amount: 1100.5 }],
    events: [{ type: 'BUSTED', amountCashed: 2500, timestamp: session!.end }],
  });
  // No times were given, so the session ends now and lasts the default two hours.
  expect([new Date(session!.start), new Date(session!.end!)]).toEqual([twoHoursAgo, tonight]);
});

test.each([
  ['whoever has joined its package by then follows the session', { stakers: [bob] }, [['bob'], 'main']],
  ['a tournament that left its package meanwhile is played without', { tournaments: [] }, [[], undefined]],
])('%s', (_, changes, expected) => {
  // The expected pair is the whitelist and the package's tournament. The route says that there are
  // no stakers and that the tournament is `main`, so each row differs from it in one of the two.
  const pkg = createPackage({ name: 'Summer', currency: 'USD', type: 'SIMPLE', maxPercentageSold: 1 });
  store.dispatch(savePackage({ ...pkg, tournaments: [main] }));
  open({ type: 'Tournament', packageId: pkg.id, packageTournamentId: 'main', stakerIds: [] });
  // The package changes after the form is open. The session has to go by the package as it is at
  // the start, not by what the route brought.
  act(() => store.dispatch(changePackage(pkg.id, (now) => ({ ...now, ...changes }))));
  type('Buy-in', '100');
  press('Start new session');
  const [session] = getCreated();
  expect([session?.followerWhitelist, session?.packageTournamentId]).toEqual(expected);
});

// Two hours that nobody played would spoil what an hour brings.
test.each<[string, boolean | undefined, number, Date]>([
  ['begins now after a completed one', false, 0, tonight],
  ['begins now when the switch was touched by mistake', false, 2, tonight],
  ['begins now when the form began as a completed one', true, 1, tonight],
])('a live session %s', async (_, completed, presses, start) => {
  // The saved form says completed in all rows, and a completed form begins two hours ago.
  // `completed: false` must overrule it in the first row, two presses must cancel out in the
  // second, and one press must turn a completed form live in the third. A start at 18:00 would
  // mean that the old time was left over.
  store.dispatch(saveCreateCashgameForm({ ...getRawCashgameForm(store.getState()), isCompleted: true }));
  open({ completed });
  for (let press = 0; press < presses; press++) toggle('Session completed');
  press('Start new session');
  expect(new Date(getCreated()[0]!.start)).toEqual(start);
});

/**
 * Its bankroll id belongs to no bankroll in the store, which makes the form look for another.
 */
const preset: Preset = {
  id: 'friday',
  presetName: 'Friday',
  type: 'Cashgame',
  currency: 'USD',
  stake: '1/3',
  tableSize: 6,
  game: 'Pot Limit Omaha',
  buyin: '300',
  bankrollId: 'deleted since',
};
test('a preset is made of all that the form holds', async () => {
  // These go in as route params and must come out of the preset unchanged. The starting stack goes
  // in as the number 900 and comes out as text, because that is how the form holds it.
  const told = { mttName: 'Opener', isMultiDay: true, isBounty: true };
  open({ type: 'Tournament', ...told, startingStack: 900 });
  type('Buy-in', '150');
  press('Presets');
  await wait(500);
  press('Create preset');
  fireEvent.change(screen.getByPlaceholderText('Preset name'), { target: { value: 'Friday' } });
  press('Save preset');
  const { id: bankrollId } = getDefaultBankroll(store.getState());
  expect(getPresets(store.getState())).toMatchObject([
    { presetName: 'Friday', type: 'Tournament', ...told, startingStack: '900', buyin: '150', bankrollId },
  ]);
});

test('a preset fills the form, and a bankroll that is gone gives way to the default one', async () => {
  // The route asks for a tournament but the preset is of a cash game: the preset's type wins.
  open({ type: 'Tournament', preset });
  press('Start new session');
  expect(getCreated()).toMatchObject([
    { type: 'Cashgame', stake: '1/3', tableSize: 9, game: 'Pot Limit Omaha', expenses: [{ amount: 300 }] },
  ]);
  expect(getCreated()[0]!.bankrollId).toBe(getDefaultBankroll(store.getState()).id);
});

// The balance is in dollars. A buy-in of 300 USD is taken from it, 1000 - 300 = 700. One in euros
// brings up a question first, and the balance stays at 1000.
test.each([
  ['USD', 700, []],
  ['EUR', 1000, ['I understand']],
])('of 1,000 dollars at the venue a buy-in of 300 %s leaves %d', async (currency, left, answers) => {
  store.dispatch({ type: 'LOGOUT' });
  store.dispatch(createCasinoBalanceForVenue('Aria', 'USD'));
  const getBalance = () => getCasinoBalances(store.getState())[0]!;
  store.dispatch(depositIntoCasinoBalance(getBalance().id, 1000, '2026-01-01T00:00:00Z'));
  open({ preset: { ...preset, currency, location: 'Aria' } });
  toggle('Paid from casino balance');
  answers.forEach(press);
  await wait(500);
  press('Start new session');
  expect(getBalanceFromTransactions(getBalance().transactions)).toBe(left);
});

/** In some time zones the two hours run past midnight. */
const nights = tonight.getDate() - twoHoursAgo.getDate();
/**
 * These are the labels of the days in the picker, which the rows below choose by.
 */
const [sunday, monday] = ['Sunday, March 1st, 2026', 'Monday, March 2nd, 2026'];
// The last column is the day of the month on which the session should end. Moving only the start
// to March 1st takes the end along, to the 1st, or to the 2nd where the two hours cross midnight.
// An end that was picked first, the 2nd, stays there when the start moves.
test.each([
  ['goes with the start', [[/Session starting time/, sunday]], 1 + nights],
  [
    'stays once it was picked',
    [
      [/Session end time/, monday],
      [/Session starting time/, sunday],
    ],
    2,
  ],
] as [string, [RegExp, string][], number][])('the end of a session of the past %s', async (_, picks, end) => {
  open({ completed: true });
  for (const [row, day] of picks) {
    fireEvent.click(screen.getByRole('button', { name: row }));
    await wait(500);
    fireEvent.click(screen.getByRole('radio', { name: day }));
    // The picker wants two confirmations. The button is looked up anew for each, and the time of
    // day is left as it was.
    for (const name of ['Confirm', 'Confirm']) press(name);
    await wait(500);
  }
  press('Add new session');
  const [session] = getCreated();
  // `setDate` changes the copy and returns milliseconds, hence the outer `Date`. The local time of
  // day is kept.
  const on = (day: number, time: Date) => new Date(new Date(time).setDate(day));
  expect(new Date(session!.start)).toEqual(on(1, twoHoursAgo));
  expect(new Date(session!.end!)).toEqual(on(end, tonight));
});

// An end alone puts the start two hours before it: 16:00 gives 14:00. A cashout alone means that
// the session is over, so it runs from 18:00 until now. A start alone leaves the session running,
// unless it is said to be completed, which ends it now.
test.each([
  [{ end: '2026-03-07T16:00:00Z' }, '14:00', '16:00'],
  [{ cashout: '500' }, '18:00', '20:00'],
  [{ start: '2026-03-07T13:00:00Z', completed: true }, '13:00', '20:00'],
  [{ start: '2026-03-07T13:00:00Z' }, '13:00', undefined],
])('of the spoken %j the session lasts from %s to %s', async (said, start, end) => {
  open({ voiceData: { type: 'Cashgame', buyin: '350', ...said } });
  // The caption of the button already tells whether the form took the session as completed; with
  // the wrong one this lookup throws.
  press(end ? 'Add new session' : 'Start new session');
  const at = (time: string | undefined) => time && new Date(`2026-03-07T${time}:00Z`);
  const [session] = getCreated();
  expect([new Date(session!.start), session!.end && new Date(session!.end)]).toEqual([at(start), at(end)]);
  expect(session!.expenses).toMatchObject([{ amount: 350 }]);
});
