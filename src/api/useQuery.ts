import { useQuery as useAnyQuery } from '@apollo/client/react';
import { useAuthContext } from './auth/context.ts';

/** A query that is skipped goes on showing its last answer. After a sign-out that would be the last user's. */
export const useQuery = ((document: never, options?: { skip?: boolean }) => {
  const { user } = useAuthContext();
  const result = useAnyQuery(document, options);
  return options?.skip && !user ? { ...result, data: undefined, previousData: undefined } : result;
}) as typeof useAnyQuery;

export declare namespace useQuery {
  export type Options<Data, Variables extends Record<string, unknown>> = useAnyQuery.Options<Data, Variables>;
}
