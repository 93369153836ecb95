import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { StakingPackage } from '@/domain/staking';
import { useHomeNavigation } from '@/navigation';
import { getPackageById } from '@/state/packages';
import { useAppSelector } from '@/state/store';

/** One of the player's own packages, as it is now. The screen closes when the package is gone. */
export function useOwnPackage(id: string): StakingPackage | undefined {
  const { goBack } = useHomeNavigation();
  const found = useAppSelector((state) => getPackageById(state, id));
  const isFocused = useIsFocused();
  const isGone = !found;
  useEffect(() => {
    if (isGone && isFocused) goBack();
  }, [isGone, isFocused, goBack]);
  // Once deleted it stays in sight until the screen has gone.
  const [last, setLast] = useState(found);
  if (found && found !== last) setLast(found);
  return found ?? last;
}
