import type { ApolloClient } from '@apollo/client';
import { log } from '../../platform/log/index.ts';
import { onConnected } from '../client.ts';
import { ChatUpdateDocument, type ChatUpdateSubscription } from '../operations.ts';
import { refreshQueries } from '../refreshQueries.ts';
import { changesOf } from './changes.ts';
import { updateCacheForChangedMessage, updateCacheForNewMessage } from './records.ts';

export type ChatUpdate = ChatUpdateSubscription['chatUpdate'];

/** The server hears of a subscription a little later than the app knows that it is connected. */
const SETTLE = 250;
const RETRY = 5000;

/** The one subscription to what happens in the user's conversations. It runs while anybody holds it. */
function createLive(client: ApolloClient) {
  const changes = changesOf(client.cache);
  const listeners = new Set<(update: ChatUpdate) => void>();
  const latecomers = new Set<() => void>();
  let holders = 0;
  let stop = () => {};

  function receive(update: ChatUpdate) {
    if (update.__typename === 'NewMessageUpdate') {
      const { chatId, newMessage } = update;
      if (!chatId || !newMessage) return;
      changes.make((cache) =>
        updateCacheForNewMessage({ chatId, newMessage, cache, incrementUnreadCount: true }),
      );
    } else if (update.__typename === 'ChangedMessageUpdate') {
      const { changedMessage } = update;
      if (!changedMessage) return;
      changes.make((cache) => updateCacheForChangedMessage({ changedMessage, cache }));
    } else {
      log.warn('Unexpected chat update', (update as { __typename?: string }).__typename);
    }
    for (const listener of listeners) listener(update);
  }

  function start() {
    let timer: ReturnType<typeof setTimeout>;
    const catchUp = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        for (const listener of latecomers) listener();
        void refreshChats(client);
      }, SETTLE);
    };
    const unlisten = onConnected(client, catchUp);
    let restart: ReturnType<typeof setTimeout>;
    const subscribe = () =>
      client.subscribe({ query: ChatUpdateDocument, fetchPolicy: 'no-cache' }).subscribe({
        next({ data, error }) {
          if (error) log.warn('Subscription error:', error);
          else if (data?.chatUpdate) receive(data.chatUpdate);
        },
        error: (error) => log.warn('Subscription error:', error),
      });
    let subscription = subscribe();
    subscription.add(again);
    function again() {
      restart = setTimeout(() => {
        subscription = subscribe();
        subscription.add(again);
        catchUp();
      }, RETRY);
    }
    catchUp();
    stop = () => {
      unlisten();
      subscription.unsubscribe();
      clearTimeout(timer);
      clearTimeout(restart);
    };
  }

  return {
    /** Keeps the subscription running until the answer is called. */
    hold() {
      holders += 1;
      if (holders === 1) start();
      return () => {
        holders -= 1;
        if (holders === 0) stop();
      };
    },

    /** Calls back with each event, while the subscription runs. */
    hear(listener: (update: ChatUpdate) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Calls back when the subscription runs again: what came without it is to be asked for. */
    onMissed(listener: () => void) {
      latecomers.add(listener);
      return () => void latecomers.delete(listener);
    },
  };
}

const known = new WeakMap<ApolloClient, ReturnType<typeof createLive>>();

export function liveOf(client: ApolloClient) {
  const live = known.get(client) ?? createLive(client);
  known.set(client, live);
  return live;
}

/** Asks anew for every list of conversations that is on a screen. */
export const refreshChats = (client: ApolloClient): Promise<unknown> => refreshQueries(client, 'Chats');
