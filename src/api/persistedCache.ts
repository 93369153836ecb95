import { type ApolloCache, InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { onAppStateChange } from '@/platform/app-state';
import { fileStore } from '@/platform/file-store';
import { log } from '@/platform/log';
import type { Timeline } from './messageTimeline';

const MAX_BYTES = 5 * 1024 * 1024;
const CACHE = 'apollo-cache';
/** A build that can't read the stored records of older ones raises the number. */
const VERSION = 'apollo-schema-version';
const CURRENT = '2';

/** What screens show at once after a restart. All variants of a field begin with its name. */
const KEPT = [
  'user',
  'profile',
  'tournamentStopList',
  'receivedPurchaseRequests',
  'receivedSaleOffers',
  'sentPurchaseRequestsByPackageId',
  'sentSaleOffersByPackageId',
  'stories',
  'feed',
  'publicFeed',
  'currencyRates',
  'userSchedule',
  'userCalendarFavorites',
  'messages',
  // The lists of conversations, and the members of each that was opened.
  'chat',
];

/** How many messages of each conversation are kept, as long as all fits in. */
const MOST_MESSAGES = [100, 30, 10];

/** A fresh first page soon takes the place of what is kept of these, and the first look at them waits for all of it. */
const FEEDS = ['feed', 'publicFeed'];
const MOST_POSTS = 50;

export function persistenceMapper(text: string): string {
  const { ROOT_QUERY: root = {}, ...records } = JSON.parse(text);
  const kept = Object.entries(root).filter(([field]) => KEPT.some((name) => field.startsWith(name)));
  return JSON.stringify({ ...records, ROOT_QUERY: Object.fromEntries(kept) });
}

/** Shows the last known answers after a restart, and keeps the present ones whenever the app is left. */
export async function setupCache(cache: ApolloCache): Promise<void> {
  onAppStateChange((state) => {
    if (state === 'background') store(cache);
  });
  try {
    if ((await fileStore.read(VERSION)) === CURRENT) {
      log.info('Restoring cache');
      restore(cache, await fileStore.read(CACHE));
    } else {
      log.info('Purging cache because of schema change');
      await purgeStoredCache();
      await fileStore.write(VERSION, CURRENT);
    }
  } catch (error) {
    log.warn('The stored answers could not be read', error);
  }
}

export const purgeStoredCache = (): Promise<void> => fileStore.remove(CACHE);

/** Answers that came while the file was read are newer than it. */
function restore(cache: ApolloCache, text: string | undefined) {
  const merged: NormalizedCacheObject = JSON.parse(text ?? '{}');
  for (const [id, record] of Object.entries(cache.extract() as NormalizedCacheObject))
    merged[id] = { ...merged[id], ...record };
  cache.restore(merged);
  cache.gc();
}

/** Characters take three bytes at most. */
const isStorable = (text: string) => text.length + 2 * (text.match(/[^ -~]/g)?.length ?? 0) <= MAX_BYTES;

const isLongFeed = (field: string, value: unknown): value is unknown[] =>
  FEEDS.includes(field) && (value as unknown[]).length > MOST_POSTS;

/** Leaves each conversation its newest messages, and each feed its first posts. */
function shorten({ ROOT_QUERY: root, ...records }: NormalizedCacheObject, length: number) {
  const shortened = Object.entries({ ...root }).map(([field, value]) => {
    if (isLongFeed(field, value)) return [field, value.slice(0, MOST_POSTS)];
    if (!field.startsWith('messages:')) return [field, value];
    const { items, ...rest } = value as unknown as Timeline;
    for (const { __ref } of items.slice(length)) delete records[__ref];
    return [field, { ...rest, items: items.slice(0, length) }];
  });
  return { ...records, ROOT_QUERY: Object.fromEntries(shortened) };
}

/** Drops the records that only fields referred to which aren't kept. */
function withoutUnreachable(text: string): string {
  const cache = new InMemoryCache().restore(JSON.parse(text));
  cache.gc();
  return JSON.stringify(cache.extract());
}

function toText(records: NormalizedCacheObject): string | undefined {
  const leavesPosts = Object.entries({ ...records.ROOT_QUERY }).some(([field, value]) =>
    isLongFeed(field, value),
  );
  for (const length of MOST_MESSAGES) {
    const text = persistenceMapper(JSON.stringify(shorten(records, length)));
    if (isStorable(text) && !leavesPosts) return text;
    const reachable = withoutUnreachable(text);
    if (isStorable(reachable)) return reachable;
  }
}

function store(cache: ApolloCache) {
  try {
    const text = toText(cache.extract() as NormalizedCacheObject);
    const done = text === undefined ? purgeStoredCache() : fileStore.write(CACHE, text);
    done.catch((error) => log.warn('The answers could not be stored', error));
  } catch (error) {
    log.warn('The answers could not be stored', error);
  }
}
