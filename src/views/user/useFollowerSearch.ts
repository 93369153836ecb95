import { useEffect, useRef, useState } from 'react';
import {
  type UserSearchResultFragmentFragment as UserSearchResult,
  useFollowerSearchQuery,
} from '@/api/operations';
import { log } from '@/platform/log';

const PAGE = 100;
const PAUSE = 300;

export interface FollowerSearchState {
  results: readonly UserSearchResult[];
  /** The first page is on its way. */
  loading: boolean;
  loadingMore: boolean;
  error?: Error;
  query: string;
  setQuery: (query: string) => void;
  fetchMore: () => void;
  refresh: () => void;
}

/** Searches a user's followers. Nothing is asked while it is off. */
export function useFollowerSearch(userId: string | undefined, isOff = false): FollowerSearchState {
  const [query, setQuery] = useState('');
  const settled = useSettled(query);
  const [loadingMore, setLoadingMore] = useState(false);
  // How far the pages of this query were asked for.
  const asked = useRef({ query: '', offset: 0 });

  const input = { id: userId ?? '', query: settled, offset: 0, limit: PAGE };
  const answer = useFollowerSearchQuery({ variables: { input }, skip: isOff || !userId });
  const data = answer.data ?? (answer.loading ? answer.previousData : undefined);
  const results = data?.searchFollowers ?? [];

  async function fetchMore() {
    const last = asked.current.query === settled ? asked.current.offset : 0;
    const offset = results.length;
    if (loadingMore || answer.loading || offset < last + PAGE) return;
    asked.current = { query: settled, offset };
    setLoadingMore(true);
    try {
      await answer.fetchMore({ variables: { input: { ...input, offset } } });
    } catch (error) {
      log.warn('No more followers', error);
    } finally {
      setLoadingMore(false);
    }
  }
  return {
    results,
    loading: answer.loading,
    loadingMore,
    error: answer.error,
    query,
    setQuery,
    fetchMore: () => void fetchMore(),
    refresh: () => void answer.refetch().catch((error) => log.warn('No followers', error)),
  };
}

/** The text once the player has stopped typing. */
function useSettled(text: string): string {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);
  return settled;
}
