import type { TypedDocumentNode } from '@apollo/client';
import { useState } from 'react';
import {
  ContactsSearchDocument,
  FollowerSearchDocument,
  FollowingSearchDocument,
  PublicSearchDocument,
  type UserSearchResultFragmentFragment as UserSearchResult,
} from '@/api/operations';
import { type Pages, usePages } from '@/api/usePages';
import { useSettled } from '@/ui/inputs';

export interface UserSearch extends Pages<UserSearchResult> {
  query: string;
  setQuery: (query: string) => void;
}

interface Options<Data, Input> {
  /** Besides the query. */
  input: Omit<Input, 'query' | 'offset' | 'limit'>;
  limit: number;
  getList: (data: Data) => readonly UserSearchResult[];
  getStart?: (offset: number) => Partial<Input>;
  /** Answers whether such a text is looked for at all. */
  isAsked?: (query: string) => boolean;
}

/** Asks when the player pauses to type; what was found before stays until the answer comes. */
function useSearch<Data, Input>(
  document: TypedDocumentNode<Data, { input: Input }>,
  { input, isAsked = () => true, ...options }: Options<Data, Input>,
): UserSearch {
  const [query, setQuery] = useState('');
  const settled = useSettled(query);
  const pages = usePages(document, {
    ...options,
    input: { ...input, query: settled } as unknown as Omit<Input, 'offset' | 'limit'>,
    count: 'length',
    skip: !isAsked(settled),
  });
  const isTyping = query !== settled && isAsked(query);
  return { ...pages, loading: pages.loading || isTyping, query, setQuery };
}

/** Everybody. */
export const useUserSearch = (): UserSearch =>
  useSearch(PublicSearchDocument, {
    input: {},
    limit: 12,
    getList: ({ searchUsers }) => searchUsers,
    isAsked: (query) => query.trim() !== '',
  });

/** A user's followers. Nothing is asked while it is off. */
export const useFollowerSearch = (userId: string | undefined, isOff = false): UserSearch =>
  useSearch(FollowerSearchDocument, {
    input: { id: userId ?? '' },
    limit: 100,
    getList: ({ searchFollowers }) => searchFollowers,
    isAsked: () => !isOff && Boolean(userId),
  });

/** Whom a user follows. */
export const useFollowingSearch = (userId: string | undefined): UserSearch =>
  useSearch(FollowingSearchDocument, {
    input: { id: userId ?? '' },
    limit: 12,
    getList: ({ searchFollowing }) => searchFollowing,
    isAsked: () => Boolean(userId),
  });

/** To whom a user may write. */
export const useContactSearch = (ownUserId: string | undefined): UserSearch =>
  useSearch(ContactsSearchDocument, {
    input: {},
    limit: 100,
    getList: ({ searchContacts }) => searchContacts,
    getStart: (offset) => ({ offset, ...(offset > 0 && { id: ownUserId }) }),
    isAsked: () => Boolean(ownUserId),
  });
