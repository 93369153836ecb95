import { aHand } from '@/domain/hand/aHand';
import { getBalanceFromTransactions } from '@/domain/money';
import { createBustEvent, createCashoutEvent, type Session } from '@/domain/session';
import { anExpense, aSession } from '@/domain/session/aSession';
import { createBankroll, getBankrollBalances, getBankrolls } from '@/state/bankrolls';
import {
  bookForSession,
  createCasinoBalanceForVenue,
  depositIntoCasinoBalance,
  getCasinoBalances,
} from '@/state/casino-balances';
import { getHands, saveHand } from '@/state/hands';
import { addSession, editSession, getSessionById } from '@/state/sessions';
import { store } from '@/state/store';
import { createSession } from '../create/createSession';
import type { SessionFields } from '../fields';
import { readSession, saveEdit } from './edit';

const at = (time: string) => new Date(`2026-03-07T${time}:00Z`);
const start = at('18:00').toISOString();
const end = at('23:00').toISOString();

const read = (id: string) => getSessionById(store.getState(), id)!;
const edit = (id: string, changed: Partial<SessionFields>, opened = read(id)) => {
  const fields = { ...readSession(opened, store.getState()), ...changed };
  const bankroll = getBankrolls(store.getState()).find((each) => each.id === fields.bankrollId)!;
  store.dispatch(saveEdit(opened, { changed, fields, bankroll, exchangeRate: '1' }));
  return read(id);
};

function keepMoney(venue: string, amount: number) {
  store.dispatch(createCasinoBalanceForVenue(venue, 'USD'));
  const { id } = getCasinoBalances(store.getState()).find((balance) => balance.venue === venue)!;
  store.dispatch(depositIntoCasinoBalance(id, amount, '2026-01-01T00:00:00Z'));
}
const getBalances = () =>
  getCasinoBalances(store.getState()).map(({ transactions }) => getBalanceFromTransactions(transactions));

test('all that is entered stands in the editor, and all that is corrected there', () => {
  store.dispatch(createBankroll('Abroad', 'GBP', 0, 'abroad'));
  const bankroll = getBankrolls(store.getState()).find(({ id }) => id === 'abroad')!;
  const entered: SessionFields = {
    ...{ location: 'Aria', game: 'Pot Limit Omaha', currency: 'EUR', stake: '5/10', tableSize: 6 },
    ...{ bankrollId: 'abroad', buyin: '150', paysFromBalance: false, cashout: '' },
    ...{ start: at('18:00'), end: at('23:00'), mttName: 'Opener', startingStack: '900', startingDay: '1A' },
    ...{ isMultiDay: true, isBounty: true, isAddon: true, entries: '90', rank: '7' },
  };
  const references = { tournamentReference: 'a', tournamentStopReference: 'b', tournamentDayReference: 'c' };
  const origin = { ...references, bannerUrl: 'd', packageId: 'e', packageTournamentId: 'f' };
  const given = { id: 'whole', bankroll, exchangeRate: '1.2', origin: { ...origin, stakerIds: ['joe'] } };
  const session = createSession('Tournament', entered, given);
  const rate = { exchangeRateOverride: 1.2, exchangeRateOverrideCurrency: 'GBP' };
  expect(session).toMatchObject({ ...origin, ...rate, followerWhitelist: ['joe'], environment: 'Live' });
  store.dispatch(addSession(session));
  expect(readSession(read('whole'), store.getState())).toMatchObject(entered);

  const corrected: SessionFields = {
    ...{ location: 'Rio', game: 'Razz', currency: 'USD', stake: '1/2', tableSize: 8, handsPerHour: '40' },
    ...{
      bankrollId: getBankrolls(store.getState())[0]!.id,
      buyin: '160',
      paysFromBalance: false,
      cashout: '',
    },
    ...{ start: at('17:00'), end: at('22:00'), mttName: 'Closer', startingStack: '800', startingDay: '1B' },
    ...{ isMultiDay: false, isBounty: false, isAddon: false, entries: '80', rank: '6' },
  };
  edit('whole', corrected);
  expect(readSession(read('whole'), store.getState())).toEqual(corrected);
});

