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
import type { Session } from './types';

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
  const joined = joinSessions(later, earlier);
  expect(joinSessions(joined, earlier)).toBe(joined);
  expect(joinSessions(joined, later)).toBe(joined);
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

test('keeps a rate with the currencies that it leads through', () => {
  const abroad = { ...begun, exchangeRateOverride: 1.1, exchangeRateOverrideCurrency: 'EUR' };
  const one = change(abroad, { exchangeRateOverride: 25, exchangeRateOverrideCurrency: 'CZK' });
  const other = change(abroad, { exchangeRateOverride: 1.2 });
  expect(join(one, other)).toMatchObject({ exchangeRateOverride: 1.2, exchangeRateOverrideCurrency: 'EUR' });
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
