import type { ApolloClient } from '@apollo/client';
import { log } from '@/platform/log';
import { UserCalendarFavoritesDocument, UserScheduleDocument } from '../operations';
import { getScheduleVariables } from './useMySchedule';

/** Whoever shows the schedule or a mark of it gets what the server now knows. */
export async function refreshMySchedule(client: ApolloClient): Promise<void> {
  // An answer that is still on its way may be older than the change.
  const fresh = { fetchPolicy: 'network-only', context: { queryDeduplication: false } } as const;
  try {
    await Promise.all([
      client.query({ query: UserScheduleDocument, variables: getScheduleVariables(), ...fresh }),
      client.query({ query: UserCalendarFavoritesDocument, ...fresh }),
    ]);
  } catch (error) {
    log.warn('The schedule could not be refreshed', error);
  }
}
