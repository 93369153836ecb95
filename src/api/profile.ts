import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useAuthContext } from './auth';
import { useGetProfileQuery } from './operations';

/** The signed-in user's own profile; nothing is asked while nobody is signed in. */
export function useProfile(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { user } = useAuthContext();
  return useGetProfileQuery({ fetchPolicy, skip: !user });
}
