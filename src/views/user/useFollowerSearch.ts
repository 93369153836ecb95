import { useState } from 'react';
import { FollowerSearchDocument, type UserSearchResultFragmentFragment } from '@/api/operations';
import { type Pages, usePages } from '@/api/usePages';
import { useSettled } from '@/ui/inputs';

export interface FollowerSearchState extends Pages<UserSearchResultFragmentFragment> {
  query: string;
  setQuery: (query: string) => void;
}

/** Searches a user's followers. Nothing is asked while it is off. */
export function useFollowerSearch(userId: string | undefined, isOff = false): FollowerSearchState {
  const [query, setQuery] = useState('');
  const pages = usePages(FollowerSearchDocument, {
    input: { id: userId ?? '', query: useSettled(query) },
    limit: 100,
    getList: ({ searchFollowers }) => searchFollowers,
    count: 'length',
    skip: isOff || !userId,
  });
  return { ...pages, query, setQuery };
}
