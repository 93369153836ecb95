/*
 * Drives the chat input through the page as a player would, inside a small host that stands in for
 * the conversation's screen. Each message sent is parked in a list together with the function that
 * settles its promise, so a test decides when it arrives or fails. Messages that failed are kept
 * in the shared store, which outlives a render; that is why several tests unmount, answer and
 * render again. The list and the store's entry are reset before each test.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { aHand } from '@/domain/hand/aHand';
import { createPackage } from '@/domain/staking';
import { forgetAccount, setOwner } from '@/state/accountLists';
import { store } from '@/state/store';
import { setUnsent } from '@/state/unsent';
import { renderInApp } from '../../../../test/render';
import { aMessageItem } from '../aMessageItem';
import type { ChatMessageItem, Outcome, OutgoingMessage } from '../types';
import { ChatInputUtility } from './ChatInputUtility';

const sentMessage = aMessageItem({ message: 'See you at ten', imgUris: ['https://files.test/a.jpeg'] });

const pkg = createPackage({ name: 'Summer', currency: 'EUR', type: 'SIMPLE', maxPercentageSold: 1 });

const sent: { message: OutgoingMessage; answer: (outcome: Outcome) => void }[] = [];
// The array is emptied in place, because the host component pushes to this same one.
beforeEach(() => {
  sent.splice(0);
  setUnsent('chat talk');
});

/**
 * Holds the edited and the answered message, as the input itself doesn't. Both pickers choose at
 * once, so pressing a tile is enough to attach its card.
 */
function Conversation() {
  const [edited, setEdited] = useState<ChatMessageItem>();
  const [answered, setAnswered] = useState<ChatMessageItem>();
  return (
    <>
      <button type="button" onClick={() => setEdited(sentMessage)}>
        Edit
      </button>
      <ChatInputUtility
        places={['talk', 'bob']}
        participants={[{ id: 'ann', name: 'Ann', avatarUrl: '', isMe: true }]}
        replyingToMessage={answered}
        onReply={setAnswered}
        editingMessage={edited}
        onEdit={setEdited}
        onCancelEdit={() => setEdited(undefined)}
        onOpenHandPicker={(choose) => choose(aHand({ id: 'hand' }))}
        onOpenStakingPackagePicker={(choose) => choose(pkg)}
        onSend={(message) => {
          // Both are cleared before the promise settles. When a failure comes, the input therefore
          // has to ask for the edit or the answer again through onEdit or onReply.
          setEdited(undefined);
          setAnswered(undefined);
          return new Promise((answer) => sent.push({ message, answer }));
        }}
      />
    </>
  );
}

const field = () => screen.getByRole<HTMLTextAreaElement>('textbox');
/**
 * Replaces the whole text of the field; nothing is appended to what stood there.
 */
const type = (text: string) => fireEvent.change(field(), { target: { value: text } });
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Settles the message sent last. The async act lets the updates that follow from the promise
 * finish before the next expectation.
 */
const answer = (hasArrived: boolean) => act(async () => sent.at(-1)!.answer({ hasArrived }));

test('blanks go nowhere, and a message that didn’t arrive stands before what was typed since', async () => {
  renderInApp(<Conversation />);
  type('  \n');
  press('Send');
  expect([sent.length, field().value]).toEqual([0, '']);

  type(' Seat open? ');
  press('Send');
  expect(sent[0]!.message).toMatchObject({ text: 'Seat open?', images: [] });
  expect(field().value).toBe('');
  type('Hurry');
  await answer(false);
  expect(field().value).toBe('Seat open?\nHurry');
});

test('all that a message carries goes with it, and comes back where it didn’t arrive', async () => {
  const images = [{ uri: 'https://files.test/b.jpeg', aspectRatio: 1.5 }];
  // Puts a lost message into the store before the first render, so the input starts out with its
  // picture and the message it answers.
  setUnsent('chat talk', [{ id: 'lost', text: '', images, answered: sentMessage }]);
  renderInApp(<Conversation />);
  await act(async () => undefined);
  press('Attach');
  press('Hand Replay');
  press('Staking Package');
  // The second round attaches nothing again. Its pictures, cards and answered message can only be
  // there because the failure of the first round brought them back.
  for (const text of ['Look', 'Look at that']) {
    type(text);
    press('Send');
    const cards = { handId: 'hand', stakingPackageId: pkg.id };
    const replyingToMessage = { id: sentMessage.id };
    expect(sent.at(-1)!.message).toMatchObject({ text, images, replyingToMessage, ...cards });
    await answer(false);
  }
});

test('a message that failed once its chat was left stands there again, until it is sent or emptied', async () => {
  const open = async () => {
    cleanup();
    renderInApp(<Conversation />);
    await act(async () => undefined);
  };
  await open();
  // The first round gets rid of the returned text by emptying the field, the second by sending
  // something else.
  for (const next of ['', 'Seat 4']) {
    type('Seat open?');
    press('Send');
    cleanup();
    // The input is already unmounted here, so the failure can reach the next render only by way of
    // the store.
    await answer(false);
    await open();
    // Opened twice on purpose: showing a kept message once must not use it up.
    await open();
    expect(field().value).toBe('Seat open?');
    type(next);
    if (next) press('Send');
    await open();
    expect(field().value).toBe('');
  }
});

test('while a sent message is changed the next one waits, and a change that failed can go on', async () => {
  renderInApp(<Conversation />);
  type('Who drives?');
  press('Edit');
  expect(field().value).toBe('See you at ten');
  type('See you at noon');
  // A double tap, however busy the machine is.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now());
  press('Send');
  press('Send');
  clock.mockRestore();
  // The first press brings "Who drives?" back into the field, so a second press that counted would
  // have sent that too. With the clock held still, both presses fall within the double-tap limit.
  expect(sent.map(({ message }) => message.text)).toEqual(['See you at noon']);
  expect(field().value).toBe('Who drives?');

  await answer(false);
  expect(screen.getByText('Editing message')).toBeTruthy();
  expect(field().value).toBe('See you at noon');
  // Cancelling drops the failed change, which is why the next edit begins with the sent text
  // again. In the last part nobody cancels, so there the changed text is found once Edit is
  // pressed.
  press('Cancel');
  expect(field().value).toBe('Who drives?');
  press('Edit');
  expect(field().value).toBe('See you at ten');

  type('See you at one');
  press('Send');
  cleanup();
  await answer(false);
  renderInApp(<Conversation />);
  press('Edit');
  expect(field().value).toBe('See you at one');
});

test('another text that fails after its writer has signed out is none of the next player’s business', async () => {
  store.dispatch(setOwner('ann'));
  renderInApp(<Conversation />);
  press('Edit');
  type('See you at two');
  press('Send');
  cleanup();
  store.dispatch(forgetAccount());
  store.dispatch(setOwner('ben'));
  await answer(false);
  // The failure is answered after the owner has changed, and the text must then be kept under no
  // key at all.
  expect(store.getState().unsent).toEqual({});
});
