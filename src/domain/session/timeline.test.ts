import type { Hand } from '../hand/types.ts';
import { toISO } from '../time/index.ts';
import { anExpense, aSession } from './aSession.ts';
import {
  createBagEvent,
  createBreakEvent,
  createBustEvent,
  createCashoutEvent,
  createPostEvent,
  findFreeMoment,
  getBreakIdForReEntryId,
  getBreakVisualizationMethod,
  getCurrentDayName,
  getDerivedEndDate,
  getLatestTimelineElementWithSequentialRequirement,
  getMaxCollapsedIndex,
  getTimelineElements,
  type SessionEvent,
} from './index.ts';

/** A moment of the first day; hours from 24 on are the next one's. */
const at = (time: string) => {
  const [hours, minutes] = time.split(':').map(Number);
  return toISO(new Date(2024, 5, 1, hours, minutes));
};
const entry = (time: string, id = 'entry') => anExpense(100, { id, timestamp: at(time) });
const bust = (time: string) => createBustEvent({ timestamp: at(time) });
const pause = (time: string, minutes: number) => createBreakEvent({ timestamp: at(time), minutes });

test('everything stands in one line, newest first; at the same moment events go first, then expenses', () => {
  const timestamp = at('20:00');
  const hand = { id: 'hand', timestamp: new Date(at('20:30')).getTime() } as Hand;
  const session = aSession({
    events: [createPostEvent({ timestamp: new Date(timestamp) })],
    expenses: [entry('20:00'), entry('18:00')],
    bounties: [{ amount: 5, timestamp }],
    hands: ['hand', 'lost'],
  });
  expect(getTimelineElements(session, [hand]).map(({ type }) => type)).toEqual([
    'HAND',
    'EVENT',
    'EXPENSE',
    'BOUNTY',
    'EXPENSE',
  ]);
  expect(getTimelineElements(undefined)).toEqual([]);
});

describe('a break', () => {
  const bag = createBagEvent({ timestamp: at('23:00') });
  const methodOf = (wanted: SessionEvent, events: SessionEvent[], expenses = [entry('12:00')]) => {
    const timeline = getTimelineElements(aSession({ events, expenses }));
    return getBreakVisualizationMethod(
      timeline,
      timeline.findIndex(({ item }) => item.id === wanted.id),
    );
  };

  test('after a bag is the night, and stands where play goes on', () => {
    const night = pause('23:05', 780);
    const post = createPostEvent({ timestamp: at('36:10') });
    const session = aSession({ events: [bag, night, post], expenses: [entry('12:00')] });
    const timeline = getTimelineElements(session);
    expect(timeline.map(({ item }) => item.id)).toEqual([post.id, night.id, bag.id, 'entry']);
    expect(timeline[1]!.item.timestamp).toBe(at('36:05'));
    expect(methodOf(night, [bag, night, post])).toBe('night');
  });

  test('is told apart by what stands around it', () => {
    const [first, second] = [pause('23:05', 10), pause('23:30', 10)];
    expect(methodOf(second, [bag, first, second])).toBe('normal');
    expect(methodOf(pause('20:00', 0), [])).toBe('normal');
    const empty = pause('20:00', 0);
    expect(methodOf(empty, [empty])).toBe('none');
    expect(methodOf(first, [bust('22:00'), first], [entry('12:00'), entry('23:15')])).toBe('away');
    expect(methodOf(first, [bust('22:00'), first])).toBe('normal');
  });

  test('is told from 40,000 others in no time, where others would wait', () => {
    const breaks = Array.from({ length: 40_000 }, (_, minute) => pause(`24:${minute}`, 1));
    const start = performance.now();
    const timeline = getTimelineElements(aSession({ events: [bag, ...breaks], expenses: [entry('12:00')] }));
    const methods = timeline.map((_, index) => getBreakVisualizationMethod(timeline, index));
    expect(methods.filter((method) => method === 'night')).toHaveLength(1);
    expect(performance.now() - start).toBeLessThan(5000);
  });
});

