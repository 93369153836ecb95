import { act, renderHook } from '@testing-library/react';
import { UnreadableFileError } from '@/api/uploads';
import { player } from '@/platform/media/double';
import { useImagePickerState } from '.';

const mockUpload = jest.fn<Promise<string | undefined>, unknown[]>(async () => 'https://files.test/new.mp4');
const mockShowConfirm = jest.fn();
jest.mock('@/api/uploads', () => ({
  ...jest.requireActual('@/api/uploads'),
  useUploadImage: () => ({ upload: mockUpload, loading: false }),
}));
const mockShowToast = jest.fn();
jest.mock('../toast', () => ({ showToast: (toast: object) => mockShowToast(toast) }));
jest.mock('../modals', () => ({ useConfirm: () => ({ showConfirm: mockShowConfirm }) }));

const picked = { canceled: false, assets: [{ uri: 'file:///v.mp4', type: 'video', width: 160, height: 90 }] };
const open = () =>
  renderHook(() => useImagePickerState(['https://files.test/old.jpeg', 'b.jpeg'], [2])).result;

test('what was uploaded joins the list once and leaves it when the player says so', async () => {
  player.picks = picked;
  const form = open();
  await act(() => form.current.openPicker());
  await act(() => form.current.openCamera());
  expect(form.current.uris).toEqual(['https://files.test/old.jpeg', 'b.jpeg', 'https://files.test/new.mp4']);
  expect(form.current.aspectRatios).toEqual([2, 1, 16 / 9]);

  form.current.removeUri('https://files.test/new.mp4');
  const [{ title, buttons }] = mockShowConfirm.mock.lastCall;
  expect(title).toBe('Remove Video');
  act(() => buttons[1].onPress());
  expect(form.current.uris).toHaveLength(2);
});

test('a cancelled pick, a failed upload and a forbidden camera leave the list', async () => {
  const form = open();
  player.picks = { canceled: true, assets: null };
  await act(() => form.current.openPicker());
  expect(mockShowToast).not.toHaveBeenCalled();
  player.picks = picked;
  mockUpload.mockResolvedValueOnce(undefined);
  await act(() => form.current.openPicker());
  expect(mockShowToast.mock.lastCall[0].message).toContain('internet');
  mockUpload.mockRejectedValueOnce(new UnreadableFileError());
  await act(() => form.current.openPicker());
  expect(mockShowToast.mock.lastCall[0].message).toContain('file');
  mockShowConfirm.mockReset();
  player.allowsCamera = false;
  await act(() => form.current.openCamera());
  expect(mockShowConfirm.mock.lastCall[0].title).toBe('No camera permission');
  expect(form.current).toMatchObject({ uris: { length: 2 }, loading: false });
});

test.each([
  ['a film that is too long', { duration: 200 }, 'Videos can be up to 120 seconds long.'],
  ['one that the camera stopped a moment late', { duration: 120.6 }, undefined],
  ['one that tells no length', { duration: Number.POSITIVE_INFINITY }, undefined],
  [
    'one that no player can read',
    { width: 0, height: 0 },
    'This file can’t be read. Please choose another one.',
  ],
])('%s', async (_, changes, message) => {
  mockUpload.mockClear();
  mockShowToast.mockClear();
  player.picks = { canceled: false, assets: [{ ...picked.assets[0]!, ...changes }] };
  const form = open();
  await act(() => form.current.openPicker());
  expect(mockUpload).toHaveBeenCalledTimes(message ? 0 : 1);
  expect(mockShowToast.mock.lastCall?.[0].message).toBe(message);
});
