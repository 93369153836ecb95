import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import { createCache } from './cache';
import {
  ChatsDocument,
  type ChatsQuery,
  type ChatsQueryVariables,
  FeedDocument,
  type FeedQuery,
  type FeedQueryVariables,
} from './operations';
import { retryQueries } from './retryQueries';
import { usePages } from './usePages';

type Chat = ChatsQuery['chats'][0];
const chat = (id: number): Chat => ({
  __typename: 'BasicChat',
  id: String(id),
  title: '',
  subtitle: null,
  blurb: null,
  avatarUrls: [],
  lastMessageAt: null,
  unreadCount: 0,
  isArchived: false,
  isMuted: false,
  isGroup: false,
  adminIds: [],
});

interface Server {
  /** How many chats there are; only the first three are unread. */
  total: number;
  /** The offsets that were asked for. */
  asked: number[];
  isDown?: boolean;
  /** Answers wait for it. */
  gate?: Promise<void>;
}

function open(server: Server, count: 'offset' | 'length' = 'length') {
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        const { offset, limit, unreadOnly } = (variables as ChatsQueryVariables).input;
        server.asked.push(offset);
        const { isDown, total, gate = Promise.resolve() } = server;
        void gate.then(() => {
          if (isDown) return observer.error(new Error('offline'));
          const all = Array.from({ length: unreadOnly ? 3 : total }, (_, id) => chat(id));
          observer.next({ data: { chats: all.slice(offset, offset + limit) } });
          observer.complete();
        });
      }),
  );
  const client = new ApolloClient({
    link,
    cache: createCache(),
    defaultOptions: { watchQuery: { fetchPolicy: 'cache-and-network', refetchWritePolicy: 'merge' } },
  });
  const { result, rerender } = renderHook(
    ({ unreadOnly }: { unreadOnly?: boolean }) =>
      usePages(ChatsDocument, {
        input: { unreadOnly },
        limit: 4,
        getList: ({ chats }) => chats,
        count,
        isLive: true,
      }),
    { initialProps: {}, wrapper: (props) => <ApolloProvider client={client} {...props} /> },
  );
  const fetchMore = (times = 1) =>
    act(async () => {
      await Promise.all(Array.from({ length: times }, () => result.current.fetchMore()));
    });
  return {
    result,
    rerender,
    fetchMore,
    ready: () => waitFor(() => expect(result.current.loading).toBe(false)),
  };
}

test.each([
  ['length', 0, [0]],
  ['length', 3, [0]],
  ['length', 4, [0, 4]],
  ['length', 9, [0, 4, 8]],
  ['offset', 0, [0]],
  ['offset', 3, [0, 4]],
  ['offset', 4, [0, 4, 8]],
  ['offset', 9, [0, 4, 8, 12]],
] as const)('by %s, %i items are asked for at %j', async (count, total, expected) => {
  const server: Server = { total, asked: [] };
  const { result, fetchMore, ready } = open(server, count);
  await ready();
  for (let end = 0; end < 6; end++) await fetchMore();
  expect(server.asked).toEqual(expected);
  expect(result.current.results).toHaveLength(total);
});

test('a page is asked for once at a time, and again only after it has failed', async () => {
  const server: Server = { total: 20, asked: [] };
  const { result, fetchMore, ready } = open(server);
  await ready();
  server.isDown = true;
  await fetchMore(2);
  expect(result.current).toMatchObject({ failedMore: true, loadingMore: false, error: undefined });
  expect(result.current.results).toHaveLength(4);

  server.isDown = false;
  await fetchMore();
  expect(result.current).toMatchObject({ failedMore: false });
  expect(result.current.results).toHaveLength(8);
  expect(server.asked).toEqual([0, 4, 4]);
});

