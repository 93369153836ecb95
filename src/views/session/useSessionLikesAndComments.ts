/*
 * Queries the likes and comments of one session and hands back lookups that filter them by target
 * id. An empty target id finds nothing, and both lists are empty until data arrives.
 */
import { useMemo } from 'react';
import { useAuthContext } from '@/api/auth';
import { useSessionSocialInfoQuery } from '@/api/operations';
import type { Session } from '@/domain/session/types';

/** What others answered to the events of a session. The server knows of none before it has the session. */
export function useSessionLikesAndComments({ id, lastSyncedAt }: Pick<Session, 'id' | 'lastSyncedAt'>) {
  const { user } = useAuthContext();
  // The refetch below checks the same flag, so a manual refresh can't ask for a session that the
  // query itself still holds back.
  const skip = !id || !user || !lastSyncedAt;
  const { data, loading, refetch } = useSessionSocialInfoQuery({
    variables: { input: { sessionId: id } },
    skip,
  });
  return useMemo(() => {
    const { likes = [], comments = [] } = data?.sessionSocialInfo ?? {};
    return {
      loading,
      refetch: async () => {
        if (!skip) await refetch();
      },
      getLikesForTargetId: (targetId: string) =>
        targetId ? likes.filter((like) => like.targetId === targetId) : [],
      getCommentsForTargetId: (targetId: string) =>
        targetId ? comments.filter((comment) => comment.targetId === targetId) : [],
    };
  }, [data, loading, refetch, skip]);
}
