import assert from 'node:assert/strict';
import { test } from 'node:test';
import { gql } from '@apollo/client';
import { createCache } from '../../src/api/cache.ts';
import { aChat, aMessage } from '../../src/api/chat/aMessage.ts';
import { ChatsDocument, FeedDocument, type FeedQuery, MessagesDocument } from '../../src/api/operations.ts';

/** Each step writes one page of two, or of the given limit, and names the list that it leaves. */
function check(steps: [offset: number, page: string, list: string, overwrite?: boolean][]) {
  const cache = createCache();
  const query = (offset: number) => ({ query: ChatsDocument, variables: { input: { offset, limit: 3 } } });
  for (const [offset, page, list, overwrite] of steps) {
    cache.writeQuery({ ...query(offset), data: { chats: [...page].map((id) => aChat({ id })) }, overwrite });
    assert.equal(
      cache
        .readQuery(query(0))!
        .chats.map((each) => each.id)
        .join(''),
      list,
      `${page} at ${offset}`,
    );
  }
}

test('pages form one list', () => {
  const three: [number, string, string][] = [
    [0, 'abc', 'abc'],
    [3, 'def', 'abcdef'],
    [6, 'gh', 'abcdefgh'],
  ];
  check([...three, [9, '', 'abcdefgh'], [12, '', 'abcdefgh']]);
  check([...three, [0, 'xya', 'xyabcdefgh']]); // new ones on top, none lost at the joint
  check([...three, [0, 'gab', 'gabcdefh']]); // one moved to the top
  check([...three, [0, 'xyz', 'xyz'], [6, 'ghi', 'xyz']]); // nothing in common: no hole, also from a late page
  check([...three, [0, 'xay', 'xay'], [3, 'zbc', 'xayzbc']]); // a moved one tells nothing of what is behind it
  check([...three, [0, 'xyf', 'xyf'], [3, 'zab', 'xyfzab']]);
  check([...three, [0, 'ab', 'ab']]); // a short page is the whole list
  check([...three, [0, 'abcdefg', 'abcdefg', true]]); // the last one deleted by a direct write
  check([
    [0, 'abc', 'abc'],
    [3, 'cde', 'abcde'],
    [6, 'fgh', 'abcdefgh'],
  ]); // shifted by one on the server
});

test('two updates of one session are two feed items, each held once', () => {
  const item = (id: string): FeedQuery['feed'][0] => ({
    __typename: 'SessionUpdateItem',
    type: 'CASHOUT',
    referenceId: id,
    session: {
      __typename: 'SingleEventPublicSession',
      id: 's',
      playerId: 'p',
      playerHandle: null,
      playerAvatarUrl: null,
      playerIsCompany: false,
      playerName: null,
      type: null,
      start: null,
      pausedSince: null,
      end: null,
      cashout: null,
      title: null,
      isWatching: false,
      stakingInfo: null,
      currency: null,
      location: null,
      events: [
        {
          __typename: 'CashoutEvent',
          type: 'CASHOUT',
          id,
          timestamp: 1,
          amount: 1,
          text: null,
          imgUris: [],
          imgAspectRatios: [],
          comments: [],
          likes: [],
          suggestedLikes: [],
        },
      ],
    },
  });
  const cache = createCache();
  const query = (offset: number) => ({ query: FeedDocument, variables: { input: { offset, limit: 2 } } });
  cache.writeQuery({ ...query(0), data: { feed: [item('1'), item('2')] } });
  cache.writeQuery({ ...query(2), data: { feed: [item('2'), item('3')] } });
  assert.deepEqual(
    cache.readQuery(query(0))!.feed.map((each) => each.referenceId),
    ['1', '2', '3'],
  );
  assert.ok(cache.extract()['s|CashoutEvent:2']);
});

test('older messages go behind those held; a first page without any of them replaces the list', () => {
  const cache = createCache();
  const sentAt = (id: string) => id.charCodeAt(0);
  const write = (page: string, beforeTimestamp?: number) =>
    cache.writeQuery({
      query: MessagesDocument,
      variables: { input: { chatId: '1', limit: 2, beforeTimestamp } },
      data: {
        messages: [...page].map((id) => aMessage({ id, sentAt: sentAt(id) })),
      },
    });
  const list = () =>
    cache
      .readQuery({ query: MessagesDocument, variables: { input: { chatId: '1', limit: 2 } } })!
      .messages.map(({ id }) => id)
      .join('');
  write('fe');
  write('dc', sentAt('e'));
  write('cb', sentAt('d'));
  assert.equal(list(), 'fedcb');
  write('gf');
  assert.equal(list(), 'gfedcb');
  write('ji');
  assert.equal(list(), 'ji');
  write('ba', sentAt('c'));
  assert.equal(list(), 'ji');
});

test('a message that was read stays so when an older answer comes late', () => {
  const cache = createCache();
  const id = cache.identify({ __typename: 'InboxMessage', id: '1' });
  const fragment = gql`fragment Read on InboxMessage { id read }`;
  const answer = (read: boolean) =>
    cache.writeFragment({ id, fragment, data: { __typename: 'InboxMessage', id: '1', read } });
  answer(false);
  cache.modify({ id, fields: { read: () => true } });
  answer(false);
  assert.equal(cache.readFragment<{ read: boolean }>({ id, fragment })?.read, true);
});
