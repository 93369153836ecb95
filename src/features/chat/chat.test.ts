/*
 * Tests the chat's helpers on plain data, without drawing anything: links in a text, days in
 * words, the place of a conversation in the lists, and reactions.
 */
import type { BasicChatFragmentFragment as BasicChat } from '@/api/operations';
import { getArchivedConversations, getConversations } from './conversations';
import { formatDayLabel, formatListDate } from './dates';
import { parseMessageWithUrls } from './message/parseMessageWithUrls';
import { getReactors, summarizeReactions } from './reactions/reactors';

// Angle brackets mark the segments found to be links. A link runs up to the next white space, so
// the comma in the second row belongs to it.
test.each([
  ['', ['']],
  ['https://a.b/c?d=1, see you', ['<https://a.b/c?d=1,>', ' see you']],
  ['at\nhttp://a.b', ['at\n', '<http://a.b>']],
  ['HTTPS://a.b or https:// or a.b', ['HTTPS://a.b or https:// or a.b']],
])('links in %j', (text, segments) => {
  const told = parseMessageWithUrls(text).map(({ type, content }) =>
    type === 'url' ? `<${content}>` : content,
  );
  expect(told).toEqual(segments);
});

// Seen from Wednesday, Monday is still a weekday in the list, but the Sunday before it is a date.
// The label names the year when it isn't the current one.
test.each([
  // Wednesday
  ['2025-01-01', '2025-01-01T09:05', 'Today', '09:05'],
  ['2025-01-01', '2024-12-31T23:59', 'Yesterday', 'Yesterday'],
  ['2025-01-01', '2024-12-30T00:00', 'Monday, December 30, 2024', 'Monday'],
  ['2025-01-01', '2024-12-29T12:00', 'Sunday, December 29, 2024', 'Dec 29'],
  ['2025-03-20', '2025-03-05T12:00', 'Wednesday, March 5', 'Mar 5'],
])('on %s, %s is written "%s" in a conversation and "%s" in a list', (today, moment, label, date) => {
  // Without a zone a date with a time is read as local time, so the rows hold in any time zone.
  const sentAt = new Date(moment);
  expect(formatDayLabel(sentAt, today)).toBe(label);
  expect(formatListDate(sentAt.getTime(), today)).toBe(date);
});

test.each<[Partial<BasicChat>, string]>([
  [{ blurb: 'Hi' }, 'list'],
  [{ blurb: 'Hi', isArchived: true }, 'archive'],
  [{}, 'neither'],
  [{ isGroup: true }, 'list'],
  [{ isGroup: true, isArchived: true }, 'neither'],
])('a conversation with %j stands in the %s', (fields, place) => {
  const chats = [{ isArchived: false, isGroup: false, ...fields } as BasicChat];
  // When both are empty this is 0, which `||` below turns into 'neither'.
  const found = getConversations(chats).length ? 'list' : getArchivedConversations(chats).length && 'archive';
  expect(found || 'neither').toBe(place);
});

test('reactions count all who gave them, and name those who are still there', () => {
  // Spreading splits by code point, so each emoji stays whole. The ids run from 0 to 4.
  const likes = [...'👍😂👍😮😢'].map((type, at) => ({
    __typename: 'MessageLike' as const,
    type,
    userId: `${at}`,
  }));
  // 😢 is missing from the three emojis shown but is counted in the total.
  expect(summarizeReactions(likes)).toEqual({ emojis: ['👍', '😂', '😮'], total: 5 });
  const people = ['2', '4'].map((id) => ({ id, name: id, avatarUrl: '', isMe: false }));
  expect(getReactors(likes, people).map(([emoji, by]) => [emoji, by.map(({ id }) => id)])).toEqual([
    ['👍', ['2']],
    ['😢', ['4']],
  ]);
});
