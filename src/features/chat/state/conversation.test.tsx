import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { AuthContext, type AuthUser } from '@/api/auth';
import { createCache } from '@/api/cache';
import { aChat, aMessage } from '@/api/chat/aMessage';
import {
  type ChatFragmentFragment as Chat,
  GetProfileDocument,
  type GetProfileQuery,
  type MessageFragmentFragment as Message,
  MessagesDocument,
  type UserSearchResultFragmentFragment as UserSearchResult,
} from '@/api/operations';
import { createOvertakenAnswers } from '@/api/overtakenAnswers';
import { ChatsSheetContext, type ChatsSheetState } from '@/navigation';
import { setAppState } from '@/platform/app-state/double';
import { store } from '@/state/store';
import type { ChatTarget } from '../types';
import { useEnrichedChat, useMarkSeen, useTypingReporter } from '.';

const unknown = {
  avatarUrl: null,
  bio: null,
  company: null,
  city: null,
  country: null,
  twitterHandle: null,
  instagramHandle: null,
  twitchHandle: null,
  youtubeHandle: null,
  hendonMobUrl: null,
  gpiUrl: null,
};
const person = (id: string): UserSearchResult => ({
  __typename: 'UserSearchResult',
  id,
  handle: id,
  name: `${id} of Ghent`,
  isFollowedByMe: false,
  isFollowingMe: false,
  ...unknown,
});
const profile: GetProfileQuery['profile'] = {
  __typename: 'Profile',
  id: 'ann',
  firebaseId: 'ann',
  email: null,
  emailVerified: true,
  name: 'Ann',
  nickname: null,
  handle: 'ann',
  followerCount: 0,
  followingCount: 0,
  ...unknown,
};
const chat: Chat = {
  ...aChat({ id: 'talk', title: 'Bob', subtitle: '@bob', lastMessageAt: 1 }),
  __typename: 'Chat',
  participants: [person('ann'), person('bob')],
};
const message = (text: string, senderId: string, sentAt: number) =>
  aMessage({ id: text, text, senderId, sentAt });

/** Ann's conversation, with a server that tests can break and speak for. Her device may hold messages from earlier. */
function open(target: ChatTarget, held?: Message[]) {
  const requests: [name: string, input: Record<string, unknown>][] = [];
  const events = new Map<string, (data: object) => void>();
  const server = {
    messages: [] as Message[],
    /** Operations that fail. */
    down: new Set<string>(),
    requests,
    asked: (name: string) => requests.filter(([asked]) => asked === name).map(([, input]) => input),
    tell: (name: string, data: object) => act(async () => events.get(name)!(data)),
  };
  const answers: Record<string, (input: Record<string, unknown>) => object> = {
    Chat: () => ({ chat }),
    CreateChat: () => ({ createChat: chat }),
    Messages: ({ beforeTimestamp = 1e9, limit }) => ({
      messages: server.messages
        .filter(({ sentAt }) => sentAt < Number(beforeTimestamp))
        .slice(0, Number(limit)),
    }),
    SendMessage({ text }) {
      const sendMessage = message(String(text), 'ann', 100 + server.messages.length);
      server.messages.unshift(sendMessage);
      return { sendMessage };
    },
    MarkChatRead: () => ({ markChatRead: true }),
    Typing: () => ({ typing: true }),
  };
  const link = new ApolloLink(
    ({ operationName = '', variables }) =>
      new Observable((observer) => {
        const answer = answers[operationName];
        if (!answer) {
          events.set(operationName, (data) => observer.next({ data }));
          return;
        }
        requests.push([operationName, variables.input]);
        setTimeout(() => {
          if (server.down.has(operationName)) return observer.error(new TypeError('offline'));
          observer.next({ data: answer(variables.input) });
          observer.complete();
        }, 10);
      }),
  );
  const cache = createCache();
  cache.writeQuery({ query: GetProfileDocument, data: { profile } });
  if (held)
    cache.writeQuery({
      query: MessagesDocument,
      variables: { input: { chatId: 'talk', limit: held.length } },
      data: { messages: held },
    });
  const client = new ApolloClient({
    link: ApolloLink.from([createOvertakenAnswers(), link]),
    cache,
    defaultOptions: { watchQuery: { fetchPolicy: 'cache-and-network' } },
  });
  let isOpen = true;
  const { result, rerender } = renderHook(
    ({ isTyping }: { isTyping?: boolean }) => {
      const enriched = useEnrichedChat(target);
      useMarkSeen(enriched);
      const { setIsTyping } = useTypingReporter(enriched.chat?.id);
      useEffect(() => setIsTyping(Boolean(isTyping)), [isTyping, setIsTyping]);
      return enriched;
    },
    {
      initialProps: {},
      wrapper: ({ children }) => (
        <AuthContext value={{ user: { uid: 'ann' } as AuthUser, initializing: false }}>
          <ApolloProvider client={client}>
            <ChatsSheetContext value={{ isOpen } as ChatsSheetState}>
              <Provider store={store}>{children}</Provider>
            </ChatsSheetContext>
          </ApolloProvider>
        </AuthContext>
      ),
    },
  );
  return {
    server,
    now: () => result.current,
    shown: () =>
      result.current.messages.map((item) =>
        item.type === 'typing' ? `${item.senderId}…` : `${item.message}${item.status ? '?' : ''}`,
      ),
    type: (isTyping: boolean) => rerender({ isTyping }),
    setIsOpen(value: boolean) {
      isOpen = value;
      rerender({});
    },
  };
}
const wait = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'info').mockReturnValue();
});
afterEach(() => jest.useRealTimers());

