import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { navigation, renderScreen } from '../../../test/render';
import { FollowingNotificationSettingsScreen } from './FollowingNotificationSettingsScreen';

const flags = { allowNewSessionNotifs: true, allowSessionUpdateNotifs: false, allowCashNotifs: true };
const mockAnswer = { isCompany: false, allowNewPostNotifs: true, ...flags };
const mockSend = jest.fn(async (_request: { variables: object }) => ({}));
jest.mock('@/api/operations', () => ({
  ...jest.requireActual('@/api/operations'),
  useFollowingNotificationPreferencesQuery: () => ({
    data: { followingNotificationPreferences: { ...mockAnswer } },
  }),
  useSetFollowingNotificationPreferencesMutation: () => [mockSend, {}],
}));

test('an answer that comes late leaves alone what the player has switched', async () => {
  mockSend.mockRejectedValueOnce(new Error('offline'));
  renderScreen(FollowingNotificationSettingsScreen, { userId: 'bob' });
  await userEvent.click(screen.getByRole('switch', { name: 'Live session updates' }));
  Object.assign(mockAnswer, { allowCashNotifs: false, allowSessionUpdateNotifs: false });
  await userEvent.click(screen.getByRole('switch', { name: 'Public posts' }));

  const save = screen.getByRole('button', { name: 'Save' });
  await userEvent.click(save);
  expect(navigation.goBack).not.toHaveBeenCalled();
  await userEvent.click(save);
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalledTimes(1));
  expect(mockSend.mock.lastCall![0].variables).toEqual({
    input: {
      userId: 'bob',
      allowNewSessionNotifs: true,
      allowSessionUpdateNotifs: true,
      allowCashNotifs: false,
      allowNewPostNotifs: false,
    },
  });
});
