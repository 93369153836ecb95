import { type ApolloCache, InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { onAppStateChange } from '@/platform/app-state';
import { fileStore } from '@/platform/file-store';
import { log } from '@/platform/log';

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
  'chats',
];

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

/** Drops the records that only fields referred to which aren't kept. */
function withoutUnreachable(text: string): string {
  const cache = new InMemoryCache().restore(JSON.parse(text));
  cache.gc();
  return JSON.stringify(cache.extract());
}

function store(cache: ApolloCache) {
  try {
    let text = persistenceMapper(JSON.stringify(cache.extract()));
    if (!isStorable(text)) text = withoutUnreachable(text);
    const done = isStorable(text) ? fileStore.write(CACHE, text) : purgeStoredCache();
    done.catch((error) => log.warn('The answers could not be stored', error));
  } catch (error) {
    log.warn('The answers could not be stored', error);
  }
}