test('messages to somebody new wait for the conversation, which sending begins anew if need be', async () => {
  const bob = person('bob');
  const { server, now, shown } = open(bob);
  server.down.add('CreateChat');
  expect(now()).toMatchObject({ title: 'bob of Ghent', subtitle: 'Chat', id: 'bob' });
  await wait();
  let hasArrived: boolean | undefined;
  const send = (text: string) =>
    act(async () => {
      hasArrived = undefined;
      void now()
        .send({ text })
        .then((answer) => {
          hasArrived = answer.hasArrived;
        });
    });
  await send('Hi');
  expect(shown()).toEqual(['Hi?']);
  // Without anybody there it wouldn't be drawn.
  expect(now().participants.map(({ id, isMe }) => [id, isMe])).toEqual([
    ['bob', false],
    ['ann', true],
  ]);
  await wait();
  expect([hasArrived, shown(), server.asked('SendMessage')]).toEqual([false, [], []]);

  server.down.clear();
  await send('Hi');
  await send('Bob');
  expect(shown()).toEqual(['Bob?', 'Hi?']);
  const keys = () => now().messages.map((item) => item.type === 'message' && item.key);
  const before = keys();
  await wait(3000);
  expect([hasArrived, shown(), now().title]).toEqual([true, ['Bob', 'Hi'], 'Bob']);
  expect(keys()).toEqual(before);
  expect(server.asked('SendMessage').map(({ chatId }) => chatId)).toEqual(['talk', 'talk']);
  expect(server.asked('Messages').every(({ chatId }) => chatId === 'talk')).toBe(true);
});

test('all that a message carries goes to the server', async () => {
  const { server, now } = open('talk');
  await wait();
  const image = { uri: 'https://files.test/a.jpeg', aspectRatio: 1.5 };
  const ids = { handId: 'hand', stakingPackageId: 'package' };
  await act(
    async () => void now().send({ text: 'Look', images: [image], replyingToMessageId: 'said', ...ids }),
  );
  await wait();
  expect(server.asked('SendMessage')).toEqual([
    {
      chatId: 'talk',
      text: 'Look',
      imgUris: [image.uri],
      imgAspectRatios: [1.5],
      replyToMessageId: 'said',
      ...ids,
    },
  ]);
});

test('older messages come page by page, also after failures, until there are none', async () => {
  const { server, now, shown } = open('talk');
  server.messages = Array.from({ length: 45 }, (_, place) => message(`${45 - place}`, 'bob', 45 - place));
  server.down.add('Messages');
  await wait(2000);
  expect(now()).toMatchObject({ messagesError: undefined });
  await wait();
  expect(now().messagesError).toBeDefined();
  server.down.delete('Messages');
  await wait(5000);
  expect(now()).toMatchObject({ messagesError: undefined, messagesLoading: false });
  expect(shown()).toHaveLength(30);

  const pages = () => server.asked('Messages').filter(({ beforeTimestamp }) => beforeTimestamp);
  const fetchMore = async () => {
    await act(async () => {
      void now().messagesFetchMore();
      void now().messagesFetchMore();
    });
    await wait(100);
  };
  server.down.add('Messages');
  await fetchMore();
  await fetchMore();
  server.down.delete('Messages');
  for (let end = 0; end < 4; end++) await fetchMore();
  expect(shown()).toHaveLength(45);
  expect(pages().map(({ beforeTimestamp }) => beforeTimestamp)).toEqual([16, 16, 16, 1]);
});

