import type { StakingPackage } from '@/domain/staking';
import { getPackageById } from '@/state/packages';
import { useAppSelector } from '@/state/store';
import { useLastKnown } from '@/ui/misc';
import { useCloseWhenGone } from './useCloseWhenGone';

/** One of the player's own packages, as it is now. The screen closes when the package is gone. */
export function useOwnPackage(id: string): StakingPackage | undefined {
  const found = useAppSelector((state) => getPackageById(state, id));
  useCloseWhenGone(!found);
  return useLastKnown(found);
}
