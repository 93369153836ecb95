import { setAppState } from '@/platform/app-state/double';
import { files } from '@/platform/file-store/double';
import { createCache } from './cache';
import {
  FeedDocument,
  type FeedQuery,
  GetProfileDocument,
  type GetProfileQuery,
  MessagesDocument,
  type MessagesQuery,
  PostDocument,
  type PostQuery,
} from './operations';
import { setupCache } from './persistedCache';

const mebibyte = 'ä'.repeat(512 * 1024);

async function start() {
  const cache = createCache();
  await setupCache(cache);
  return cache;
}
type Cache = Awaited<ReturnType<typeof start>>;

const writeName = (cache: Cache, name: string) =>
  cache.writeQuery({
    query: GetProfileDocument,
    data: { profile: { __typename: 'Profile', id: 'ann', name } as GetProfileQuery['profile'] },
  });
const writePost = (cache: Cache, id: string, text: string) =>
  cache.writeQuery({
    query: PostDocument,
    variables: { input: { postId: id } },
    data: { post: { __typename: 'Post', id, text } as PostQuery['post'] },
  });
const stored = () => JSON.parse(files.get('apollo-cache') ?? '{}');

beforeEach(() => {
  files.clear();
  // Half of each record is enough here, which the cache would remark on.
  jest.spyOn(console, 'error').mockReturnValue();
});

test('the answers that screens begin with come back after a restart, unless their shape has changed', async () => {
  const cache = await start();
  writeName(cache, 'Ann');
  writePost(cache, 'p', 'Hello');
  setAppState('background');
  expect(Object.keys(stored().ROOT_QUERY)).toEqual(['profile']);

  const next = (await start()).extract();
  expect(next).toMatchObject({ 'Profile:ann': { name: 'Ann' } });
  expect(next).not.toHaveProperty('Post:p');

  files.set('apollo-schema-version', '1');
  expect((await start()).extract()).toEqual({});
  expect([...files]).toEqual([['apollo-schema-version', '2']]);
});

test('what was only looked up never crowds out the rest, and nothing too large is stored', async () => {
  const cache = await start();
  writeName(cache, 'Ann');
  for (const id of ['1', '2', '3', '4', '5']) writePost(cache, id, mebibyte);
  setAppState('background');
  expect(stored()).toMatchObject({ 'Profile:ann': { name: 'Ann' } });

  writeName(cache, mebibyte.repeat(5));
  setAppState('background');
  expect(stored()).toEqual({});
});

test('of each conversation the newest messages come back, fewer where there are many', async () => {
  const cache = await start();
  const writeChat = (chatId: string, text: string) =>
    cache.writeQuery({
      query: MessagesDocument,
      variables: { input: { chatId, limit: 500 } },
      data: {
        messages: Array.from({ length: 500 }, (_, place) => ({
          __typename: 'Message',
          id: `${chatId}${500 - place}`,
          sentAt: 500 - place,
          text,
        })) as MessagesQuery['messages'],
      },
    });
  const messages = () => Object.keys(stored()).filter((id) => id.startsWith('Message:'));
  writeChat('a', 'Hello');
  setAppState('background');
  expect(messages()).toHaveLength(100);
  expect(messages()).toContain('Message:a401');

  writeChat('b', mebibyte.slice(0, 30_000));
  setAppState('background');
  expect(messages()).toHaveLength(60);
  const next = await start();
  writeName(next, 'Ann');
  expect(next.extract()).toHaveProperty('Message:b471');
});

test('of a feed that was read far down its first posts come back', async () => {
  const cache = await start();
  const posts = Array.from({ length: 80 }, (_, place) => ({
    __typename: 'PostItem',
    post: { __typename: 'Post', id: String(place), text: 'Hello' },
  }));
  cache.writeQuery({
    query: FeedDocument,
    variables: { input: { offset: 0, limit: 80 } },
    data: { feed: posts as FeedQuery['feed'] },
  });
  setAppState('background');
  expect(stored().ROOT_QUERY.feed).toHaveLength(50);
  expect(Object.keys(stored()).filter((id) => id.startsWith('Post:'))).toHaveLength(50);
});