// Bought in for 300 of the 1,000 at the first venue, and paid 450 back in: 1,150 there, 2,000 at the other.
test.each<[string, Partial<SessionFields>, [number, number]]>([
  ['nothing', {}, [1150, 2000]],
  ['the buy-in', { buyin: '500' }, [950, 2000]],
  ['the start', { start: at('17:00') }, [1150, 2000]],
  ['the end', { end: at('22:00') }, [1150, 2000]],
  ['who paid', { paysFromBalance: false }, [1450, 2000]],
  ['the start and who paid', { start: at('17:00'), paysFromBalance: false }, [1450, 2000]],
  ['the venue', { location: 'Lakeside' }, [1000, 2150]],
  ['the currency', { currency: 'EUR' }, [1000, 2000]],
])('an edit of %s leaves each venue with what is there', (what, changes, balances) => {
  store.dispatch({ type: 'LOGOUT' });
  keepMoney('Harbour', 1000);
  keepMoney('Lakeside', 2000);
  const session = aSession({
    id: what,
    location: 'Harbour',
    start,
    end,
    expenses: [anExpense(300, { timestamp: start })],
    events: [createCashoutEvent({ timestamp: end, amount: 450 })],
  });
  store.dispatch(addSession(session));
  store.dispatch(bookForSession({ session, type: 'WITHDRAWAL', amount: 300, moment: start }));
  store.dispatch(bookForSession({ session, type: 'DEPOSIT', amount: 450, moment: end }));

  const edited = edit(what, changes);
  expect(getBalances()).toEqual(balances);
  // The same edit once more finds its bookings again.
  edit(what, {});
  expect(getBalances()).toEqual(balances);
  expect(new Date(edited.expenses[0]!.timestamp)).toEqual(changes.start ?? at('18:00'));
  expect(new Date(edited.events![0]!.timestamp)).toEqual(changes.end ?? at('23:00'));
});

test.each<[string, number, number, Partial<SessionFields>, number]>([
  ['a week earlier', -7 * 24, 0, {}, 500],
  ['to another day, for longer', 24, 1, {}, 500],
  ['to where the next entry was', 2, 0, {}, 500],
  ['to where the next entry was, paid in cash', -2, 0, { paysFromBalance: false }, 800],
])('what happened in a session goes with it %s, and what it booked', (id, hours, more, changes, balance) => {
  store.dispatch({ type: 'LOGOUT' });
  keepMoney('Harbour', 1000);
  const rebuy = anExpense(200, { timestamp: at('20:00').toISOString() });
  const expenses = [anExpense(300, { id: 'buy-in', timestamp: start }), rebuy];
  const session = aSession({ id, location: 'Harbour', start, end, expenses });
  store.dispatch(addSession(session));
  store.dispatch(saveHand({ ...aHand({ id }), sessionId: id, timestamp: at('20:30').getTime() }));
  for (const { amount, timestamp } of expenses) {
    store.dispatch(bookForSession({ session, type: 'WITHDRAWAL', amount, moment: timestamp }));
  }

  const later = (moment: string | Date, by = hours) => new Date(new Date(moment).getTime() + by * 3_600_000);
  const moved = edit(id, { start: later(start), end: later(end, hours + more), ...changes });
  expect(new Date(moved.expenses[1]!.timestamp)).toEqual(later(rebuy.timestamp));
  const hand = getHands(store.getState()).find((each) => each.id === id);
  expect(new Date(hand!.timestamp)).toEqual(later(at('20:30')));
  expect(getBalances()).toEqual([balance]);
  const { timestamp } = moved.expenses[1]!;
  store.dispatch(bookForSession({ session: moved, type: 'WITHDRAWAL', amount: 0, moment: timestamp }));
  expect(getBalances()).toEqual([balance + 200]);
});