test('a device that held the beginning alone comes to all that was said since', async () => {
  const history = Array.from({ length: 80 }, (_, place) => message(`${80 - place}`, 'bob', 80 - place));
  const { server, now, shown } = open('talk', history.slice(60));
  server.messages = history;
  server.down.add('Messages');
  await wait();
  server.down.clear();
  // The reader is at the top already, where the old list has its end.
  await act(async () => void now().messagesRefresh());
  for (let page = 0; page < 5; page++) {
    await act(async () => void now().messagesFetchMore());
    await wait(100);
  }
  expect(shown()).toEqual(history.map(({ text }) => text));
});

test('what was changed further back while nobody told is seen once it is in view', async () => {
  const history = Array.from({ length: 200 }, (_, place) => message(`${200 - place}`, 'bob', 200 - place));
  const { server, now, shown } = open('talk', history);
  server.messages = history.map((each) => ({ ...each, text: `${each.text}!` }));
  await wait();
  const countOld = () => shown().filter((text) => !text.endsWith('!')).length;
  expect([shown().length, countOld()]).toEqual([200, 170]);
  const look = async (from: number) => {
    await act(async () => void now().messagesBringUpToDate(from));
    await wait(100);
  };
  await look(180);
  expect(countOld()).toBe(170);
  await look(169);
  expect(countOld()).toBe(140);
  await look(90);
  expect([shown().length, countOld()]).toEqual([200, 89]);
  await act(async () => void now().messagesFetchMore());
  await wait(100);
  expect([shown().length, countOld()]).toEqual([200, 0]);
  expect(server.asked('Messages').filter(({ beforeTimestamp }) => beforeTimestamp)).toHaveLength(3);
});

test('who types is shown until their message comes, or for five seconds', async () => {
  const { server, shown } = open('talk');
  await wait();
  const type = (id: string) =>
    server.tell('TypingUpdate', {
      typingUpdate: {
        __typename: 'TypingUpdate',
        chatId: 'talk',
        sender: { __typename: 'BasicUser', id, name: id, handle: id, avatarUrl: null },
        typingSince: 1,
      },
    });
  await type('bob');
  await wait(4000);
  await type('cleo');
  await type('bob');
  await wait(4500);
  expect(shown()).toEqual(['bob…']);
  await wait(600);
  expect(shown()).toEqual([]);

  await type('bob');
  await server.tell('ChatUpdate', {
    chatUpdate: {
      __typename: 'NewMessageUpdate',
      type: 'NEW',
      chatId: 'talk',
      newMessage: message('Hello', 'bob', 50),
      sender: { __typename: 'BasicUser', id: 'bob', name: 'bob', handle: 'bob', avatarUrl: null },
    },
  });
  await type('bob');
  await wait(10);
  expect(shown()).toEqual(['Hello']);
});

test('only what the player has in front of them counts as read, and a lost mark is made up for', async () => {
  setAppState('background');
  const { server, setIsOpen } = open('talk');
  server.messages = [message('mine', 'ann', 9), message('two', 'bob', 8), message('one', 'bob', 7)];
  await wait();
  expect(server.asked('MarkChatRead')).toEqual([]);
  setIsOpen(false);
  act(() => setAppState('active'));
  await wait();
  expect(server.asked('MarkChatRead')).toEqual([]);
  server.down.add('MarkChatRead');
  setIsOpen(true);
  await wait(100);
  server.down.clear();
  await wait();
  const mark = { chatId: 'talk', lastMessageAt: 8 };
  expect(server.asked('MarkChatRead')).toEqual([mark, mark]);
});

test('typing is told at once and then every four seconds', async () => {
  const { server, type } = open('talk');
  await wait();
  type(true);
  await wait(8100);
  expect(server.asked('Typing')).toHaveLength(3);
  type(false);
  await wait(9000);
  expect(server.asked('Typing')).toHaveLength(3);
});
