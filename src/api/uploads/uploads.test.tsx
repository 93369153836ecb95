import { act, renderHook } from '@testing-library/react';
import { resized } from '@/platform/media/double';
import { compressQuality, useUploadImage } from '.';

const mockSign = jest.fn(async (_request: unknown) => ({
  data: { getSignedUploadUrl: { url: 'https://files.test/post-1.jpeg?token=t' } },
}));
jest.mock('../operations', () => ({ useGetSignedUploadUrlMutation: () => [mockSign] }));

const photo = { uri: 'file:///large.jpeg', type: 'image', width: 4000, height: 3000, fileSize: 2_097_152 };
const options = { prefix: 'post', maxDimension: 1200 };
const put = jest.fn();

beforeEach(() => {
  put.mockReset().mockResolvedValue({ ok: true });
  globalThis.fetch = jest.fn(async (address, request) =>
    request ? put(address, request) : { arrayBuffer: async () => new ArrayBuffer(8) },
  );
});

test('a photo goes up small and answers its public address', async () => {
  const { result } = renderHook(useUploadImage);
  const address = await act(() => result.current.upload({ canceled: false, assets: [photo] }, options));
  expect(address).toBe('https://files.test/post-1.jpeg');
  expect(resized).toEqual({ size: { width: 1200 }, quality: 0.8 });
  expect(mockSign.mock.lastCall).toEqual([
    { variables: { input: { photoId: expect.stringMatching(/^post-[\da-f-]{36}\.jpeg$/) } } },
  ]);
  expect(put.mock.lastCall[1]).toMatchObject({ method: 'PUT', headers: { 'Content-Type': 'image/jpeg' } });
  expect(result.current.loading).toBe(false);
});

test('a file that the server refuses has no address', async () => {
  put.mockResolvedValue({ ok: false, status: 403 });
  const { result } = renderHook(useUploadImage);
  const video = { ...photo, type: 'video' };
  expect(
    await act(() => result.current.upload({ canceled: false, assets: [video] }, options)),
  ).toBeUndefined();
  expect(put).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ loading: false, progress: 1 });
});

test('without a photo or a video nothing starts', async () => {
  const { result } = renderHook(useUploadImage);
  await expect(result.current.upload({ canceled: true, assets: null }, options)).rejects.toThrow(
    'No image supplied',
  );
  const sound = { ...photo, type: 'audio' };
  await expect(result.current.upload({ canceled: false, assets: [sound] }, options)).rejects.toThrow(
    'Unsupported asset type',
  );
});

test.each([
  [0.49, 1],
  [0.5, 0.9],
  [4.5, 0.5],
  [9.5, 0.4],
  [24.5, 0.1],
])('a photo of %d MiB is saved with the factor %d', (size, factor) => {
  expect(compressQuality(size * 1_048_576)).toBe(factor);
});
