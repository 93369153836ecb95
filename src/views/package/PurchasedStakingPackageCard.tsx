/*
 * Draws a bought package as a pressable row with the share that was bought. It is memoised with
 * isSame in place of React's shallow comparison of props, and onPress receives the whole package,
 * from which the list takes the id.
 */
import { memo } from 'react';
import type { PurchasedPackageFragmentFragment as PurchasedPackage } from '@/api/operations';
import { isSame } from '@/domain/memo';
import { formatPercentage } from '@/domain/money';
import { PressCard } from '@/ui/sections';
import { FinishedOrChevron } from './finished';
import { PackageShare } from './PackageShare';

interface PurchasedStakingPackageCardProps {
  pkg: PurchasedPackage;
  onPress: (pkg: PurchasedPackage) => void;
}

/** A package that the player holds a share of. */
export const PurchasedStakingPackageCard = memo(function PurchasedStakingPackageCard({
  pkg,
  onPress,
}: PurchasedStakingPackageCardProps) {
  return (
    <PressCard onPress={() => onPress(pkg)}>
      <PackageShare pkg={pkg} share={formatPercentage(pkg.percentageBought)} detail="bought">
        <FinishedOrChevron isFinished={pkg.hiddenByUser} />
      </PackageShare>
    </PressCard>
  );
}, isSame);
