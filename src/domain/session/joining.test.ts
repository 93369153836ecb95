import { sources } from '../sources';
import { toISO } from '../time';
import { anExpense, aSession } from './aSession';
import {
  createBreakEvent,
  createCashoutEvent,
  getBreakMinutes,
  getCashout,
  getSumOfExpensesIncludingRebuys,
  joinSessions,
  noteSessionChange,
} from './index';
import type { Moment, Session } from './types';

let time = 0;
beforeEach(() => {
  time = 1000;
  sources.now = () => time;
});
const change = (session: Session, fields: Partial<Session>): Session => {
  time += 1000;
  return noteSessionChange(session, { ...session, ...fields, lastUpdatedAt: time });
};
/** What both devices hold in the end, whichever copy comes last. */
function join(one: Session, other: Session): Session {
  const [later, earlier] = one.lastUpdatedAt! > other.lastUpdatedAt! ? [one, other] : [other, one];
  const joined = joinSessions({ earlier, later });
  expect(joinSessions({ earlier, later: joined })).toBe(joined);
  expect(joinSessions({ earlier: later, later: joined })).toBe(joined);
  return joined;
}
const begun = aSession({ expenses: [anExpense(100)], lastUpdatedAt: 1000 });

test('keeps the money that two phones entered into one session', () => {
  const one = change(begun, { expenses: [...begun.expenses, anExpense(50)], note: 'tired' });
  const other = change(begun, { expenses: [...begun.expenses, anExpense(70)], location: 'Aria' });
  const joined = join(one, other);
  expect(joined).toMatchObject({ note: 'tired', location: 'Aria' });
  expect(getSumOfExpensesIncludingRebuys(joined)).toBe(220);
});

test('keeps a removed rebuy away, and a corrected amount', () => {
  const rebuys = change(begun, { expenses: [anExpense(100), anExpense(50), anExpense(70)] });
  const one = change(rebuys, { expenses: rebuys.expenses.filter(({ amount }) => amount !== 50) });
  const other = change(rebuys, {
    expenses: rebuys.expenses.map((each) => (each.amount === 70 ? { ...each, amount: 80 } : each)),
  });
  const last = change(one, { note: 'late' });
  expect(getSumOfExpensesIncludingRebuys(join(last, other))).toBe(180);
});

test('keeps a rebuy away that came back by a correction and was removed again', () => {
  const rebuys = change(begun, { expenses: [anExpense(100), anExpense(50)] });
  const without = ({ expenses }: Session, amount: number) => ({
    expenses: expenses.filter((each) => each.amount !== amount),
  });
  const corrected = rebuys.expenses.map((each) => (each.amount === 50 ? { ...each, amount: 80 } : each));
  const both = join(change(rebuys, without(rebuys, 50)), change(rebuys, { expenses: corrected }));
  expect(getSumOfExpensesIncludingRebuys(both)).toBe(180);
  const one = change(both, without(both, 80));
  const other = change(both, { expenses: [...both.expenses, anExpense(70)] });
  expect(getSumOfExpensesIncludingRebuys(join(one, other))).toBe(170);
});

test('notes no more than the latest removals', () => {
  let session = begun;
  for (let at = 0; at < 300; at++) {
    const more = change(session, { expenses: [...begun.expenses, anExpense(50, { id: `${at}` })] });
    session = change(more, { expenses: begun.expenses });
  }
  expect(session.removed).toHaveLength(200);
  expect(session.removed![0]!.id).toBe('299');
  const other = change(change(begun, { expenses: [anExpense(70, { id: 'last' })] }), { expenses: [] });
  const both = join(change(session, { note: 'late' }), other);
  expect(change(both, { expenses: [] }).removed).toContainEqual(expect.objectContaining({ id: 'last' }));
});

test('ends a session once that was ended on two phones', () => {
  const end = (at: string, amount: number) =>
    change(begun, {
      end: at,
      events: [
        createBreakEvent({ timestamp: '2024-06-01T19:00:00Z', minutes: amount / 10 }),
        createCashoutEvent({ timestamp: at, amount }),
      ],
    });
  const joined = join(end('2024-06-01T23:00:00Z', 300), end('2024-06-01T23:05:00Z', 310));
  expect(joined.end).toBe('2024-06-01T23:05:00Z');
  expect(getCashout(joined)).toBe(310);
  expect(joined.events).toHaveLength(2);
});

test('ends a pause that the other phone did not know of, or knew no session for any more', () => {
  const paused = change(begun, { pausedSince: '2024-06-01T22:50:00Z' });
  const ended = change(begun, { end: '2024-06-01T23:00:00Z' });
  const joined = join(ended, paused);
  expect(joined).not.toHaveProperty('pausedSince');
  expect(getBreakMinutes(joined)).toBe(10);
  const late = join(ended, change(begun, { pausedSince: '2024-06-01T23:10:00Z' }));
  expect([late.pausedSince, getBreakMinutes(late)]).toEqual([undefined, 0]);
});