test('a start that moves to the moment of another cost leaves that cost its own booking', () => {
  store.dispatch({ type: 'LOGOUT' });
  keepMoney('Harbour', 1000);
  const food = anExpense(20, { category: 'food', timestamp: at('19:00').toISOString() });
  const expenses = [anExpense(300, { id: 'buy-in', timestamp: start }), food];
  const session = aSession({ id: 'moved', location: 'Harbour', start, end, expenses });
  store.dispatch(addSession(session));
  store.dispatch(bookForSession({ session, type: 'WITHDRAWAL', amount: 300, moment: start }));
  store.dispatch(bookForSession({ session, type: 'WITHDRAWAL', amount: 20, moment: food.timestamp }));

  edit('moved', { start: at('19:00') });
  expect(getBalances()).toEqual([680]);
  edit('moved', { paysFromBalance: false });
  expect(getBalances()).toEqual([980]);
});

const nextWeek = { start: '2026-03-14T18:00:00Z', end: '2026-03-14T23:00:00Z' };
const cashout = createCashoutEvent({ timestamp: '2026-03-07T23:00:00Z', amount: 900 });
const inEuros = { currency: 'EUR', exchangeRateOverride: 1.2345, exchangeRateOverrideCurrency: 'USD' };
test.each<[string, Partial<SessionFields>, Partial<Session>, Partial<Session>?]>([
  ['its end', { start: at('17:00') }, { end: '2026-03-07T23:00:00Z', events: [cashout] }],
  ['its buy-in', { stake: '2/5' }, { expenses: [anExpense(500, { timestamp: '2026-03-07T18:00:00Z' })] }],
  ['its currency', { game: 'Omaha' }, inEuros],
  ['its day', { game: 'Omaha' }, nextWeek],
  // The player saw both times on the old one.
  [
    'its day, too',
    { end: at('22:00') },
    nextWeek,
    { start: '2026-03-07T18:00:00Z', end: '2026-03-07T22:00:00Z' },
  ],
])('an edit leaves what another device changed meanwhile: %s', (id, changed, meanwhile, left = meanwhile) => {
  store.dispatch(addSession(aSession({ id, start, end: 'start' in changed ? undefined : end })));
  const opened = read(id);
  store.dispatch(editSession(id, meanwhile));
  expect(edit(id, changed, opened)).toMatchObject(left);
  expect(readSession(read(id), store.getState())).toMatchObject(changed);
});

test('a session counts in the bankroll that it is moved to', () => {
  store.dispatch(createBankroll('Trip', 'USD', 100, 'trip'));
  store.dispatch(addSession(aSession({ id: 'moved money', end, expenses: [anExpense(30)] })));
  edit('moved money', { bankrollId: 'trip' });
  expect(getBankrollBalances(store.getState()).get('trip')).toBe(70);
});

test('a corrected place is told by the bust, too', () => {
  const events = [createBustEvent({ timestamp: end, finishedPlace: 4 })];
  store.dispatch(addSession(aSession({ id: 'placed', type: 'Tournament', end, events, tournamentRank: 4 })));
  expect(edit('placed', { rank: '5' })).toMatchObject({ tournamentRank: 5, events: [{ finishedPlace: 5 }] });
});

test.each<[string, Partial<Session>, number[]]>([
  ['a session without expenses gets a whole buy-in', { expenses: [] }, [200]],
  ['a meal is no buy-in', { expenses: [anExpense(15, { category: 'food' })] }, [200, 15]],
  ['a later rebuy stays', { expenses: [anExpense(100), anExpense(50)] }, [200, 50]],
])('%s', (id, fields, amounts) => {
  store.dispatch(addSession(aSession({ id, ...fields })));
  const { expenses } = edit(id, { buyin: '200' });
  expect(expenses.map(({ amount }) => amount)).toEqual(amounts);
  expect(expenses[0]).toMatchObject({ id: expect.any(String), category: 'rebuy' });
});
