import { usePublicProfileQuery } from '@/api/operations';
import type { Staker } from '@/domain/staking';

/** Whom a staker who uses the app is. Until that is known, and without a network, the stored name stands for them. */
export function useStakerProfile({ userId = '' }: Pick<Staker, 'userId'>) {
  const { data } = usePublicProfileQuery({ variables: { input: { id: userId } }, skip: !userId });
  return data?.user ?? undefined;
}
