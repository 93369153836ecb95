/*
 * Checks what waits in `unsent` against the app's real store, which both tests share, so the first
 * has to leave the record empty for the second.
 */
import { forgetAccount, setOwner } from './accountLists';
import { store } from './store';
import { getUnsent, openUnsent, setUnsent } from './unsent';

interface Post {
  text: string;
  tries?: number;
}
/**
 * Opens the place anew each time, as a screen shown later would.
 */
const begin = () => openUnsent<Post>('post').begun;

test('what could not be sent waits in its place until it is sent, or its account signs out', () => {
  store.dispatch(setOwner('ann'));
  setUnsent('chat 1', { text: 'Hi' });
  const { keep, settle } = openUnsent<Post>('post').hold();
  keep({ text: 'Late' });
  expect(begin()).toBeUndefined();
  store.dispatch(forgetAccount());
  store.dispatch(setOwner('ben'));
  // Ann's message fails only after Ben has signed in, and must not turn up among his.
  settle({ text: 'Late' });
  expect([begin(), getUnsent('chat 1')]).toEqual([undefined, undefined]);
  store.dispatch(forgetAccount());
  store.dispatch(setOwner('ann'));
  expect(store.getState().unsent).toEqual({});
});

test('what fails while the next one is written stays beside it', () => {
  const [first, second] = [openUnsent<Post>('post'), openUnsent<Post>('post')];
  const { settle: settleFirst } = first.hold();
  second.change({ text: 'Never sent' });
  expect(begin()).toBeUndefined();
  settleFirst({ text: 'First', tries: 1 });
  // Without an argument, the draft is dropped.
  second.change();
  second.hold().settle({ text: 'Second' });
  // The correction replaces the text but keeps `tries` at 1.
  first.change({ text: 'First, corrected' });
  expect(getUnsent('post')).toEqual([{ text: 'First, corrected', tries: 1 }, { text: 'Second' }]);
  // Settling with nothing means it was sent, so only the other entry remains.
  second.hold().settle();
  expect(begin()).toEqual({ text: 'First, corrected', tries: 1 });
  first.hold().settle();
  expect(begin()).toBeUndefined();
});
