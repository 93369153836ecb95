import { usePublicProfileQuery } from '@/api/operations';
import { useReturnFromBackgroundOrFocus } from '@/navigation';

export type PublicProfile = ReturnType<typeof usePublicProfile>;
export type User = NonNullable<PublicProfile['user']>;

/** A player or a company as others see them. */
export function usePublicProfile(handle: string) {
  const { data, previousData, loading, error, refetch } = usePublicProfileQuery({
    variables: { input: { handle } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const retry = () => refetch().catch(() => undefined);
  // The player may have changed their own, or somebody's followers.
  useReturnFromBackgroundOrFocus(() => void retry());
  return { user: (data ?? previousData)?.user, loading, error, retry };
}
