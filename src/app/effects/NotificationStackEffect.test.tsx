import { act, cleanup, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { AuthContext, type AuthUser } from '@/api/auth';
import { aSession } from '@/domain/session/aSession';
import { sources } from '@/domain/sources';
import {
  getUnreadNotificationStates,
  setHasLocationPermission,
  setHasNotificationPermission,
  setNotificationStackItemRead,
} from '@/state/device';
import { addSession } from '@/state/sessions';
import { getFavoriteTools, getInstallEpoch } from '@/state/settings';
import { store } from '@/state/store';
import { NotificationStackEffect } from './NotificationStackEffect';

const DAY = 24 * 60 * 60 * 1000;
const installedAt = getInstallEpoch(store.getState());

jest.useFakeTimers();

/** A start of the app, so many days after the first. */
function start(day: number, user: AuthUser | null = null) {
  cleanup();
  sources.now = () => installedAt + day * DAY;
  render(
    <Provider store={store}>
      <AuthContext value={{ user, initializing: false }}>
        <NotificationStackEffect />
      </AuthContext>
    </Provider>,
  );
  act(() => jest.advanceTimersByTime(200));
}
const unread = () => getUnreadNotificationStates(store.getState());
const shown = () => unread().map(({ item }) => ('title' in item ? item.title : item.type));
const readAll = () =>
  act(() => {
    for (const { id } of unread()) store.dispatch(setNotificationStackItemRead(id));
  });

test('cards come when they are due, and not again once they were read', () => {
  start(0);
  expect(shown()).toEqual(['Staking PDF Reports']);
  start(4);
  expect(shown()).toEqual(['Staking PDF Reports', 'location-permission']);
  readAll();

  act(() => {
    for (const id of ['a', 'b', 'c']) {
      store.dispatch(addSession(aSession({ id, end: '2024-06-01T23:00:00Z' })));
    }
  });
  expect(shown()).toEqual(['feedback']);
  readAll();

  start(8);
  expect(shown()).toEqual(['notification-permission']);
  act(() => void store.dispatch(setHasNotificationPermission(true)));
  expect(shown()).toEqual([]);

  start(93);
  expect(shown()).toEqual([]);
  start(95);
  expect(shown()).toEqual(['location-permission']);
  act(() => void store.dispatch(setHasLocationPermission(true)));
  start(300);
  expect(shown()).toEqual([]);
});

test('only a new account is welcomed', () => {
  const createdAgo = (minutes: number, uid: string): AuthUser => ({
    uid,
    email: null,
    emailVerified: true,
    metadata: { creationTime: new Date(installedAt + 400 * DAY - minutes * 60_000).toISOString() },
  });
  start(400, createdAgo(6, 'old'));
  expect(shown()).toEqual([]);
  start(400, createdAgo(4, 'new'));
  expect(unread()).toMatchObject([{ id: 'complete-profile-new', item: { disableSkip: true } }]);
  expect(getFavoriteTools(store.getState())).toEqual(['faq']);
});
