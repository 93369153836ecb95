/*
 * Checks the pure functions that decide what the text field holds after messages fail, arrive late
 * or go out. Most cases fold lost drafts into a field and then withdraw or send them one by one.
 * Drafts are built once and reused, because a waiting draft is found by identity and not by its
 * content.
 */
import type { Hand } from '@/domain/hand/types';
import { addImage, afterSending, type Draft, emptyField, type Field, takeBack, withdraw } from './draft';

const photo = { uri: 'https://files.test/a.jpeg', aspectRatio: 1 };
const video = { uri: 'https://files.test/b.mp4', aspectRatio: 2 };
const aDraft = (draft: Partial<Draft>): Draft => ({ text: '', images: [], ...draft });
/**
 * Leaves `returned` empty, so the whole text counts as typed since the last message went out.
 */
const typed = (draft: Partial<Draft>): Field => ({ ...emptyField, draft: aDraft(draft) });

test.each([
  ['a photo', [], photo, [photo]],
  ['a second photo', [photo], photo, [photo, photo]],
  ['a video beside a photo', [photo], video, [photo]],
  ['a photo beside a video', [video], photo, [video]],
  ['a second video', [video], video, [video]],
])('%s', (_what, images, added, expected) => {
  expect(addImage(images, added)).toEqual(expected);
});

test('messages that didn’t arrive stand before what was typed since, in the order in which they were sent', () => {
  const first = takeBack(typed({ text: 'and you' }), aDraft({ text: 'one', images: [photo] }));
  const second = takeBack(first, aDraft({ text: 'two' }));
  expect(second.draft).toEqual({ text: 'one\ntwo\nand you', images: [photo] });
  const changed = { ...second, draft: { ...second.draft, text: 'On second thoughts' } };
  // The text no longer begins with "one\ntwo", so nothing of it counts as returned, and "three"
  // goes before all of it.
  expect(takeBack(changed, aDraft({ text: 'three' })).draft.text).toBe('three\nOn second thoughts');
});

test('what arrived after all leaves what stands around it, and a text that was changed since stays', () => {
  const [one, two] = [aDraft({ text: 'one', images: [photo] }), aDraft({ text: 'two' })];
  const field = [one, two].reduce(takeBack, typed({ text: 'and you' }));
  expect(withdraw(field, one).draft).toEqual(aDraft({ text: 'two\nand you' }));
  expect(withdraw(withdraw(field, two), one).draft).toEqual(aDraft({ text: 'and you' }));
  // Whole lines are compared: "on" is a part of "one" but no line of its own, so the very same
  // field comes back.
  expect(withdraw(field, aDraft({ text: 'on' }))).toBe(field);

  const [film, waiting] = [aDraft({ images: [video] }), aDraft({ images: [photo] })];
  const full = [film, waiting].reduce(takeBack, emptyField);
  // Without the film the draft is empty, so the waiting photo moves up.
  expect(withdraw(full, film).draft).toBe(waiting);
  expect(withdraw(full, waiting)).toEqual(takeBack(emptyField, film));
});

test('what one message can’t carry comes back after the next', () => {
  const [aces, kings] = [{ id: 'aces' } as Hand, { id: 'kings' } as Hand];
  // The kings can't join a draft that has a hand. "three" could, but waits too, since joining
  // would put it ahead of the kings.
  const lost = [aDraft({ text: 'one', hand: aces }), aDraft({ hand: kings }), aDraft({ text: 'three' })];
  let field = lost.reduce(takeBack, emptyField);
  for (const draft of lost) {
    expect(field.draft).toEqual(draft);
    field = afterSending(field);
  }
  expect(field).toEqual(emptyField);
  // A photo can't join a video, so it waits and the draft keeps its video alone.
  expect(takeBack(typed({ images: [video] }), aDraft({ images: [photo] })).draft.images).toEqual([video]);
});
