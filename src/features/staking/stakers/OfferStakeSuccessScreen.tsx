import { formatPercentage } from '@/domain/money';
import { formatPackageCost } from '@/domain/staking';
import type { ScreenProps } from '@/navigation';
import { StakeSentScreen } from '@/views/package';
import { useOwnPackage } from '../useOwnPackage';

/** Confirms an offer that somebody has yet to answer. */
export function OfferStakeSuccessScreen({ route }: ScreenProps<'OfferStakeSuccess'>) {
  const { pkgId, saleOffer } = route.params;
  const { percentage, markup, receiver } = saleOffer;
  const pkg = useOwnPackage(pkgId);
  if (!pkg) return null;
  const name = receiver.name || receiver.handle || 'them';
  return (
    <StakeSentScreen
      name="OfferStakeSuccessScreen"
      title="Invite Sent"
      text={`You have offered ${formatPercentage(percentage)} for ${formatPackageCost(pkg, percentage, markup)}`}
      steps={[
        `${name} will **review your staking offer**`,
        `Once accepted, ${name} will be added to the stakers of this package and be able to receive **live updates**`,
        `After playing, you can send ${name} a **final report** with a full profit/loss breakdown.`,
        `**Payments are handled privately** between you and ${name}`,
      ]}
    />
  );
}
