import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { none } from '@/domain/lists';
import { log } from '@/platform/log';
import { useAuthContext } from '../auth';
import { type MessageFragmentFragment as Message, useMessagesQuery } from '../operations';
import { liveOf } from './live';
import { DEFAULT_MESSAGES_LIMIT, loadNewest, loadOlder } from './pages';

/** A connection that needs a moment is no failure yet. */
const PATIENCE = 2500;
const RETRY = 5000;

interface Messages {
  /** Newest first. */
  results: readonly Message[];
  /** The newest ones are on their way. */
  loading: boolean;
  error?: Error;
  /** Asks for older ones, unless there are none. */
  fetchMore: () => Promise<void>;
  loadingMore: boolean;
  refresh: () => Promise<void>;
}

interface Progress {
  list: string;
  loading: boolean;
  error?: Error;
  loadingMore: boolean;
  /** Nothing is older than what is held. */
  isOver: boolean;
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
  const start: Progress = { list, loading: !isOff, loadingMore: false, isOver: false };
  const [progress, setProgress] = useState(start);
  const current = progress.list === list ? progress : start;
  const begin = (fields: Partial<Progress>) =>
    setProgress((held) => ({ ...(held.list === list ? held : start), ...fields }));
  /** An answer may come when another list is shown already. */
  const end = (fields: Partial<Progress>) =>
    setProgress((held) => (held.list === list ? { ...held, ...fields } : held));
  const lastRefresh = useRef(0);
  /** Which list has come from the server. */
  const opened = useRef('');
  const isAskingOlder = useRef('');

  async function refresh() {
    if (isOff) return;
    lastRefresh.current += 1;
    const request = lastRefresh.current;
    begin({ loading: true, isOver: false });
    const isOpening = opened.current !== list;
    const error = await loadNewest(client, chatId, isOpening).catch((problem: Error) => problem);
    if (error) log.info('The messages could not be loaded', error);
    else opened.current = list;
    if (request === lastRefresh.current) end({ loading: false, error: error ?? undefined });
  }

  async function fetchMore() {
    if (isOff || results.length === 0 || current.isOver || isAskingOlder.current === list) return;
    isAskingOlder.current = list;
    begin({ loadingMore: true });
    const hasMore = await loadOlder(client, chatId).catch((error) => {
      log.info('Older messages could not be loaded', error);
      return true;
    });
    if (isAskingOlder.current === list) isAskingOlder.current = '';
    end({ loadingMore: false, isOver: !hasMore });
  }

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
    const timer = setTimeout(() => onMissed(false), RETRY);
    return () => clearTimeout(timer);
  }, [error]);

  const [isPatient, setIsPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setIsPatient, PATIENCE, false);
    return () => clearTimeout(timer);
  }, []);

  const { loading, loadingMore } = current;
  return { results, loading, error: isPatient ? undefined : error, fetchMore, loadingMore, refresh };
}
