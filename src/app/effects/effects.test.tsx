import { act, cleanup, render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { AuthContext, type AuthUser } from '@/api/auth';
import { aSession } from '@/domain/session/aSession';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { getCurrentWeekNumber } from '@/domain/time';
import { ChatsSheetContext, type ChatsSheetState } from '@/navigation';
import { setAppState } from '@/platform/app-state/double';
import { calendars } from '@/platform/calendar/double';
import { documents, storage } from '@/platform/cloud/double';
import { asked } from '@/platform/host/double';
import { lostFiles } from '@/platform/media/double';
import { device } from '@/platform/permissions/double';
import { contact } from '@/platform/push/double';
import { addPhotoToUpload, getPhotosWaitingForUpload, getTimeZone, setLastSyncedAt } from '@/state/device';
import { addDocumentScanUrl, addSession, getSessionById, getSessions } from '@/state/sessions';
import {
  getStreakSavers,
  resetStreaks,
  setAutomaticBackups,
  setEnableCalendarSync,
  setWeekStreaks,
  setWeeksStartOnMonday,
} from '@/state/settings';
import { store } from '@/state/store';
import { AutomaticBackupBanner } from './AutomaticBackupBanner';
import { CalendarSyncEffect } from './CalendarSyncEffect';
import { IdentityEffect } from './IdentityEffect';
import { PhotoUploadEffect } from './PhotoUploadEffect';
import { StreakSaversEffect } from './StreakSaversEffect';
import { TimeZoneEffect } from './TimeZoneEffect';

const uploaded: string[] = [];
let mockMeanwhile = () => undefined as unknown;
jest.mock('@/api/uploads', () => ({
  useUploadImage: () => ({
    upload: async ({ assets }: { assets: { uri: string }[] }) => {
      uploaded.push(assets[0]!.uri);
      mockMeanwhile();
      return `https://files/${assets[0]!.uri}`;
    },
  }),
}));

jest.mock('@/api/profile', () => ({
  useProfile: () => ({ data: { profile: { id: 'anna', handle: 'anna' } } }),
}));
const mockSync = jest.fn(async () => {});
jest.mock('@/api/sync/syncWithServer', () => ({
  ...jest.requireActual('@/api/sync/syncWithServer'),
  syncWithServer: () => mockSync(),
}));
const mockMarked = [{ reference: 'a', name: 'Turbo', startDateEpoch: Date.now(), timezoneIana: 'UTC' }];
jest.mock('@/api/schedule', () => ({
  ...jest.requireActual('@/api/schedule'),
  useMySchedule: () => ({ playingDays: mockMarked }),
}));

jest.useFakeTimers();
const anna: AuthUser = { uid: 'anna', email: 'anna@example.org', emailVerified: true, metadata: {} };

const show = (Effect: ComponentType, user: AuthUser | null = anna) => (
  <Provider store={store}>
    <AuthContext value={{ user, initializing: false }}>
      <Effect />
    </AuthContext>
  </Provider>
);
const comeBack = () => {
  act(() => setAppState('background'));
  act(() => setAppState('active'));
};
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('a picture that can’t be read holds up no other, and gets another try when the player returns', async () => {
  store.dispatch(addSession(aSession({ id: 's1' })));
  lostFiles.add('seat');
  for (const file of ['seat', 'table', 'stack']) store.dispatch(addPhotoToUpload('s1', file, file));
  render(show(PhotoUploadEffect));
  await pass(5000);
  expect(uploaded).toEqual(['table', 'stack']);

  lostFiles.clear();
  comeBack();
  await pass(2000);
  expect(uploaded).toEqual(['table', 'stack', 'seat']);
  expect(getPhotosWaitingForUpload(store.getState())).toEqual([]);
});

test('a paper that arrives after its player has signed out gets its address when they are back', async () => {
  uploaded.length = 0;
  const setSessions = (sessions: Session[]) => store.dispatch({ type: 'RAW_SET_SESSIONS', sessions });
  store.dispatch(addSession(aSession({ id: 's2' })));
  store.dispatch(addDocumentScanUrl('s2', 'ticket', 'paper'));
  store.dispatch(addPhotoToUpload('s2', 'paper', 'ticket'));
  const held = store.getState().sessions.sessions;
  mockMeanwhile = () => setSessions([]);
  render(show(PhotoUploadEffect));
  await pass(3000);
  expect(uploaded).toEqual(['ticket']);
  mockMeanwhile = () => undefined;
  act(() => void setSessions(held));
  await pass(3000);
  expect(getSessionById(store.getState(), 's2')?.documentScanUrls).toMatchObject([
    { url: 'https://files/ticket' },
  ]);
});

test('a streak earns its saver once, however often the app starts while it rests', () => {
  const thisWeek = getCurrentWeekNumber();
  const start = (later: number, playedWeeks: number[]) => {
    cleanup();
    sources.now = () => Date.now() + later * 7 * 24 * 60 * 60 * 1000;
    store.dispatch(setWeekStreaks(playedWeeks.map((week) => thisWeek + week)));
    render(show(StreakSaversEffect));
    return getStreakSavers(store.getState()).length;
  };
  expect(start(0, [-1, 0])).toBe(0);
  expect(start(0, [-2, -1, 0])).toBe(1);
  expect(start(1, [-2, -1, 0])).toBe(1);
  expect(start(1, [-2, -1, 0, 1])).toBe(1);
  expect(start(2, [-2, -1, 0, 1, 2])).toBe(2);
});

test('a streak earns no second saver when weeks start on another day', () => {
  cleanup();
  store.dispatch(resetStreaks());
  const sundays = [new Date(2026, 7, 30), new Date(2026, 8, 6), new Date(2026, 8, 13)];
  sources.now = () => sundays[2]!.getTime();
  const sessions = sundays.map((start, at) => aSession({ id: `sunday-${at}`, start: start.toISOString() }));
  store.dispatch({ type: 'RAW_SET_SESSIONS', sessions });
  render(show(StreakSaversEffect));
  for (const onMonday of [false, true, false, true]) {
    act(() => void store.dispatch(setWeeksStartOnMonday(onMonday)));
  }
  expect(getStreakSavers(store.getState())).toHaveLength(1);
});

test('whoever signs out at once is not made known to the push service', async () => {
  const { rerender } = render(show(IdentityEffect));
  await pass(200);
  rerender(show(IdentityEffect, null));
  await pass(1000);
  expect(contact.current).toBeUndefined();
  rerender(show(IdentityEffect));
  await pass(300);
  expect(contact.current).toEqual({ uid: 'anna', email: 'anna@example.org' });
});

test('in another time zone a phone starts the app anew, but not over what is being written', async () => {
  const zones = { home: sources.timeZone(), abroad: 'Pacific/Honolulu' };
  let index = 1;
  const current = {
    isReady: () => true,
    getRootState: () => ({
      type: 'stack',
      index: 0,
      routes: [{ state: { type: 'stack', index, routes: [] } }],
    }),
  };
  const refs = {
    chatNavigationRef: { current },
    mainNavigationRef: { current },
  } as unknown as ChatsSheetState;
  render(<ChatsSheetContext value={refs}>{show(TimeZoneEffect)}</ChatsSheetContext>);
  const returnTo = async (zone: keyof typeof zones) => {
    sources.timeZone = () => zones[zone];
    comeBack();
    await pass(0);
    return [getTimeZone(store.getState()), asked.includes('restart')];
  };
  expect(await returnTo('home')).toEqual([undefined, false]);
  expect(await returnTo('abroad')).toEqual([zones.abroad, false]);
  index = 0;
  expect(await returnTo('home')).toEqual([undefined, false]);
  expect(await returnTo('abroad')).toEqual([zones.abroad, true]);
});

test('a backup waits for the records of the account, and for what other devices did', async () => {
  const sync = (...sessions: string[]) =>
    mockSync.mockImplementationOnce(async () => {
      await new Promise((done) => setTimeout(done, 5000));
      for (const id of sessions) store.dispatch(addSession(aSession({ id })));
      store.dispatch(setLastSyncedAt(1));
    });
  store.dispatch(setAutomaticBackups(true));
  store.dispatch(setLastSyncedAt(0));
  sync('old', 'older');
  sync('played on the tablet');
  render(show(AutomaticBackupBanner));
  comeBack();
  await pass(9000);
  expect(documents.size).toBe(0);
  await pass(2000);
  expect([...documents.values()]).toMatchObject([{ sessions: getSessions(store.getState()).length }]);
});

test('two quick returns to the app make one backup', async () => {
  documents.clear();
  const upload = jest.spyOn(storage, 'upload').mockRejectedValueOnce(new Error('No network'));
  store.dispatch(addSession(aSession({ id: 'kept' })));
  store.dispatch(setAutomaticBackups(true));
  store.dispatch(setLastSyncedAt(1));
  const { container } = render(show(AutomaticBackupBanner));
  await pass(1000);
  expect(upload).not.toHaveBeenCalled();

  comeBack();
  await pass(1000);
  expect([upload.mock.calls.length, documents.size, container.textContent]).toEqual([1, 0, '']);

  comeBack();
  comeBack();
  await pass(1000);
  expect([upload.mock.calls.length, documents.size]).toEqual([2, 1]);
  expect(container.textContent).toBe('Successfully created a new backup');
  await pass(3000);
  expect(container.textContent).toBe('');
});

test('the schedule goes into the device’s calendar once the player wants and allows it', async () => {
  render(show(CalendarSyncEffect));
  act(() => void store.dispatch(setEnableCalendarSync(true)));
  await pass(0);
  await pass(1000);
  expect(calendars).toEqual([]);

  device.calendar = 'granted';
  comeBack();
  await pass(0);
  await pass(1000);
  expect(calendars).toMatchObject([{ title: 'Stackory @anna', events: [{ title: 'Turbo' }] }]);
});
