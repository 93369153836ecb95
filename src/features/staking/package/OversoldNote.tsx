import { formatShare } from '@/domain/money';
import { getPercentageSold, getShareOversold, type StakingPackage } from '@/domain/staking';
import { SmallError } from '@/ui/cards';

/** Two phones without a network may sell the same share. Both sales hold, and the seller has to know. */
export function OversoldNote({ pkg }: { pkg: StakingPackage }) {
  const more = getShareOversold(pkg);
  return (
    <SmallError
      text={
        more > 0 && `${formatShare(getPercentageSold(pkg))} sold, ${formatShare(more)} more than was for sale`
      }
    />
  );
}
