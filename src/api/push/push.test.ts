import { sources } from '@/domain/sources';
import { auth } from '@/platform/identity';
import { device } from '@/platform/push/double';
import { store } from '@/state/store';
import { getApolloClient } from '../apollo';
import { clearNotificationsForThreadId, setupPushNotifications, withdrawDeviceToken } from '.';

const DAY = 24 * 60 * 60 * 1000;

test('the server learns of a token when it is new, changed or known for more than two days', async () => {
  const mutate = jest.spyOn(getApolloClient(), 'mutate').mockResolvedValue({ data: undefined });
  const start = sources.now();
  const setUp = async (day: number, token: string) => {
    sources.now = () => start + day * DAY;
    device.token = token;
    mutate.mockClear();
    await setupPushNotifications();
    return mutate.mock.lastCall?.[0].variables?.input;
  };
  expect(await setUp(0, 'a')).toEqual({ token: 'a' });
  expect(await setUp(2, 'a')).toBeUndefined();
  expect(await setUp(2.1, 'a')).toEqual({ token: 'a' });
  expect(await setUp(2.2, 'b')).toEqual({ token: 'b', invalidatedToken: 'a' });

  mutate.mockRejectedValue(new Error('No network'));
  await setUp(2.3, 'c');
  expect(store.getState().fcm.fcmToken).toBe('b');
});

test('with nobody signed in, the token is given up as soon as that succeeds', async () => {
  const shown = [{ id: '0', data: { chatId: 'x' } }];
  Object.assign(device, { isOnline: false, shown });
  await withdrawDeviceToken();
  expect(device).toMatchObject({ token: expect.anything(), shown: [] });
  Object.assign(device, { isOnline: true, shown });
  await withdrawDeviceToken();
  expect(device).toMatchObject({ token: undefined, shown: [] });
  device.token = 'of another app';
  await withdrawDeviceToken();
  expect(device.token).toBe('of another app');
});

test('a token that could not be given up is the next player’s', async () => {
  await setupPushNotifications();
  await auth.signUp('ben@example.org', 'secret');
  await withdrawDeviceToken();
  expect(device.token).toBeDefined();
  await auth.signOut();
  await withdrawDeviceToken();
  expect(device.token).toBeUndefined();
});

test('the notifications of one conversation disappear', async () => {
  device.shown = [{ chatId: 'x' }, { threadId: 'x' }, { chatId: 'y' }].map((data, at) => ({
    id: `${at}`,
    data,
  }));
  await clearNotificationsForThreadId('');
  expect(device.shown).toHaveLength(3);
  await clearNotificationsForThreadId('x');
  expect(device.shown.map(({ id }) => id)).toEqual(['2']);
});
