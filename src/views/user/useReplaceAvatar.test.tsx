import { act } from '@testing-library/react';
import { login } from '@/api/account';
import { accounts, auth } from '@/platform/identity/double';
import { player } from '@/platform/media/double';
import { callInApp } from '../../../test/render';
import { useReplaceAvatar } from './useReplaceAvatar';

let mockMeanwhile = async () => undefined as unknown;
jest.mock('@/api/uploads', () => ({
  useUploadImage: () => ({
    upload: async () => {
      await mockMeanwhile();
      return 'https://files/me.jpeg';
    },
  }),
}));
const mockUpdate = jest.fn(async (_changes: object) => undefined);
jest.mock('@/api/operations', () => ({
  ...jest.requireActual('@/api/operations'),
  useUpdateProfileMutation: () => [mockUpdate, {}],
}));

test('a picture that is still on its way never becomes the next player’s', async () => {
  for (const who of ['ann', 'bob']) accounts.set(who, 'secret');
  await login('ann', 'secret');
  player.picks = { canceled: false, assets: [{ uri: 'me', type: 'image', width: 9, height: 9 }] };
  const { replace } = callInApp(useReplaceAvatar);
  await act(replace);
  expect(mockUpdate).toHaveBeenCalledWith({ variables: { input: { avatarUrl: 'https://files/me.jpeg' } } });

  mockUpdate.mockClear();
  mockMeanwhile = async () => {
    await auth.signOut();
    await login('bob', 'secret');
  };
  await act(replace);
  expect(mockUpdate).not.toHaveBeenCalled();
});
