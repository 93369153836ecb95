import { act, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentType } from 'react';
import { getBalanceFromTransactions } from '@/domain/money';
import { createBreakEvent } from '@/domain/session';
import { anExpense, aSession } from '@/domain/session/aSession';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { toISO } from '@/domain/time';
import {
  createCasinoBalanceForVenue,
  deleteCasinoBalance,
  getCasinoBalances,
  setCasinoBalance,
} from '@/state/casino-balances';
import { addSession, deleteSession, getSessionById, getSessionsRaw } from '@/state/sessions';
import { store } from '@/state/store';
import { isNamed, navigation, renderInApp } from '../../../../test/render';
import { AddBreakScreen } from './AddBreakScreen';
import { AddChipsScreen } from './AddChipsScreen';
import { AddonScreen } from './AddonScreen';
import { BagScreen } from './BagScreen';
import { BountyScreen } from './BountyScreen';
import { CreatePostScreen } from './CreatePostScreen';
import { ExpenseScreen } from './ExpenseScreen';
import { FinishSessionScreen } from './FinishSessionScreen';
import { ManageStakingScreen } from './ManageStakingScreen';
import { ReEnterScreen } from './ReEnterScreen';
import { ShipItScreen } from './ShipItScreen';

const at = (time: string) => toISO(new Date(`2024-06-01T${time}`));
const { goBack } = navigation;

const buyIn = anExpense(500, { id: 'buy-in', timestamp: at('18:00:00') });
const cashGame = { location: 'Aria', stake: '2/5', start: at('18:00:00'), expenses: [buyIn] };
const tournament = { ...cashGame, type: 'Tournament' } as const;

const current = () => getSessionById(store.getState(), 'session')!;
const balance = () => getBalanceFromTransactions(getCasinoBalances(store.getState())[0]!.transactions);

beforeEach(() => {
  sources.now = () => Date.parse(at('22:45:10')) + 300;
  store.dispatch({ type: 'RAW_SET_SESSIONS', sessions: [] });
  for (const { id } of getCasinoBalances(store.getState())) store.dispatch(deleteCasinoBalance(id));
  store.dispatch(createCasinoBalanceForVenue('Aria', 'USD'));
  store.dispatch(setCasinoBalance(getCasinoBalances(store.getState())[0]!.id, 1000, at('10:00:00')));
  goBack.mockClear();
});

const begin = (fields: Partial<Session>) => store.dispatch(addSession(aSession(fields)));

/** Opens a form on the session as it is now, as its openers do. */
function open(Screen: ComponentType<never>, params: object = {}) {
  const Form = Screen as ComponentType<{ route: object }>;
  const session = current();
  const { id: sessionId, currency, type: sessionType } = session;
  const all = { session, sessionId, currency, sessionType, stopAfterCashout: true, ...params };
  return renderInApp(<Form route={{ params: all }} />);
}
const press = (name: string | RegExp) => userEvent.click(screen.getByRole('button', { name }));
const flip = (name: string) => userEvent.click(screen.getByRole('switch', { name }));
const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name: isNamed(name) });
async function type(label: string, text: string) {
  await userEvent.clear(field(label));
  if (text) await userEvent.type(field(label), text);
}

