import { useEffect, useState } from 'react';
import { awaitRecords } from '@/api/sync';
import type { StakingPackage } from '@/domain/staking';
import { getPackageById } from '@/state/packages';
import { useAppSelector } from '@/state/store';
import { useLastKnown } from '@/ui/misc';
import { useCloseWhenGone } from './useCloseWhenGone';

/** One of the player's own packages, as it is now. The screen closes when the package is gone. */
export function useOwnPackage(id: string): StakingPackage | undefined {
  const found = useAppSelector((state) => getPackageById(state, id));
  // Right after a sign-in, a message about it is there before the package.
  const [isAwaited, setIsAwaited] = useState(!found);
  useEffect(() => {
    const stop = () => setIsAwaited(false);
    if (isAwaited) awaitRecords().then(stop, stop);
  }, [isAwaited]);
  useCloseWhenGone(!found && !isAwaited);
  return useLastKnown(found);
}
