import type { ApolloClient } from '@apollo/client';
import { memoizeByIdentity } from '../../domain/memo.ts';
import { log } from '../../platform/log/index.ts';
import { changesOf } from '../cacheChanges.ts';
import { onConnected, renewConnection } from '../client.ts';
import { ChatsDocument, ChatUpdateDocument, type ChatUpdateSubscription } from '../operations.ts';
import { refreshChats } from './lists.ts';
import { updateCacheForChangedMessage, updateCacheForNewMessage } from './records.ts';

type ChatUpdate = ChatUpdateSubscription['chatUpdate'];

/** The server hears of a subscription a little later than the app knows that it is connected. */
const SUBSCRIBED_AFTER_MS = 250;
/** After a lost subscription, and after a failed question for what was missed. */
const RETRY_AFTER_MS = 5000;
/** Comparing waits until no event has come for so long: those under way would look like missed ones. */
const CALM_AFTER_MS = 3000;
/** But never longer than so, however much is written. */
const COMPARE_EVERY_MS = 30_000;
const firstChats = {
  query: ChatsDocument,
  variables: { input: { offset: 0, limit: 50 } },
  fetchPolicy: 'network-only',
} as const;

/** The one subscription to what happens in the user's conversations. It runs while anybody holds it. */
function createLive(client: ApolloClient) {
  const changes = changesOf(client.cache);
  const listeners = new Set<(update: ChatUpdate) => void>();
  /** They ask the server for what they may have missed. */
  const missedListeners = new Set<(isQuiet: boolean) => void>();
  const timers: Partial<Record<'catchUp' | 'check' | 'subscribe', ReturnType<typeof setTimeout>>> = {};
  let holders = 0;
  let resumedAt = 0;
  let checkedAt = 0;
  let unsubscribe = () => {};
  let unlisten = () => {};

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
    planCheck(false);
  }

  /** Asks for what may have been missed. After a pause in the connection (not `isQuiet`) screens show that they load. */
  async function catchUp(isQuiet: boolean) {
    checkedAt = Date.now();
    planCheck();
    for (const listener of missedListeners) listener(isQuiet);
    if (isQuiet) await client.query(firstChats).catch(() => undefined);
    else if (!(await refreshChats(client)) && holders > 0) catchUpIn(RETRY_AFTER_MS);
  }
  const catchUpIn = (time: number) => {
    clearTimeout(timers.catchUp);
    timers.catchUp = setTimeout(catchUp, time, false);
  };

  /**
   * The server doesn't repeat an event that got lost, nor tell of it. So what the device holds is compared with the
   * server's lists from time to time, best when no events are coming in.
   */
  function planCheck(isCalm = true) {
    const now = Date.now();
    const at = isCalm ? now + COMPARE_EVERY_MS : Math.min(now + CALM_AFTER_MS, checkedAt + COMPARE_EVERY_MS);
    clearTimeout(timers.check);
    timers.check = setTimeout(catchUp, Math.max(0, at - now), true);
  }

  function subscribe() {
    const subscription = client.subscribe({ query: ChatUpdateDocument, fetchPolicy: 'no-cache' }).subscribe({
      next({ data, error }) {
        if (error) log.warn('Subscription error:', error);
        else if (data?.chatUpdate) receive(data.chatUpdate);
      },
      error: (error) => log.warn('Subscription error:', error),
    });
    subscription.add(() => {
      if (holders > 0) timers.subscribe = setTimeout(subscribe, RETRY_AFTER_MS);
    });
    unsubscribe = () => subscription.unsubscribe();
    catchUpIn(SUBSCRIBED_AFTER_MS);
  }

  function start() {
    subscribe();
    unlisten = onConnected(client, () => catchUpIn(SUBSCRIBED_AFTER_MS));
  }
  function stop() {
    unsubscribe();
    unlisten();
    for (const timer of Object.values(timers)) clearTimeout(timer);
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

    /** The player is back in the app. */
    resume() {
      const now = Date.now();
      const isKnown = now - resumedAt < 1000;
      resumedAt = now;
      if (isKnown) return;
      if (holders > 0) renewConnection(client);
      else void refreshChats(client);
    },

    /** Calls back with each event, while the subscription runs. */
    hear(listener: (update: ChatUpdate) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /**
     * Calls back when something may have been missed and is to be asked for: loudly when the subscription runs again,
     * quietly from time to time.
     */
    onMissed(listener: (isQuiet: boolean) => void) {
      missedListeners.add(listener);
      return () => void missedListeners.delete(listener);
    },
  };
}

export const liveOf = memoizeByIdentity(createLive);
