import { toIcs } from './ics';

test('a calendar file holds each event with its moments in UTC', () => {
  const start = Date.parse('2024-06-01T18:00:00Z');
  const event = {
    title: 'Main Event, Day 1',
    start,
    end: start + 3600_000,
    timeZone: '',
    link: 'stackory://a',
  };
  expect(toIcs('Stackory', [event], start).split('\r\n').slice(4, -2)).toEqual([
    'BEGIN:VEVENT',
    'UID:stackory://a',
    'DTSTAMP:20240601T180000Z',
    'DTSTART:20240601T180000Z',
    'DTEND:20240601T190000Z',
    'SUMMARY:Main Event\\, Day 1',
    'URL:stackory://a',
    'END:VEVENT',
  ]);
});
