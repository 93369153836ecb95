import {
  type FieldFunctionOptions,
  type FieldPolicy,
  InMemoryCache,
  type Reference,
  type StoreObject,
  type TypePolicies,
} from '@apollo/client';
import { listFields, possibleTypes } from './schema.ts';

type Item = Reference | StoreObject;

/**
 * One growing list per value of the named input fields, whatever the page asked for.
 * Pages carry offset and limit, or beforeTimestamp for the page behind all that is held.
 * No item stands twice, and none is missing between others: a fresh first page leaves the pages behind it in place
 * only where they still join.
 * A direct write of a whole list needs `overwrite: true`.
 */
const paged = (...key: string[]) =>
  growing(key, ({ held, ids, args: { offset = 0, limit, beforeTimestamp }, readField }) => {
    if (!beforeTimestamp) return offset < held.length + limit ? offset : undefined;
    return readField<number>('sentAt', held.at(-1))! > beforeTimestamp ? undefined : ids.length;
  });

/**
 * A feed, from which others delete, and whose items keep their order: a page follows those that it shares with the
 * held ones. Without any it would leave a gap.
 */
const feed = (...key: string[]) =>
  growing(
    key,
    ({ ids, pageIds, args: { offset } }) => {
      if (!offset) return 0;
      const shared = new Set(pageIds);
      const last = ids.findLastIndex((id) => shared.has(id));
      return last < 0 ? undefined : last;
    },
    true,
  );

interface Page {
  held: readonly Item[];
  ids: string[];
  pageIds: string[];
  args: { offset?: number; limit: number; beforeTimestamp?: number };
  readField: FieldFunctionOptions['readField'];
}

/** `getPlace` answers how many of the held items stay before a page; none when it came too late and hangs in the air. */
function growing(
  key: string[],
  getPlace: (page: Page) => number | undefined,
  keepsOrder = false,
): FieldPolicy<readonly Item[]> {
  return {
    keyArgs: key.length > 0 && ['input', key],
    merge(held = [], page, { args, readField }) {
      const idOf = (item: Item) => {
        const record = readField<Reference>('session', item) ?? readField<Reference>('post', item) ?? item;
        return (record as Reference).__ref;
      };
      const { limit = Number.POSITIVE_INFINITY, ...input } = args!.input;
      const ids = held.map(idOf);
      const pageIds = page.map(idOf);
      const place = getPlace({ held, ids, pageIds, args: { ...input, limit }, readField });
      if (place === undefined) return held;

      const known = new Set(ids.slice(0, place));
      const list = [...held.slice(0, place), ...page.filter((_, index) => !known.has(pageIds[index]!))];
      if (page.length < limit) return list;

      // What is held behind the page stays where nothing can have come between: the page ends with an item that
      // was held, and that didn't overtake others since.
      const end = ids.indexOf(idOf(list.at(-1)!));
      const listed = new Set(list.map(idOf));
      const isJoined = end >= 0 && (keepsOrder || ids.slice(0, end).every((id) => listed.has(id)));
      return isJoined ? [...list, ...held.slice(end + 1).filter((item) => !listed.has(idOf(item)))] : list;
    },
  };
}

/** The cache would replace a list anyway, but warn of it each time. */
const replaceLists: TypePolicies = Object.fromEntries(
  Object.entries(listFields).map(([type, names]) => [
    type,
    { fields: Object.fromEntries(names.map((name) => [name, { merge: false }])) },
  ]),
);

export function createCache() {
  const cache = new InMemoryCache({ possibleTypes, typePolicies: replaceLists });
  cache.policies.addTypePolicies({
    Query: {
      fields: {
        feed: feed(),
        publicFeed: feed(),
        profileFeed: feed('handle'),
        packageFeed: feed('packageId'),
        searchUsers: paged('query'),
        searchContacts: paged('query'),
        searchFollowers: paged('query', 'id'),
        searchFollowing: paged('query', 'id'),
        postViewers: paged('sessionId', 'targetId', 'postId'),
        chats: paged('unreadOnly'),
        messages: paged('chatId'),
      },
    },

    // Once read, always read: an answer that was on its way meanwhile doesn't know it yet.
    InboxMessage: { fields: { read: { merge: (held = false, read) => held || read } } },

    // Records known by something else than their id
    Story: { keyFields: ['user', ['id']] },
    SessionCommentsInfo: { keyFields: ['sessionId', 'targetId'] },
    SessionLikesInfo: { keyFields: ['sessionId', 'targetId'] },
    UserScheduleDay: { keyFields: ['dateString'] },
    UserCalendarFavorites: { keyFields: [] },
    SingleEventPublicSession: {
      keyFields: ({ id }, { readField }) => `${id}|${readField<Reference[]>('events')?.[0]?.__ref}`,
    },

    // Records kept inside their parents, because the same one may differ from parent to parent
    TournamentScheduleDay: { keyFields: false },
    SessionComment: { keyFields: false },
    PublicPackageTournament: { keyFields: false },
    PackageReportTournament: { keyFields: false },
  });
  return cache;
}
