import {
  type FieldPolicy,
  InMemoryCache,
  type Reference,
  type StoreObject,
  type TypePolicies,
} from '@apollo/client';
import { distinct } from '../domain/lists.ts';
import { timeline } from './messageTimeline.ts';
import { listFields, possibleTypes } from './schema.ts';

type Item = Reference | StoreObject;

const idOf = (item: Item) => (item as Reference).__ref;

/**
 * One growing list per value of the named input fields, whatever the page asked for.
 * Pages carry offset and limit.
 * No item stands twice, and none is missing between others: a fresh first page leaves the pages behind it in place
 * only where they still join.
 * A direct write of a whole list needs `overwrite: true`.
 */
function paged(...key: string[]): FieldPolicy<readonly Item[]> {
  return {
    keyArgs: key.length > 0 && ['input', key],
    merge(held = [], page, { args }) {
      const { offset = 0, limit = Number.POSITIVE_INFINITY } = args!.input;
      // The list became shorter after the page was asked for: it would hang in the air.
      if (offset >= held.length + limit) return held;

      const before = held.slice(0, offset);
      const known = new Set(before.map(idOf));
      const list = [...before, ...page.filter((item) => !known.has(idOf(item)))];
      if (page.length < limit) return list;

      // What is held behind the page stays where nothing can have come between: the page ends with an item that
      // was held, and that didn't overtake others since.
      const ids = held.map(idOf);
      const end = ids.indexOf(idOf(list.at(-1)!));
      const listed = new Set(list.map(idOf));
      const isJoined = end >= 0 && ids.slice(0, end).every((id) => listed.has(id));
      return isJoined ? [...list, ...held.slice(end + 1).filter((item) => !listed.has(idOf(item)))] : list;
    },
  };
}

/**
 * A feed, which others write to and delete from. A further page goes on behind the last item that it shares with the
 * held ones: without any there would be a gap. What is newer than they are comes with a fresh first page.
 */
function feed(...key: string[]): FieldPolicy<readonly Item[]> {
  return {
    keyArgs: key.length > 0 && ['input', key],
    merge(held = [], page, { args, readField }) {
      const idOfShown = (item: Item) =>
        idOf(readField<Reference>('session', item) ?? readField<Reference>('post', item)!);
      const { offset, limit } = args!.input;
      const ids = held.map(idOfShown);
      const pageIds = page.map(idOfShown);
      const inPage = new Set(pageIds);
      const joint = offset ? ids.findLastIndex((id) => inPage.has(id)) : 0;
      if (joint < 0) return held;

      const before = new Set(ids.slice(0, joint));
      const start = offset ? pageIds.indexOf(ids[joint]!) : 0;
      const list = [
        ...held.slice(0, joint),
        ...page.filter((_, index) => index >= start && !before.has(pageIds[index]!)),
      ];
      // The order stays, so what is held behind the page's last item goes on from there.
      const end = page.length < limit ? -1 : ids.indexOf(pageIds.at(-1)!);
      return end < 0
        ? list
        : [...list, ...held.slice(end + 1).filter((item) => !inPage.has(idOfShown(item)))];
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
        messages: timeline,
        // The list brought it already.
        packageReport: (known, { args, toReference }) =>
          known === undefined ? toReference({ __typename: 'PackageReport', id: args?.input.id }) : known,
      },
    },

    // Once read, always read: an answer that was on its way meanwhile doesn't know it yet.
    InboxMessage: { fields: { read: { merge: (held = false, read) => held || read } } },

    Message: {
      fields: {
        seenByUserIds: {
          merge: (held: readonly string[] = [], seen: readonly string[]) =>
            seen.every((id) => held.includes(id)) ? held : distinct([...held, ...seen]),
        },
      },
    },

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
