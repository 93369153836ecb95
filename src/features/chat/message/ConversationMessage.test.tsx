/*
 * Checks what ConversationMessage offers and shows for a message: the options on a long press, the
 * delivery mark, odd markup, reused rows and links. Each test draws one message through `show`,
 * with a fixed clock and two participants, and changes only the fields it is about.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { sources } from '@/domain/sources';
import { openedPages } from '@/platform/browser/double';
import { renderInApp } from '../../../../test/render';
import { aMessageItem } from '../aMessageItem';
import type { ChatMessageItem } from '../types';
import { ConversationMessage } from './ConversationMessage';

/**
 * Ann is the player and Bob the other one. Ids such as "cleo" are left out on purpose: they stand
 * for people who have left.
 */
const participants = ['ann', 'bob'].map((id) => ({ id, name: id, avatarUrl: '', isMe: id === 'ann' }));
const now = Date.parse('2025-06-01T20:00');

function draw(fields: Partial<ChatMessageItem>) {
  return (
    <ConversationMessage
      message={aMessageItem({ message: 'Seat open?', ...fields })}
      participants={participants}
      messageBeforeIsSameSender={false}
      messageAfterIsSameSender={false}
      showDateLabel={false}
      onEdit={() => undefined}
    />
  );
}
/**
 * The clock is set before drawing, because the age of the message decides whether it can be
 * edited.
 */
function show(fields: Partial<ChatMessageItem>) {
  sources.now = () => now;
  return renderInApp(draw(fields));
}
const hold = () => fireEvent.keyDown(screen.getByText('Seat open?'), { key: 'ContextMenu' });
/**
 * Keeps the order of this array, so expected options must be given in the same order. queryByText
 * answers null for a missing text, where getByText would throw.
 */
const offered = () =>
  ['React to message', 'Copy text', 'Edit message'].filter((text) => screen.queryByText(text));

// The first two cases pin the limit for editing: exactly 120,000 ms is still in time, one
// millisecond more is too late.
test.each<[string, Partial<ChatMessageItem>, string[]]>([
  ['an own message of two minutes', { sentAt: new Date(now - 120_000) }, ['Copy text', 'Edit message']],
  ['an older one', { sentAt: new Date(now - 120_001) }, ['Copy text']],
  ['one that isn’t sent yet', { status: 'pending' }, ['Copy text']],
  ['somebody else’s', { senderId: 'bob' }, ['React to message']],
  ['that of somebody who has left', { senderId: 'cleo' }, ['React to message']],
])('a long press on %s', (_whose, fields, options) => {
  show(fields);
  hold();
  expect(offered()).toEqual(options);
});

// For "Sent" the message was seen by Ann herself and by an id that no participant has; neither
// counts as a reader. Bob alone is enough for "Read".
test.each<[string, Partial<ChatMessageItem>]>([
  ['Sending', { status: 'pending' }],
  ['Sent', { seenByUserIds: ['ann', 'somebody who has left'] }],
  ['Read', { seenByUserIds: ['bob'] }],
])('marks an own message: %s', (mark, fields) => {
  show(fields);
  expect(screen.getByRole('img', { name: mark })).toBeTruthy();
});

test('marks for bold around nothing are a text of their own', () => {
  show({ message: '**' });
  expect(screen.getByText('**')).toBeTruthy();
  expect(screen.getByLabelText(/^You: \*\*,/)).toBeTruthy();
});

// The rerender gives the same component a message with another key, as a recycled list row would
// get. The wait allows for a modal that takes a moment to go.
test('a row that is used again doesn’t open the reactions of its next message', async () => {
  const { rerender } = show({ senderId: 'bob' });
  hold();
  rerender(draw({ senderId: 'bob', key: '2' }));
  await waitFor(() => expect(offered()).toEqual([]));
});

// The second address merely begins with the app's host name and belongs to another host, so it has
// to open outside like any foreign link.
test.each([
  ['https://example.org/day?1A', ['https://example.org/day?1A']],
  ['https://stackory.app.example.org/hand/1', ['https://stackory.app.example.org/hand/1']],
  // The app has a screen for it.
  ['https://stackory.app/hand/1', []],
])('the link %s leads out of the app to %j', (url, opened) => {
  // The array is shared by all cases and emptied in place; otherwise pages opened by an earlier
  // case would count here.
  openedPages.length = 0;
  show({ message: `See ${url}` });
  fireEvent.click(screen.getByText(url));
  expect(openedPages).toEqual(opened);
});
