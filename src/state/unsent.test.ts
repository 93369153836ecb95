import { forgetAccount, setOwner } from './accountLists';
import { store } from './store';
import { getUnsent, setUnsent } from './unsent';

test('what could not be sent waits in its place until it is sent, and for its account', () => {
  store.dispatch(setOwner('ann'));
  setUnsent('post', { text: 'Hello' });
  setUnsent('chat 1', { text: 'Hi' });
  setUnsent('post');
  expect([getUnsent('post'), getUnsent('chat 1')]).toEqual([undefined, { text: 'Hi' }]);
  store.dispatch(forgetAccount());
  store.dispatch(setOwner('ben'));
  expect(getUnsent('chat 1')).toBeUndefined();
  store.dispatch(forgetAccount());
  store.dispatch(setOwner('ann'));
  expect(getUnsent('chat 1')).toEqual({ text: 'Hi' });
});
