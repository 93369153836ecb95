import { forgetAccount } from './accountLists';
import { store } from './store';
import { getUnsent, setUnsent } from './unsent';

test('what could not be sent waits in its place until it is sent, or the account signs out', () => {
  setUnsent('post', { text: 'Hello' });
  setUnsent('chat 1', { text: 'Hi' });
  setUnsent('post');
  expect([getUnsent('post'), getUnsent('chat 1')]).toEqual([undefined, { text: 'Hi' }]);
  store.dispatch(forgetAccount());
  expect(getUnsent('chat 1')).toBeUndefined();
});