const pausedAt = '2024-06-01T20:00:00Z';
test.each<[string, [number, number], ['one' | 'two', number, string?][], number]>([
  ['until the first of them said that play went on', [60, 63], [], 60],
  ['whichever was sent last', [63, 60], [], 60],
  ['as corrected', [60, 63], [['two', 75]], 75],
  [
    'as corrected last',
    [60, 63],
    [
      ['one', 80],
      ['two', 75],
    ],
    75,
  ],
  ['also with another start', [60, 63], [['two', 50, '2024-06-01T20:10:00Z']], 50],
])('a pause that two phones ended is one break, %s', (_, [first, second], corrections, minutes) => {
  const paused = change(begun, { pausedSince: pausedAt });
  const resume = (length: number) =>
    change(paused, {
      pausedSince: undefined,
      events: [createBreakEvent({ timestamp: pausedAt, minutes: length })],
    });
  const phones = { one: resume(first), two: resume(second) };
  const sent = phones.two;
  // Neither has heard of the other, and both go on.
  for (const [phone, length, timestamp = pausedAt] of corrections) {
    const events = phones[phone].events!.map((event) => ({ ...event, minutes: length, timestamp }));
    phones[phone] = change(phones[phone], { events });
  }
  const rebuy = (phone: 'one' | 'two') =>
    change(phones[phone], { expenses: [...begun.expenses, anExpense(50, { id: phone })] });
  const known = join(rebuy('one'), sent);
  const joined = join(rebuy('two'), known);
  expect([getBreakMinutes(joined), getSumOfExpensesIncludingRebuys(joined)]).toEqual([minutes, 200]);
});

test.each([
  ['a week earlier', 7, 0],
  ['to another day, for longer', 1, 30],
  ['to no other day, but longer', 0, 30],
])('a cash-out entered anew holds, though the other phone moves the session %s', (_, days, minutes) => {
  const [start, end] = ['2024-06-01T18:00:00Z', '2024-06-01T23:00:00Z'];
  const old = createCashoutEvent({ timestamp: end, amount: 440 });
  const rebuy = anExpense(50, { timestamp: '2024-06-01T20:00:00Z' });
  const played = change(begun, { start, end, events: [old], expenses: [...begun.expenses, rebuy] });
  const corrected = createCashoutEvent({ timestamp: '2024-06-01T23:10:00Z', amount: 41 });
  const runs = change(played, { end: undefined, events: [], expenses: begun.expenses });
  const anew = change(runs, { end: corrected.timestamp as string, events: [corrected] });

  const move = (moment: Moment, more = 0) =>
    toISO(new Date(moment).getTime() - days * 24 * 3_600_000 + more * 60_000);
  const times = { start: move(start), end: move(end, minutes) };
  const moved = change(played, {
    ...times,
    expenses: played.expenses.map((each) => ({ ...each, timestamp: move(each.timestamp) })),
    events: [{ ...old, timestamp: times.end }],
  });
  const joined = join(moved, anew);
  expect([getCashout(joined), getSumOfExpensesIncludingRebuys(joined)]).toEqual([41, 100]);
  expect([joined.start, toISO(joined.end!)]).toEqual([times.start, move(corrected.timestamp)]);
  expect(joined.events).toMatchObject([{ timestamp: joined.end }]);
  // Until it is entered anew, the session runs again.
  expect(join(moved, runs)).not.toHaveProperty('end');
});

test('keeps a rate with the currencies that it leads through', () => {
  const abroad = { ...begun, exchangeRateOverride: 1.1, exchangeRateOverrideCurrency: 'EUR' };
  const one = change(abroad, { exchangeRateOverride: 25, exchangeRateOverrideCurrency: 'CZK' });
  const other = change(abroad, { exchangeRateOverride: 1.2 });
  expect(join(one, other)).toMatchObject({ exchangeRateOverride: 1.2, exchangeRateOverrideCurrency: 'EUR' });
});

test('shows nobody a session that was restricted last', () => {
  const hidden = change(begun, { public: false, showOnProfile: false });
  const forAll = change(hidden, { public: true, showOnProfile: true });
  const forSome = change(hidden, { public: true, followerWhitelist: ['bob'] });
  const { showOnProfile, followerWhitelist } = join(forSome, forAll);
  expect([showOnProfile, followerWhitelist]).toEqual([false, ['bob']]);
});

test('keeps a corrected bounty that was imported without an id', () => {
  const bounty = (amount: number) => ({ amount, timestamp: begun.start });
  const imported = { ...begun, bounties: [bounty(50), bounty(60)] };
  const one = change(imported, { bounties: [bounty(50), bounty(70)] });
  const other = change(imported, { bounties: [...imported.bounties, { ...bounty(80), id: 'new' }] });
  expect(
    join(one, other)
      .bounties!.map(({ amount }) => amount)
      .sort(),
  ).toEqual([50, 70, 80]);
});

test('takes what the other phone entered meanwhile along to another day', () => {
  const [start, end, later] = ['2024-06-01T18:00:00Z', '2024-06-01T23:00:00Z', '2024-06-01T23:10:00Z'];
  const played = { ...begun, end, events: [createCashoutEvent({ timestamp: end, amount: 300 })] };
  const aWeekEarlier = (moment: string) => toISO(new Date(moment).getTime() - 7 * 24 * 3_600_000);
  const moved = change(played, {
    start: aWeekEarlier(start),
    end: aWeekEarlier(end),
    expenses: [anExpense(100, { timestamp: aWeekEarlier(start) })],
    events: played.events.map((event) => ({ ...event, timestamp: aWeekEarlier(end) })),
  });
  const rebuy = anExpense(50, { timestamp: '2024-06-01T20:00:00Z' });
  const entered = change(played, { end: later, expenses: [...played.expenses, rebuy] });
  for (const joined of [join(moved, entered), join(change(moved, { note: 'late' }), entered)]) {
    expect(joined.expenses.map(({ timestamp }) => timestamp)).toEqual(
      [start, rebuy.timestamp].map(aWeekEarlier),
    );
    expect([joined.start, joined.end]).toEqual([start, later].map(aWeekEarlier));
  }
});

test('lets a session run again that one phone opened', () => {
  const ended = change(begun, { end: '2024-06-01T23:00:00Z' });
  const one = change(ended, { end: undefined });
  const other = change(ended, { note: 'over' });
  expect(join(one, other)).not.toHaveProperty('end');
});
