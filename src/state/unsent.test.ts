import { forgetAccount, setOwner } from './accountLists';
import { store } from './store';
import { getUnsent, holdUnsent, setUnsent } from './unsent';

test('what could not be sent waits in its place until it is sent, and for its account', () => {
  store.dispatch(setOwner('ann'));
  setUnsent('post', { text: 'Hello' });
  setUnsent('chat 1', { text: 'Hi' });
  setUnsent('post');
  expect([getUnsent('post'), getUnsent('chat 1')]).toEqual([undefined, { text: 'Hi' }]);
  const settle = holdUnsent('post');
  store.dispatch(forgetAccount());
  store.dispatch(setOwner('ben'));
  settle({ text: 'Late' });
  expect([getUnsent('post'), getUnsent('chat 1')]).toEqual([undefined, undefined]);
  store.dispatch(forgetAccount());
  store.dispatch(setOwner('ann'));
  expect([getUnsent('post'), getUnsent('chat 1')]).toEqual([{ text: 'Late' }, { text: 'Hi' }]);
});
