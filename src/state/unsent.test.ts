import { forgetAccount, setOwner } from './accountLists';
import { store } from './store';
import { getUnsent, openUnsent, setUnsent } from './unsent';

interface Post {
  text: string;
  tries?: number;
}
const begin = () => openUnsent<Post>('post').begun;

test('what could not be sent waits in its place until it is sent, or its account signs out', () => {
  store.dispatch(setOwner('ann'));
  setUnsent('chat 1', { text: 'Hi' });
  const settle = openUnsent<Post>('post').hold();
  store.dispatch(forgetAccount());
  store.dispatch(setOwner('ben'));
  settle({ text: 'Late' });
  expect([begin(), getUnsent('chat 1')]).toEqual([undefined, undefined]);
  store.dispatch(forgetAccount());
  store.dispatch(setOwner('ann'));
  expect(store.getState().unsent).toEqual({});
});

test('what fails while the next one is written stays beside it', () => {
  const [first, second] = [openUnsent<Post>('post'), openUnsent<Post>('post')];
  const settleFirst = first.hold();
  second.change({ text: 'Never sent' });
  expect(begin()).toBeUndefined();
  settleFirst({ text: 'First', tries: 1 });
  second.change();
  second.hold()({ text: 'Second' });
  first.change({ text: 'First, corrected' });
  expect(getUnsent('post')).toEqual([{ text: 'First, corrected', tries: 1 }, { text: 'Second' }]);
  second.hold()();
  expect(begin()).toEqual({ text: 'First, corrected', tries: 1 });
  first.hold()();
  expect(begin()).toBeUndefined();
});
