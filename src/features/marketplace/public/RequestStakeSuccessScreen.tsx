/*
 * Confirms a sent request with its share and price, and lists what happens next, from the seller's
 * answer to the final report.
 */
import { formatPercentage } from '@/domain/money';
import { formatPackageCost } from '@/domain/staking';
import { getNameForUser } from '@/domain/text';
import type { ScreenProps } from '@/navigation';
import { StakeSentScreen } from '@/views/package';

/** Confirms a request that the seller has yet to answer. */
export function RequestStakeSuccessScreen({ route }: ScreenProps<'RequestStakeSuccess'>) {
  // Everything shown comes from the request in the route, so the screen needs no query. The cost
  // is worked out from the share and markup that were sent, not from the package's current offer
  // to others.
  const { percentage, markup, package: pkg } = route.params.purchaseRequest;
  const name = getNameForUser(pkg.user);
  return (
    <StakeSentScreen
      name="RequestStakeSuccessScreen"
      title="Request Sent"
      text={`You have requested ${formatPercentage(percentage)} for ${formatPackageCost(pkg, percentage, markup)}`}
      steps={[
        `${name} will **review your staking request**`,
        `Once accepted, ${name} will **play the tournament(s)** in the package and be able to provide **live updates** via the social tab.`,
        "After playing, you'll receive a **final report** with a full profit/loss breakdown.",
        `**Payments are handled privately** between you and ${name}`,
      ]}
    />
  );
}