test.each<[string, Partial<Parameters<typeof aSession>[0]>, string | undefined]>([
  ['a cash-out ends it', { events: [createCashoutEvent({ timestamp: at('18:00') })] }, '18:00'],
  ['a break right after a bust prolongs it', { events: [bust('18:00'), pause('18:30', 30)] }, '19:00'],
  [
    'a bounty in between takes that back',
    { events: [bust('18:00'), pause('18:30', 30)], bounties: [{ amount: 5, timestamp: at('18:10') }] },
    '18:00',
  ],
  [
    'a later post means that it runs',
    { events: [bust('18:00'), createPostEvent({ timestamp: at('19:00') })] },
    undefined,
  ],
  ['so does a new entry', { events: [bust('18:00')], expenses: [entry('12:00'), entry('19:00')] }, undefined],
  ['the oldest element is no end', { events: [bust('18:00')], expenses: [] }, undefined],
])('the end of a session by its history: %s', (_, fields, end) => {
  expect(getDerivedEndDate(aSession({ expenses: [entry('12:00')], ...fields }))).toBe(end && at(end));
});

test('without its re-entry and the break before it, a session ends at the bust', () => {
  const away = pause('18:05', 40);
  const session = aSession({
    events: [bust('18:00'), away],
    expenses: [entry('12:00'), entry('18:45', 're-entry')],
  });
  const timeline = getTimelineElements(session);
  expect(getLatestTimelineElementWithSequentialRequirement(session)?.item.id).toBe('re-entry');
  expect(getBreakIdForReEntryId(timeline, 're-entry')).toBe(away.id);
  expect(getBreakIdForReEntryId(timeline, 'entry')).toBeUndefined();
  expect(getDerivedEndDate(session, ['re-entry', away.id])).toBe(at('18:00'));
});

test.each([
  ['a cash-out at the same moment', [createCashoutEvent({ timestamp: at('18:00') }), pause('18:00', 45)], 1],
  ['a bust that is listed later', [pause('18:00', 45), bust('18:00')], 0],
  ['one that was corrected', [bust('18:00'), pause('18:00', 20)], 1],
  ['a dinner in a session that ran on', [pause('18:00', 45)], undefined],
])('the break that goes with a re-entry: %s', (_, events, expected) => {
  const session = aSession({ events, expenses: [entry('12:00'), entry('18:45', 're-entry')] });
  const id = getBreakIdForReEntryId(getTimelineElements(session), 're-entry');
  expect(id).toBe(expected === undefined ? undefined : events[expected]?.id);
});

test('the newest entry or bag tells the day', () => {
  const events = [createBagEvent({ timestamp: at('23:00'), dayName: '1B' }), pause('23:10', 5)];
  const expenses = [anExpense(100, { timestamp: at('12:00'), dayName: '1A' })];
  expect(getCurrentDayName(aSession({ events, expenses }))).toBe('1B');
  expect(getCurrentDayName(aSession({ expenses }))).toBe('1A');
});

test.each([
  [Array(10).fill(0), 8],
  [[0, 0], 2],
  [[5, 0, 0, 0], 3],
  [[1, 1, 1, 1, 1], 4],
])('of rows with %j pictures a collapsed timeline shows %i', (pictures, rows) => {
  const events = pictures.map((count) => ({ imgUris: Array(count).fill('picture') }));
  expect(getMaxCollapsedIndex({ events })).toBe(rows);
});

test.each([
  ['a new one', '20:00', undefined, 1],
  ['a corrected one that moves there', '20:00', 'later', 1],
  ['a corrected one that stays', '20:00', 'entry', 0],
  ['one at another time', '20:01', undefined, 0],
])('no two elements share a second: %s at %s (%s) is %d s later', (_, time, id, seconds) => {
  const session = aSession({ expenses: [entry('20:00'), entry('21:00', 'later')] });
  const asked = new Date(at(time));
  expect(findFreeMoment(session, asked, id).getTime() - asked.getTime()).toBe(seconds * 1000);
});
