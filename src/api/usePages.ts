import { NetworkStatus, type TypedDocumentNode } from '@apollo/client';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { log } from '@/platform/log';
import { useQuery } from './useQuery';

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
  refresh: () => Promise<unknown>;
}

/** A list that comes all at once. */
export const onePage = <Item>(
  list: Pick<Pages<Item>, 'results' | 'loading' | 'error' | 'refresh'>,
): Pages<Item> => ({ ...list, loadingMore: false, failedMore: false, fetchMore: () => Promise.resolve() });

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
  /**
   * Tells the items of a feed apart, from which others delete while the player reads. Each page then asks for one item
   * more, with which the next one begins: where it lacks, some were skipped.
   */
  getId?: (item: Item) => string;
  /** What tells the server where a page begins, if that isn't its offset. */
  getStart?: (offset: number, held: readonly Item[]) => Partial<Input>;
  /** It is kept up to date by other means while it is open, also behind the first page. */
  isLive?: boolean;
  skip?: boolean;
}

interface Progress {
  key: string;
  /** Where the last page began. */
  offset: number;
  /** A feed has brought all. */
  isOver?: boolean;
  /** The feed's last item then. With another one the list has begun anew, as after signing out. */
  end?: string;
  /** How the page behind it fares. */
  next?: 'loading' | 'failed';
}

const nothing: readonly never[] = [];

export function usePages<Data, Input, Item>(
  document: TypedDocumentNode<Data, { input: Input }>,
  {
    input,
    limit,
    getList,
    count,
    getId,
    getStart = (offset) => ({ offset }) as object,
    isLive = false,
    skip = false,
  }: Options<Data, Input, Item>,
): Pages<Item> {
  const getVariables = (offset: number, held: readonly Item[]) => ({
    input: { ...input, ...getStart(offset, held), limit: getId ? limit + 1 : limit } as Input,
  });
  const answer = useQuery(document, {
    variables: getVariables(0, nothing),
    skip,
    notifyOnNetworkStatusChange: true,
    // Behind a fresh first page what was known before may be gone: it comes anew when the player gets there.
    // With the policy that follows, it hears of changes also while it is read anew.
    ...(!isLive && {
      fetchPolicy: 'cache-first',
      nextFetchPolicy: 'cache-and-network',
      refetchWritePolicy: 'overwrite',
    }),
  });
  const key = JSON.stringify(input);
  const readAnew = useEffectEvent(() => {
    if (answer.data && !answer.loading)
      answer.refetch().catch((error) => log.info('A list stays as it was', error));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list is read anew when it is opened.
  useEffect(() => {
    if (!skip && !isLive) readAnew();
  }, [key, skip, isLive]);
  const start: Progress = { key, offset: 0 };
  const [progress, setProgress] = useState(start);
  /** The request for a further page whose answer counts. */
  const flight = useRef<{ key: string }>(undefined);

  const loading = answer.loading && answer.networkStatus !== NetworkStatus.fetchMore;
  const data = answer.data ?? (loading ? answer.previousData : undefined);
  const results = data ? getList(data as Data) : nothing;
  const end = getId && results.length > 0 ? getId(results.at(-1)!) : undefined;
  const isCurrent = progress.key === key && (!progress.end || progress.end === end);
  const current = isCurrent ? progress : start;
  const { offset, isOver, next } = current;

  const readHeld = () => {
    const data = answer.client.readQuery({ query: document, variables: getVariables(0, nothing) }, true);
    return data ? getList(data) : nothing;
  };

  /** Asks for the page that begins there, or for the one near it with which the list goes on. */
  async function ask(offset: number, isWanted: () => boolean): Promise<Progress> {
    const held = readHeld();
    const { data } = await answer.fetchMore({ variables: getVariables(offset, results) });
    if (!getId || !data || !isWanted()) return { key, offset };

    const page = getList(data as Data);
    const before = held.at(-1);
    const last = readHeld().at(-1);
    const reached = { key, offset, end: last && getId(last) };
    if (before && last && getId(before) !== getId(last)) return reached;

    const known = new Set(held.map(getId));
    const isJoined = page.some((item) => known.has(getId(item)));
    // Deleted items let the others move up: those between were skipped.
    if (!isJoined && (page.length > 0 || held.length > offset) && offset > 0)
      return ask(Math.max(0, offset - limit), isWanted);
    // New items pushed down what is held already.
    return isJoined && page.length > limit ? ask(offset + limit, isWanted) : { ...reached, isOver: true };
  }

  function getNextOffset(held: number) {
    if (count === 'length') return held;
    // Where a feed's last page stands is known; what is held of it may have been deleted since.
    if (getId && offset > 0) return offset + limit;
    // Pages that are held since an earlier visit are passed over.
    return Math.max(offset + limit, held - (held % limit));
  }

  async function fetchMore() {
    const held = results.length;
    const hasMore = getId ? !isOver : held >= (count === 'offset' ? offset : offset + limit);
    if (!held || !hasMore || loading || flight.current?.key === key) return;

    const request = { key };
    flight.current = request;
    setProgress({ key, offset, next: 'loading' });
    const outcome = await ask(getNextOffset(held), () => flight.current === request).catch(
      (error): Progress => {
        log.warn('The next page didn’t come', error);
        return { ...current, next: 'failed' };
      },
    );
    // The client hands out the longer list a little later.
    await new Promise((done) => setTimeout(done));
    if (flight.current !== request) return;
    flight.current = undefined;
    setProgress(outcome);
  }
  return {
    results,
    loading,
    error: answer.error,
    loadingMore: next === 'loading',
    failedMore: next === 'failed',
    fetchMore,
    refresh() {
      if (skip) return Promise.resolve();
      flight.current = undefined;
      setProgress(start);
      return answer.refetch();
    },
  };
}
