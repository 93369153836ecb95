import { useEffect, useState } from 'react';
import { hasCaughtUp } from '@/api/sync';
import type { StakingPackage } from '@/domain/staking';
import { getPackageById } from '@/state/packages';
import { useAppSelector } from '@/state/store';
import { useLastKnown } from '@/ui/misc';
import { useCloseWhenGone } from './useCloseWhenGone';

/** One of the player's own packages, as it is now. The screen closes when the package is gone. */
export function useOwnPackage(id: string): StakingPackage | undefined {
  const found = useAppSelector((state) => getPackageById(state, id));
  // A message about it may be there before the package.
  const [isAwaited, setIsAwaited] = useState(!found);
  useEffect(() => {
    if (isAwaited) void hasCaughtUp().then(() => setIsAwaited(false));
  }, [isAwaited]);
  const last = useLastKnown(found);
  const notice = last ? undefined : 'This package was deleted or has not arrived here yet.';
  useCloseWhenGone(last ? !found : !isAwaited, notice);
  return last;
}
