/*
 * Reads a player's packages by handle and shows a loading state, an error with a retry, a note
 * that there are none, or a card per package that opens its page. The query asks for the first
 * ten, and nothing here reads further ones.
 */
import { type Ref, useImperativeHandle } from 'react';
import { usePublicPackagesOfUserQuery } from '@/api/operations';
import { useHomeNavigation } from '@/navigation';
import { ErrorState } from '@/ui/cards';
import { HandshakeIcon } from '@/ui/icons';
import { ListState, LoadingState } from '@/views/user';
import { PublicStakingPackageCard } from './PublicStakingPackageCard';

interface StakingTabProps {
  ref?: Ref<{ refresh: () => Promise<unknown> }>;
  handle: string;
}

/** The packages that a player offers to everybody. */
export function StakingTab({ ref, handle }: StakingTabProps) {
  const navigation = useHomeNavigation();
  const { data, loading, error, refetch } = usePublicPackagesOfUserQuery({
    variables: { input: { handle, limit: 10, offset: 0 } },
    // Shares sell fast.
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  // Lets whoever holds the ref start a refetch and wait for it. The promise is passed on as it is,
  // so a failure is the caller's to handle.
  useImperativeHandle(ref, () => ({ refresh: () => refetch() }), [refetch]);

  // Also true during a refetch, because of notifyOnNetworkStatusChange: a refresh or retry
  // replaces the cards until it ends.
  if (loading) return <LoadingState />;
  if (error || !data) return <ErrorState onRetry={refetch} />;
  if (data.publicPackagesOfUser.length === 0) {
    return (
      <ListState
        Icon={HandshakeIcon}
        title="No public packages"
        text="This user does not have any publicly available staking packages."
      />
    );
  }
  return data.publicPackagesOfUser.map((pkg) => (
    <PublicStakingPackageCard
      key={pkg.id}
      pkg={pkg}
      onPress={() => navigation.navigate('PublicPackage', { pkgId: pkg.id })}
    />
  ));
}
