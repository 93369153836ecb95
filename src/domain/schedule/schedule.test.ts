import {
  compareWithCalendar,
  getPDFUrl,
  type MarkedDay,
  shortenTournamentName,
  type WrittenEvent,
} from './index.ts';

test.each([
  ["Event #5 - No Limit Hold'em - Day 1A", '#5 - 1A'],
  ['NLHE - Main Event', 'Main Event'],
  ['Mixed Games: Eight Game Mix', '8-Game'],
  ['Rozvadov High Roller Satellite', 'HR Sat.'],
  ['Main Event (single day)', 'Main Event (Single Day)'],
  ['Main    Event', 'Main  Event'],
  [undefined, ''],
])('%s is shown as %s', (name, short) => {
  expect(shortenTournamentName(name)).toBe(short);
});

const HOUR = 60 * 60 * 1000;
const FROM = Date.parse('2024-06-01T00:00:00Z');
const TO = FROM + 100 * 24 * HOUR;

const aDay = (reference: string, hour = 18, fields: Partial<MarkedDay> = {}): MarkedDay => ({
  reference,
  name: 'Main Event',
  day: '1A',
  startDateEpoch: FROM + hour * HOUR,
  timezoneIana: 'Europe/Vienna',
  ...fields,
});

/** What stands in the calendar once those days are written. */
const write = (...days: MarkedDay[]): WrittenEvent[] =>
  compareWithCalendar(days, [], FROM, TO).added.map((event, at) => ({
    ...event,
    id: `${at}`,
    notes: event.link,
  }));

const NOTHING = { added: [], changed: [], removed: [] };

test('each marked day is an event, and stays the same one', () => {
  const days = [aDay('a'), aDay('b', 42, { name: 'NLHE - Turbo', day: null })];
  const { added } = compareWithCalendar(days, [], FROM, TO);
  expect(added).toMatchObject([
    { title: 'Main Event - Day 1A', start: FROM + 18 * HOUR, timeZone: 'Europe/Vienna' },
    { title: 'Turbo' },
  ]);
  expect(added[0]!.link).toMatch(/^stackory:\/\/tournament-day\/[0-9a-f]{2}$/);
  expect(compareWithCalendar(days, write(...days), FROM, TO)).toEqual(NOTHING);
});

test.each([
  ['starts earlier', aDay('a', 17)],
  ['starts later', aDay('a', 19)],
  ['has another name', aDay('a', 18, { name: 'Grand Final' })],
])('the event of a day that %s is rewritten', (_, day) => {
  const { changed, ...others } = compareWithCalendar([day], write(aDay('a')), FROM, TO);
  expect(changed).toMatchObject([{ id: '0', event: { start: day.startDateEpoch } }]);
  expect(others).toEqual({ added: [], removed: [] });
});

test('only events of days that are no longer marked go; what the player wrote stays', () => {
  const [gone, kept] = write(aDay('gone'), aDay('kept'));
  const noted = { ...kept!, notes: `${kept!.notes}\nBring cash` };
  const dinner = { id: 'dinner', title: 'Dinner', start: FROM, end: FROM + HOUR };
  expect(compareWithCalendar([aDay('kept')], [gone!, noted, dinner], FROM, TO)).toEqual({
    ...NOTHING,
    removed: [gone!.id],
  });
});

test('a day is not taken for another whose reference begins like its own', () => {
  const days = [aDay('open-1'), aDay('open-10', 42)];
  expect(compareWithCalendar(days, write(days[1]!), FROM, TO)).toMatchObject({
    added: [{ start: days[0]!.startDateEpoch }],
    changed: [],
  });
});

test('outside of the time that is looked at nothing is added or removed', () => {
  const late = aDay('late', 101 * 24);
  const [before] = write(aDay('before', 0));
  const running = { ...before!, start: FROM - HOUR, end: FROM + HOUR };
  expect(compareWithCalendar([late], [running], FROM, TO)).toEqual(NOTHING);
});

test.each([
  ['wsop-2024', 'wsop-2024-12', '/pdfs/structuresheets/structure_5504_23188.pdf'],
  ['wsop-2025', 'wsop-2025-3', '/pdfs/structuresheets/structure_5771_24620.pdf'],
  ['h-59667', 'h-59667-6', '/pdfs/structuresheets/structure_5771_24655.pdf'],
  ['h-59667', 'h-59667-100', '/pdfs/structuresheets/structure_5771_24801.pdf'],
  ['h-54945', 'any', '/documents/Wynn_Summer_Classic-Structures.pdf'],
  ['h-59667', 'h-59667-0', undefined],
  ['h-59667', 'h-59667-101', undefined],
  ['wsop-2024', 'wsop-2024-main', undefined],
  ['harbour', 'harbour-1', undefined],
])('the structure of a tournament of %s, %s, is read at %s', (festival, tournament, path) => {
  const day = { tournamentStopReference: festival, tournamentReference: tournament };
  expect(getPDFUrl(day, { series: '', casino: '' })).toBe(path);
});
