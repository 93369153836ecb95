import { NetworkStatus, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { log } from '@/platform/log';

/** A list of the server's that grows page by page. */
export interface Pages<Item> {
  results: readonly Item[];
  /** The first page is on its way, be it for the first time or anew. */
  loading: boolean;
  /** Why the first page didn't come. What was known before stays in the results. */
  error?: Error;
  loadingMore: boolean;
  /** The next page didn't come. It is asked for again when the player wants it. */
  failedMore: boolean;
  /** Asks for the next page, unless there is none or another one is on its way. */
  fetchMore: () => Promise<void>;
  /** Begins anew with the first page. Fails when that doesn't come. */
  refresh: () => Promise<void>;
}

interface Options<Data, Input, Item> {
  /** Which list it is. A change of it begins another one. */
  input: Omit<Input, 'offset' | 'limit'>;
  limit: number;
  getList: (data: Data) => readonly Item[];
  /**
   * Where the next page begins.
   * `offset`: a page behind the last one, while the list reaches as far. Feeds, whose new items push the others down.
   * `length`: behind all that is held, as long as the last page was full. Searches.
   */
  count: 'offset' | 'length';
  /** What tells the server where a page begins, if that isn't its offset. */
  getStart?: (offset: number, held: readonly Item[]) => Partial<Input>;
  skip?: boolean;
}

const nothing: readonly never[] = [];

export function usePages<Data, Input, Item>(
  document: TypedDocumentNode<Data, { input: Input }>,
  {
    input,
    limit,
    getList,
    count,
    getStart = (offset) => ({ offset }) as object,
    skip,
  }: Options<Data, Input, Item>,
): Pages<Item> {
  const getVariables = (offset: number, held: readonly Item[]) => ({
    input: { ...input, ...getStart(offset, held), limit } as Input,
  });
  const answer = useQuery(document, {
    variables: getVariables(0, nothing),
    skip,
    notifyOnNetworkStatusChange: true,
  });
  const key = JSON.stringify(input);
  const start = { key, offset: 0, failedMore: false };
  const [last, setLast] = useState(start);
  const { offset, failedMore } = last.key === key ? last : start;

  const loadingMore = answer.networkStatus === NetworkStatus.fetchMore;
  const loading = answer.loading && !loadingMore;
  const data = answer.data ?? (loading ? answer.previousData : undefined);
  const results = data ? getList(data as Data) : nothing;

  async function fetchMore() {
    // Asked directly, since a list may tell of its end twice before it is drawn anew.
    const isBusy = answer.observable.getCurrentResult().loading;
    const held = results.length;
    const hasMore = held > 0 && held >= (count === 'offset' ? offset : offset + limit);
    if (isBusy || !hasMore) return;

    // Pages that are held since an earlier visit are passed over.
    const next = count === 'offset' ? Math.max(offset + limit, held - (held % limit)) : held;
    try {
      await answer.fetchMore({ variables: getVariables(next, results) });
      setLast({ key, offset: next, failedMore: false });
    } catch (error) {
      log.warn('The next page didn’t come', error);
      setLast({ key, offset, failedMore: true });
    }
  }
  return {
    results,
    loading,
    error: answer.error,
    loadingMore,
    failedMore,
    fetchMore,
    async refresh() {
      if (skip) return;
      setLast(start);
      await answer.refetch();
    },
  };
}
