import { auth } from '@/platform/identity';
import { getUnsent, setUnsent } from './unsent';

test('what could not be sent waits in its place until it is sent, or the account signs out', async () => {
  await auth.signUp('ann@example.org', 'secret');
  setUnsent('post', { text: 'Hello' });
  setUnsent('chat 1', { text: 'Hi' });
  setUnsent('post');
  expect([getUnsent('post'), getUnsent('chat 1')]).toEqual([undefined, { text: 'Hi' }]);
  await auth.signOut();
  expect(getUnsent('chat 1')).toBeUndefined();
});