test('a refresh that fails leaves what is known', async () => {
  const server: Server = { total: 20, asked: [] };
  const { result, ready } = open(server);
  await ready();
  server.isDown = true;
  await act(() => expect(result.current.refresh()).rejects.toThrow('offline'));
  expect(result.current.error).toBeDefined();
  expect(result.current.results).toHaveLength(4);
  server.isDown = false;
  await act(() => result.current.refresh());
  expect(result.current.error).toBeUndefined();
});

test('a page that comes after the list has changed stays out of the other one', async () => {
  const server: Server = { total: 20, asked: [] };
  const { result, rerender, ready } = open(server);
  await ready();
  let release = () => {};
  server.gate = new Promise((done) => {
    release = done;
  });
  let late: Promise<void> | undefined;
  act(() => {
    late = result.current.fetchMore();
  });
  await waitFor(() => expect(result.current.loadingMore).toBe(true));
  server.gate = undefined;
  rerender({ unreadOnly: true });
  await waitFor(() => expect(result.current.results).toHaveLength(3));
  expect(result.current.loadingMore).toBe(false);
  release();
  await act(() => late!);
  expect(result.current.results).toHaveLength(3);
  rerender({});
  await ready();
  expect(result.current.results).toHaveLength(8);
});

const post = (id: number): FeedQuery['feed'][0] => ({
  __typename: 'PostItem',
  type: 'POST',
  referenceId: String(id),
  post: {
    __typename: 'Post',
    id: String(id),
    playerId: 'p',
    playerHandle: null,
    playerAvatarUrl: null,
    playerIsCompany: false,
    playerName: null,
    tableJson: null,
    tournamentStop: null,
    playingDay: null,
    webLinks: [],
    text: '',
    imgUris: [],
    imgAspectRatios: [],
    nrOfComments: 0,
    suggestedLikes: [],
    likes: [],
    createdAt: id,
  },
});

/** A feed of as many posts, newest first, that others change while it is read. */
function openFeed(total: number) {
  const posts = Array.from({ length: total }, (_, place) => total - place);
  const asked: number[] = [];
  const network: { isDown: boolean; gate?: Promise<void> } = { isDown: false };
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        const { offset, limit } = (variables as FeedQueryVariables).input;
        asked.push(offset);
        if (network.isDown) return observer.error(new Error('offline'));
        const answer = () => {
          observer.next({ data: { feed: posts.slice(offset, offset + limit).map(post) } });
          observer.complete();
        };
        if (network.gate) void network.gate.then(answer);
        else answer();
      }),
  );
  const client = new ApolloClient({
    link,
    cache: createCache(),
    defaultOptions: { watchQuery: { fetchPolicy: 'cache-and-network', refetchWritePolicy: 'merge' } },
  });
  const open = () =>
    renderHook(
      () =>
        usePages(FeedDocument, {
          input: {},
          limit: 4,
          getList: ({ feed }) => feed,
          count: 'offset',
          getId: ({ referenceId }) => referenceId,
        }),
      { wrapper: (props) => <ApolloProvider client={client} {...props} /> },
    );
  let { result, unmount } = open();
  const { cache } = client;
  const inAct = (work: () => Promise<unknown>) => act(async () => void (await work()));
  return {
    posts,
    asked,
    network,
    cache,
    result: () => result.current,
    retry: () => inAct(async () => retryQueries(client)),
    ready: () => waitFor(() => expect(result.current.results.length).toBeGreaterThan(0)),
    fetchMore: () => inAct(() => result.current.fetchMore()),
    refresh: () => inAct(() => result.current.refresh()),
    signOut: () => inAct(() => client.resetStore()),
    openAgain() {
      unmount();
      ({ result, unmount } = open());
    },
    settled: () => waitFor(() => expect(result.current.loading).toBe(false)),
    shown: () => result.current.results.map(({ referenceId }) => Number(referenceId)),
  };
}

