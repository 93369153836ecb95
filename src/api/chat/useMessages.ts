import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { none } from '@/domain/lists';
import { log } from '@/platform/log';
import { useAuthContext } from '../auth';
import { type MessageFragmentFragment as Message, useMessagesQuery } from '../operations';
import { liveOf } from './live';
import { DEFAULT_MESSAGES_LIMIT, loadBefore, loadNewest } from './pages';

/** A screen that has just opened shows no failure yet: the connection may need a moment. */
const PATIENCE_MS = 2500;
const RETRY_AFTER_MS = 5000;

interface Messages {
  /** Newest first. */
  results: readonly Message[];
  /** The newest ones are on their way. */
  loading: boolean;
  error?: Error;
  /** Asks for older ones, unless there are none. */
  fetchMore: () => Promise<void>;
  /** Asks anew for those from that time on, which are in view: they may have changed since the device got them. */
  bringUpToDate: (from: number) => Promise<void>;
  loadingMore: boolean;
  refresh: () => Promise<void>;
}

interface Progress {
  list: string;
  loading: boolean;
  error?: Error;
  loadingMore: boolean;
}

/** What the server has told of a list since it was asked anew. */
interface Told {
  list: string;
  /** From then on all is up to date. */
  from: number;
  /** Nothing is older than that. */
  start?: number;
}

/** What the device holds of a conversation at once, then what the server tells. */
export function useMessages(chatId: string | undefined, skip = false): Messages {
  const client = useApolloClient();
  const { user } = useAuthContext();
  const isOff = skip || !user || !chatId;
  const { data } = useMessagesQuery({
    variables: { input: { chatId: chatId ?? '', limit: DEFAULT_MESSAGES_LIMIT } },
    fetchPolicy: 'cache-only',
    skip: isOff,
  });
  const results = (!isOff && data?.messages) || none;

  const list = isOff ? '' : `${user.uid} ${chatId}`;
  const start: Progress = { list, loading: !isOff, loadingMore: false };
  const [progress, setProgress] = useState(start);
  const current = progress.list === list ? progress : start;
  const begin = (fields: Partial<Progress>) =>
    setProgress((held) => ({ ...(held.list === list ? held : start), ...fields }));
  /** An answer may come when another list is shown already. */
  const end = (fields: Partial<Progress>) =>
    setProgress((held) => (held.list === list ? { ...held, ...fields } : held));
  const lastRefresh = useRef(0);
  const told = useRef<Told>(undefined);
  const isAskingOlder = useRef('');

  async function refresh() {
    if (isOff) return;
    lastRefresh.current += 1;
    const request = lastRefresh.current;
    begin({ loading: true });
    const isOpening = told.current?.list !== list;
    const answer = await loadNewest(client, chatId, isOpening).catch((problem: Error) => problem);
    const error = typeof answer === 'object' ? answer : undefined;
    if (error) log.info('The messages could not be loaded', error);
    if (request !== lastRefresh.current) return;
    if (typeof answer === 'number') told.current = { list, from: answer };
    end({ loading: false, error });
  }

  async function readOn(isWanted: (sentAt: number) => boolean, further: number) {
    const known = told.current;
    const oldest = results.at(-1)?.sentAt;
    if (isOff || known?.list !== list || !oldest || isAskingOlder.current === list) return;
    // What the device holds may reach less far back than what the server has told: the list began anew meanwhile.
    const before = Math.max(known.from, oldest);
    const held = results.filter(({ sentAt }) => sentAt < before && isWanted(sentAt));
    if (before === known.start || held.length + further === 0) return;
    isAskingOlder.current = list;
    begin({ loadingMore: true });
    const limit = Math.max(held.length + further, DEFAULT_MESSAGES_LIMIT);
    try {
      const from = await loadBefore(client, chatId, before, limit);
      known.from = from ?? before;
      if (!from) known.start = before;
    } catch (error) {
      log.info('Older messages could not be loaded', error);
    }
    if (isAskingOlder.current === list) isAskingOlder.current = '';
    end({ loadingMore: false });
  }
  const fetchMore = () => readOn(() => true, DEFAULT_MESSAGES_LIMIT);
  const bringUpToDate = (from: number) => readOn((sentAt) => sentAt >= from, 0);

  const onMissed = useEffectEvent((isQuiet: boolean) => {
    if (!isQuiet) void refresh();
    else if (chatId) loadNewest(client, chatId).catch(() => undefined);
  });
  useEffect(() => {
    if (!list) return;
    onMissed(false);
    return liveOf(client).onMissed((isQuiet) => onMissed(isQuiet));
  }, [client, list]);

  const { error } = current;
  useEffect(() => {
    if (!error) return;
    const timer = setTimeout(() => onMissed(false), RETRY_AFTER_MS);
    return () => clearTimeout(timer);
  }, [error]);

  const [isPatient, setIsPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setIsPatient, PATIENCE_MS, false);
    return () => clearTimeout(timer);
  }, []);

  const { loading, loadingMore } = current;
  return {
    results,
    loading,
    error: isPatient ? undefined : error,
    fetchMore,
    bringUpToDate,
    loadingMore,
    refresh,
  };
}
