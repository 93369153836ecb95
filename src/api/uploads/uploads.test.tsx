import { act, renderHook } from '@testing-library/react';
import { answers, RequestError, requests } from '@/platform/http/double';
import { resized } from '@/platform/media/double';
import { compressQuality, useUploadImage } from '.';

const mockUrl = 'https://files.test/post-1.jpeg?token=t';
const mockSign = jest.fn(async (_request: unknown) => ({ data: { getSignedUploadUrl: { url: mockUrl } } }));
jest.mock('../operations', () => ({ useGetSignedUploadUrlMutation: () => [mockSign] }));

const photo = { uri: 'file:///large.jpeg', type: 'image', width: 4000, height: 3000, fileSize: 2_097_152 };
const options = { prefix: 'post', maxDimension: 1200 };

beforeEach(() => {
  answers.set(mockUrl, {});
  globalThis.fetch = jest.fn(async () => ({ arrayBuffer: async () => new ArrayBuffer(8) }) as Response);
});

test('a photo goes up small and answers its public address', async () => {
  const { result } = renderHook(useUploadImage);
  const address = await act(() => result.current.upload({ canceled: false, assets: [photo] }, options));
  expect(address).toBe('https://files.test/post-1.jpeg');
  expect(resized).toEqual({ size: { width: 1200 }, quality: 0.8 });
  expect(mockSign.mock.lastCall).toEqual([
    { variables: { input: { photoId: expect.stringMatching(/^post-[\da-f-]{36}\.jpeg$/) } } },
  ]);
  const sent = { method: 'PUT', headers: { 'Content-Type': 'image/jpeg' } };
  expect(requests).toMatchObject([{ url: mockUrl, options: sent }]);
  expect(result.current.loading).toBe(false);
});

test('a file that the server refuses has no address', async () => {
  answers.set(mockUrl, new RequestError('status-403', 'Refused'));
  const { result } = renderHook(useUploadImage);
  const video = { ...photo, type: 'video' };
  expect(
    await act(() => result.current.upload({ canceled: false, assets: [video] }, options)),
  ).toBeUndefined();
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