describe('a cash-out', () => {
  const cashouts = () => (current().events ?? []).map((event) => 'amount' in event && event.amount);

  test.each([
    ['150', false, 150],
    ['150', true, 750],
    ['', false, 0],
  ])('of "%s", in big blinds: %s, ends the session with %d', async (text, isInBigBlinds, amount) => {
    begin(cashGame);
    open(FinishSessionScreen);
    await flip('Cashout to casino balance');
    if (isInBigBlinds) await flip('Cashout in big blinds');
    await type('Amount cashed', text);
    await userEvent.dblClick(screen.getByRole('button', { name: 'Cashout' }));
    expect(cashouts()).toEqual([amount]);
    expect(current().end).toBe(at('22:45:10'));
    expect(balance()).toBe(1000 + amount);
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test('that is no number saves nothing and keeps the form open', async () => {
    begin(cashGame);
    open(FinishSessionScreen);
    await type('Amount cashed', '.');
    await press('Cashout');
    expect([current().end, cashouts(), goBack.mock.calls]).toEqual([undefined, [], []]);
    await type('Amount cashed', '.5');
    await press('Cashout');
    expect(cashouts()).toEqual([0.5]);
  });

  test.each([
    ['takes its deposit along', '200', false, 1200],
    ['takes it back with an amount of 0', '0', false, 1000],
    ['takes it back where it no longer goes to the balance', '200', true, 1000],
  ])('that is corrected %s', async (_, text, isFlipped, left) => {
    begin(cashGame);
    const first = open(FinishSessionScreen);
    await flip('Cashout to casino balance');
    await type('Amount cashed', '150');
    await press('Cashout');
    first.unmount();

    open(FinishSessionScreen, { editCashoutId: current().events![0]!.id });
    if (isFlipped) await flip('Cashout to casino balance');
    await type('Amount cashed', text);
    await press('Save');
    expect([cashouts(), balance()]).toEqual([[Number(text)], left]);
  });
});

test('a session that another phone deleted meanwhile gets no rebuy, and the venue no booking', async () => {
  begin(cashGame);
  open(AddChipsScreen);
  await flip('Paid from casino balance');
  await type('Chips to add', '200');
  act(() => void store.dispatch(deleteSession('session')));
  await press('Add $200 chips');
  expect(getSessionsRaw(store.getState())[0]!.expenses).toEqual([buyIn]);
  expect(balance()).toBe(1000);
});

test('hundreds of digits that were pasted by mistake count as 0', async () => {
  begin(cashGame);
  open(AddChipsScreen);
  await userEvent.click(field('Chips to add'));
  await userEvent.paste('9'.repeat(400));
  await press('Add $0 chips');
  expect(current().expenses[1]!.amount).toBe(0);
});

test('chips added after the end open the session again, with the time since as a break', async () => {
  const cashout = { id: 'out', type: 'CASHOUT', amount: 90, timestamp: at('22:00:00') } as const;
  begin({ ...cashGame, events: [cashout], end: at('22:00:00') });
  open(AddChipsScreen);
  await flip('Paid from casino balance');
  await type('Chips to add', '200');
  await press('Add $200 chips');
  expect(current().end).toBeUndefined();
  expect(current().events).toMatchObject([
    cashout,
    { type: 'BREAK', minutes: 45, timestamp: at('22:00:10') },
  ]);
  expect(current().expenses[1]).toMatchObject({
    category: 'rebuy',
    amount: 200,
    timestamp: at('22:45:10'),
  });
  expect(balance()).toBe(800);

  screen.getByTestId('AddChipsScreen').remove();
  open(ExpenseScreen, { editExpenseId: current().expenses[1]!.id });
  await type('Rebuy', '300');
  await press('Save');
  expect(current().expenses[1]!.amount).toBe(300);
  expect(balance()).toBe(700);
});

test('two costs of one second keep a booking each, and a corrected one keeps what it was', async () => {
  const tip = { category: 'tip', text: 'Dealer', fromStack: true } as const;
  begin({ ...cashGame, expenses: [buyIn, anExpense(5, { id: 'tip', ...tip })] });
  for (const amount of ['10', '20']) {
    const form = open(ExpenseScreen, { category: 'varia' });
    await flip('Paid from casino balance');
    await userEvent.click(screen.getByRole('radio', { name: 'Door Fee' }));
    await type('Expense cost', amount);
    await press('Add');
    form.unmount();
  }
  expect(balance()).toBe(970);
  expect(current().expenses.slice(2)).toMatchObject([
    { category: 'door_fee', amount: 10, timestamp: at('22:45:10') },
    { category: 'door_fee', amount: 20, timestamp: at('22:45:11') },
  ]);

  open(ExpenseScreen, { editExpenseId: 'tip' });
  await type('Expense cost', '6');
  await press('Save');
  expect(current().expenses[1]).toMatchObject({ amount: 6, ...tip });
});

test('a tip from the stack is no new cost', async () => {
  begin(cashGame);
  open(ExpenseScreen);
  await type('Expense cost', '5');
  await userEvent.click(screen.getByRole('radio', { name: 'Paid from stack' }));
  await press('Add');
  expect(current().expenses[1]).toMatchObject({ amount: 5, fromStack: true });
});

test.each([
  [
    'an add-on',
    AddonScreen,
    'editAddonId',
    'Addon cost',
    () => current().expenses.slice(1),
    { fromStack: false },
  ],
  ['a bounty', BountyScreen, 'editBountyId', 'Bounty amount', () => current().bounties!, {}],
] as const)('%s keeps the amount that was typed last', async (_, Form, edited, label, getAll, others) => {
  begin(tournament);
  const first = open(Form);
  await type(label, '100');
  await press('Add');
  first.unmount();
  expect(getAll()).toMatchObject([{ amount: 100, ...others }]);
  open(Form, { [edited]: getAll()[0]!.id });
  await type(label, '120');
  await press('Save');
  expect(getAll()).toMatchObject([{ amount: 120, ...others }]);
});

const stack = { chipStack: 9, bigBlind: 8 };
const entrants = { playersLeft: 90, totalEntries: 300, lockedUp: 15 };
test.each<[string, 'events' | 'bounties' | 'expenses', ComponentType<never>, string, object]>([
  ['POST', 'events', CreatePostScreen, 'editPostId', { ...stack, ...entrants }],
  ['BREAK', 'events', AddBreakScreen, 'editBreakId', { ...stack, ...entrants, minutes: 3 }],
  ['BAGGED', 'events', BagScreen, 'editBagId', { ...entrants, chipsBagged: 9, bigBlind: 8, dayName: '2' }],
  [
    'BUSTED',
    'events',
    FinishSessionScreen,
    'editBustId',
    { amountCashed: 7, finishedPlace: 8, dayName: '2' },
  ],
  ['BOUNTY', 'bounties', BountyScreen, 'editBountyId', { ...stack, amount: 5 }],
  [
    'REBUY',
    'expenses',
    ReEnterScreen,
    'editReEnterId',
    { amount: 5, rebuyStack: 9, bigBlind: 8, dayName: '2' },
  ],
])('all that the form of a %s shows can be corrected', async (type, list, Form, edited, fields) => {
  const shown = { ...fields, text: 'Lost a flip' };
  const pictures = { imgUris: ['https://files.test/a.jpeg'], imgAspectRatios: [1.5] };
  const entry = { id: 'told', type, category: 'rebuy', timestamp: at('20:00:00'), ...shown, ...pictures };
  begin({ ...tournament, isMultiDay: true, expenses: [], [list]: [entry as never] });
  open(Form, { [edited]: 'told' });
  // A number gives way to what is typed, a text goes on.
  for (const box of screen.getAllByRole('textbox')) await userEvent.type(box, '1');
  await press('Remove');
  await userEvent.click(within(screen.getByRole('dialog')).getByRole('button', { name: 'Remove' }));
  await press('Save');
  const corrected = Object.entries(shown).map(([name, value]) => [
    name,
    typeof value === 'number' ? 1 : `${value}1`,
  ]);
  const none = { imgUris: [], imgAspectRatios: [] };
  expect(current()[list]).toMatchObject([{ ...Object.fromEntries(corrected), ...none }]);
});

test('a bust ends the tournament, and a re-entry opens it as often as shares were sold', async () => {
  const tournaments = [{ id: 't', bullets: [{}, {}] }];
  store.dispatch({ type: 'SAVE_PACKAGE', pkg: { id: 'p', tournaments, stakers: [] } } as never);
  begin({ ...tournament, packageId: 'p', packageTournamentId: 't' });
  const bust = open(FinishSessionScreen);
  await type('Finished place', '7');
  await type('Total players', '90');
  await press('Bust');
  const result = { tournamentRank: 7, nrOfTournamentPlayers: 90 };
  expect(current()).toMatchObject({ end: at('22:45:10'), ...result });
  bust.unmount();

  const correction = open(FinishSessionScreen, { editBustId: current().events![0]!.id });
  await type('Finished place', '8');
  await type('Amount cashed', '750');
  await press('Save');
  expect(current()).toMatchObject({ tournamentRank: 8, events: [{ amountCashed: 750 }] });
  correction.unmount();

  const reEntry = open(ReEnterScreen);
  await type('Re-enter amount', '550');
  await press('Re-enter');
  expect(current().end).toBeUndefined();
  expect(current().expenses[1]).toMatchObject({ amount: 550, timestamp: at('22:46:10') });
  reEntry.unmount();

  open(ReEnterScreen);
  expect(screen.getByRole('alert').textContent).toContain('all the bullets');
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Re-enter' }).disabled).toBe(true);
});

test.each<[string, ComponentType<never>, string, number | undefined]>([
  ['the winner', ShipItScreen, 'Ship it for $4000', 1],
  ['whoever is out', FinishSessionScreen, 'Bust', undefined],
])('the prize of %s goes to the venue', async (_, Form, button, finishedPlace) => {
  begin(tournament);
  open(Form);
  await flip('Cashout to casino balance');
  await type('Amount cashed', '4000');
  await press(button);
  expect(current().events).toMatchObject([{ type: 'BUSTED', amountCashed: 4000, finishedPlace }]);
  expect(balance()).toBe(5000);
});

test('a bag names the next day and lets the session rest', async () => {
  begin({ ...tournament, expenses: [{ ...buyIn, dayName: '1A' }] });
  open(BagScreen);
  await type('Chips bagged', '81500');
  await press('Bag');
  expect(current().pausedSince).toBe(at('22:45:11'));
  expect(current().events).toMatchObject([
    { type: 'BAGGED', chipsBagged: 81500, dayName: '2', timestamp: at('22:45:10') },
  ]);
});

test('a break of an hour and a half', async () => {
  begin(tournament);
  open(AddBreakScreen);
  await type('Break minutes', '+1 555 0123');
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Post' }).disabled).toBe(true);
  await userEvent.click(screen.getByRole('tab', { name: 'Hours' }));
  await type('Break hours', '1.5');
  await press('Post');
  expect(current().events).toMatchObject([{ type: 'BREAK', minutes: 90, timestamp: at('22:45:10') }]);
});

test('a break remembered after the end lies within the session', async () => {
  begin({ ...cashGame, end: at('22:00:00') });
  open(AddBreakScreen);
  await type('Break minutes', '30');
  await press('Post');
  expect(current().events).toMatchObject([{ type: 'BREAK', minutes: 30, timestamp: at('21:30:00') }]);
});

test('all breaks of a session that has ended fit into it', async () => {
  const pause = createBreakEvent({ minutes: 200, timestamp: at('18:10:00') });
  begin({ ...cashGame, events: [pause], end: at('22:00:00') });
  const button = (name: string) => screen.getByRole<HTMLButtonElement>('button', { name });
  const added = open(AddBreakScreen);
  for (const [minutes, isTooLong] of [
    ['41', true],
    ['40', false],
  ] as const) {
    await type('Break minutes', minutes);
    expect(button('Post').disabled).toBe(isTooLong);
  }
  added.unmount();
  open(AddBreakScreen, { editBreakId: pause.id });
  await type('Break minutes', '240');
  expect(button('Save').disabled).toBe(false);
});

describe('the stakes of a session', () => {
  const stakes = () => ['Stakes incoming', 'Stakes outgoing'].map((name) => field(name).value);
  const cashout = { id: 'out', type: 'CASHOUT', amount: 3000, timestamp: at('22:00:00') } as const;

  test('follow the share as it is typed', async () => {
    begin({
      ...cashGame,
      expenses: [anExpense(1000), anExpense(40, { category: 'food' })],
      events: [cashout],
    });
    open(ManageStakingScreen);
    await type('Action sold (%)', '50');
    await type('Markup', '1.2');
    expect(stakes()).toEqual(['600', '1500']);
    expect(screen.getByText('You owe your stakers $900.00.')).toBeTruthy();
    await flip('Include expenses in staking');
    expect(stakes()).toEqual(['624', '1500']);
  });

  test('are kept as what came in and what goes out', async () => {
    begin({ ...cashGame, events: [cashout], end: at('22:00:00') });
    open(ManageStakingScreen);
    await type('Markup', '1.2');
    await type('Stakes incoming', '300');
    await type('Stakes outgoing', '700');
    await press('Save');
    await userEvent.click(within(screen.getByRole('dialog')).getByRole('button', { name: 'Save' }));
    expect(current().PBT).toMatchObject({ stakeIn: 300, stakeOut: 700, markup: 1.2 });
  });

  test('stay as they were typed by hand until the share changes', async () => {
    const PBT = { stakeMode: 'sold', stakeIn: 555, stakeOut: 1500, markup: 1.2 } as const;
    begin({ ...cashGame, expenses: [anExpense(1000)], events: [cashout], PBT });
    open(ManageStakingScreen);
    await userEvent.click(field('Action sold (%)'));
    await userEvent.tab();
    expect(stakes()).toEqual(['555', '1500']);
  });
});
