import { anExpense, aSession } from '@/domain/session/aSession';
import type { Session, SessionEvent } from '@/domain/session/types';
import { addSession, getSessionById } from '../sessions';
import { store } from '../store';
import {
  createCasinoBalanceForVenue,
  depositIntoCasinoBalance,
  getCasinoBalances,
  removeTimelineEvent,
  removeTimelineExpense,
  withdrawFromCasinoBalance,
} from '.';

const at = (time: string) => `2024-06-01T${time}:00Z`;
const event = (type: SessionEvent['type'], time: string, fields = {}) =>
  ({ id: `${type} ${time}`, type, timestamp: at(time), ...fields }) as SessionEvent;
const buyin = anExpense(100, { id: 'buyin', timestamp: at('18:00') });
const rebuy = anExpense(100, { id: 'rebuy', timestamp: at('20:45') });

let count = 0;
function play(fields: Partial<Session>): Session {
  const id = `s${++count}`;
  store.dispatch(addSession(aSession({ expenses: [buyin], ...fields, id })));
  return getSessionById(store.getState(), id)!;
}
const left = ({ id }: Session) => {
  const { end, events = [], expenses } = getSessionById(store.getState(), id)!;
  return {
    end: end && new Date(end).toISOString().slice(11, 16),
    ids: [...events, ...expenses].map((one) => one.id),
  };
};

const cashout = event('CASHOUT', '23:00', { amount: 250 });
const post = event('POST', '21:00');
const dinner = event('BREAK', '20:00', { minutes: 45 });
test.each<[string, Partial<Session>, SessionEvent, string | undefined]>([
  ['a cash-out lets the session run again', { end: at('23:00'), events: [cashout] }, cashout, undefined],
  ['a post leaves the end where it was', { end: at('23:00'), events: [post, cashout] }, post, '23:00'],
  ['an end that nothing tells of stays', { end: at('22:00'), events: [post] }, post, '22:00'],
  ['so it does without a break', { end: at('22:00'), events: [dinner] }, dinner, '22:00'],
  ['a running session runs on without a break', { events: [dinner] }, dinner, undefined],
])('removing an event: %s', (_, fields, removed, end) => {
  const session = play(fields);
  store.dispatch(removeTimelineEvent(session.id, removed));
  expect(left(session).end).toBe(end);
  expect(left(session).ids).not.toContain(removed.id);
});

test('the place of a removed bust gives way to the one before', () => {
  const first = event('BUSTED', '20:00', { finishedPlace: 60 });
  const second = event('BUSTED', '23:00', { finishedPlace: 5 });
  const session = play({ end: at('23:00'), tournamentRank: 5, events: [first, second] });
  const place = () => getSessionById(store.getState(), session.id)!.tournamentRank;
  store.dispatch(removeTimelineEvent(session.id, second));
  expect(place()).toBe(60);
  store.dispatch(removeTimelineEvent(session.id, first));
  expect(place()).toBeUndefined();
});

test.each([
  ['the rest that began with it', '2024-06-01T22:00:01Z', undefined],
  ['no other pause', at('22:30'), at('22:30')],
])('a removed bag takes back %s', (_, pausedSince, left) => {
  const bag = event('BAGGED', '22:00');
  const session = play({ pausedSince, events: [bag] });
  store.dispatch(removeTimelineEvent(session.id, bag));
  expect(getSessionById(store.getState(), session.id)!.pausedSince).toBe(left);
});

test('without a re-entry the tournament ends at the bust again, and the time away is gone', () => {
  const bust = event('BUSTED', '20:00');
  const away = event('BREAK', '20:00', { id: 'away', minutes: 45 });
  const session = play({ events: [bust, away], expenses: [buyin, rebuy] });
  store.dispatch(removeTimelineExpense(session.id, rebuy));
  expect(left(session)).toEqual({ end: '20:00', ids: [bust.id, 'buyin'] });
});

test('a rebuy right after dinner leaves the dinner', () => {
  const session = play({ events: [dinner], expenses: [buyin, rebuy] });
  store.dispatch(removeTimelineExpense(session.id, rebuy));
  expect(left(session)).toEqual({ end: undefined, ids: [dinner.id, 'buyin'] });
});

test('what was booked on the venue goes with a win, a rebuy and a cost, and nothing else does', () => {
  const win = event('BUSTED', '23:00', { amountCashed: 900, finishedPlace: 1 });
  const meal = anExpense(30, { id: 'meal', category: 'food', timestamp: at('23:00') });
  const session = play({ end: at('23:00'), events: [win], expenses: [buyin, rebuy, meal] });
  store.dispatch(createCasinoBalanceForVenue('Aria', 'USD'));
  const balance = getCasinoBalances(store.getState())[0]!;
  store.dispatch(depositIntoCasinoBalance(balance.id, 500, at('12:00')));
  store.dispatch(withdrawFromCasinoBalance(balance.id, 100, rebuy.timestamp, undefined, session.id));
  store.dispatch(depositIntoCasinoBalance(balance.id, 900, at('23:00'), undefined, session.id));
  store.dispatch(withdrawFromCasinoBalance(balance.id, 30, at('23:00'), undefined, session.id));
  const amounts = () => getCasinoBalances(store.getState())[0]!.transactions.map(({ amount }) => amount);

  expect(amounts()).toEqual([30, 900, 100, 500]);
  store.dispatch(removeTimelineEvent(session.id, win));
  expect(amounts()).toEqual([30, 100, 500]);
  store.dispatch(removeTimelineExpense(session.id, meal));
  store.dispatch(removeTimelineExpense(session.id, rebuy));
  expect(amounts()).toEqual([500]);
});