test('a feed that nobody changes is asked for page by page', async () => {
  const { asked, ready, fetchMore, shown, posts } = openFeed(10);
  await ready();
  for (let end = 0; end < 6; end++) await fetchMore();
  expect(asked).toEqual([0, 4, 8, 12]);
  expect(shown()).toEqual(posts);
});

test('a feed that has ended goes on once it has begun anew for another user', async () => {
  const { asked, ready, fetchMore, signOut, shown, posts } = openFeed(10);
  await ready();
  for (let end = 0; end < 4; end++) await fetchMore();
  await signOut();
  expect(shown()).toHaveLength(5);
  for (let end = 0; end < 4; end++) await fetchMore();
  expect(shown()).toEqual(posts);
  expect(asked).toEqual([0, 4, 8, 12, 0, 4, 8, 12]);
});

test('what is gone behind the first page goes with a refresh, and when the feed is opened again', async () => {
  const { posts, ready, fetchMore, refresh, openAgain, settled, shown } = openFeed(12);
  const readAll = async () => {
    for (let end = 0; end < 4; end++) await fetchMore();
    expect(shown()).toEqual(posts);
  };
  await ready();
  await readAll();
  posts.splice(8, 1);
  await refresh();
  await readAll();

  posts.splice(9, 1);
  openAgain();
  expect(shown()).toHaveLength(11);
  await settled();
  await readAll();
});

test('a press shows at once, also while the list is refreshed', async () => {
  const { asked, network, cache, result, ready } = openFeed(12);
  async function press(type: string) {
    const id = cache.identify({ __typename: 'Post', id: '12' });
    act(() => void cache.modify({ id, fields: { suggestedLikes: () => [type] } }));
    await waitFor(() => expect(result().results[0]).toMatchObject({ post: { suggestedLikes: [type] } }));
  }
  await ready();
  for (const work of ['refresh', 'fetchMore'] as const) {
    let release = () => {};
    network.gate = new Promise((done) => {
      release = done;
    });
    let end: Promise<unknown> | undefined;
    act(() => {
      end = result()[work]();
    });
    await press('fire');
    await press('heart');
    expect(result().loading || result().loadingMore).toBe(true);
    await act(async () => {
      release();
      await end;
    });
  }
  expect(asked).toEqual([0, 0, 4]);
});

test.each([
  ['a list of one page comes', 0, [0, 0, 0]],
  ['a longer one stays under its reader', 2, [0, 4, 8, 0]],
])('once the network is back, %s', async (_, pages, expected) => {
  const { asked, network, retry, ready, fetchMore, openAgain, settled, shown } = openFeed(12);
  await ready();
  for (let end = 0; end < pages; end++) await fetchMore();
  const before = shown();
  network.isDown = true;
  openAgain();
  await settled();
  network.isDown = false;
  await retry();
  expect(asked).toEqual(expected);
  expect(shown()).toEqual(before);
});

test.each<[string, (posts: number[]) => unknown]>([
  ['one is deleted', (posts) => posts.splice(2, 1)],
  ['more than a page is deleted', (posts) => posts.splice(1, 6)],
  ['one is written', (posts) => posts.unshift(posts[0]! + 1)],
  ['pages are written', (posts) => posts.unshift(...[9, 8, 7, 6, 5, 4, 3, 2, 1].map((id) => posts[0]! + id))],
])('none is missing and none stands twice where %s between any two pages', async (_, change) => {
  const { posts, ready, fetchMore, refresh, shown } = openFeed(60);
  await ready();
  for (let end = 0; end < 5; end++) {
    await fetchMore();
    change(posts);
  }
  for (let end = 0; end < 30; end++) await fetchMore();
  // Until the next refresh, deleted ones may stay and those written since stand above.
  const remaining = () => shown().filter((id) => posts.includes(id));
  expect(remaining()).toEqual(posts.filter((id) => id <= 60));

  await refresh();
  for (let end = 0; end < 30; end++) await fetchMore();
  expect(remaining()).toEqual(posts);
});
