/*
 * Lays out the terms of a bought share: seller, banner, description, key figures and the
 * tournaments. It fetches nothing and keeps no state; everything is worked out from the package on
 * each render. The bought percentage and the markup override are read once and handed to the cost,
 * the markup range and the tournament cards, so those figures rest on the same terms.
 */
import { StyleSheet, View } from 'react-native';
import type { PurchasedPackageFragmentFragment as PurchasedPackage } from '@/api/operations';
import { formatMoney, formatPercentage } from '@/domain/money';
import {
  formatPackageCost,
  getMarkupRange,
  getNameForStaker,
  getNbOfBullets,
  getSumOfBullets,
} from '@/domain/staking';
import { t } from '@/i18n';
import { ReportSectionTitle, Statistic } from '@/ui/cards';
import { Row } from '@/ui/layout';
import { Text } from '@/ui/text';
import { PackageBanner, PackageDescription, Person } from '@/views/package';
import { TournamentCard } from '../TournamentCard';

/** Who sells the package, which share of it the player bought, and what that costs. */
export function OverviewTab({ pkg }: { pkg: PurchasedPackage }) {
  const { user, percentageBought, markupOverride } = pkg;
  // Worked out once for both the statistic at the top and the total at the bottom, so the two
  // can't differ.
  const cost = formatPackageCost(pkg, percentageBought, markupOverride);
  // The sum of the bullets is in cents, so 25000 becomes 250 before formatting. A missing or empty
  // currency counts as USD. This is the buy-in total of the whole package, not of the bought
  // share: the percentage doesn't enter into it.
  const buyins = formatMoney({ currency: pkg.currency || 'USD', amount: getSumOfBullets(pkg) / 100 });
  return (
    <View style={styles.column}>
      <Person {...user} name={getNameForStaker({ user })} />
      <PackageBanner pkg={pkg} />
      <PackageDescription description={pkg.description} />
      <Row style={styles.row}>
        <Statistic label="Percentage Bought" value={formatPercentage(percentageBought)} />
        <Statistic label="Package Cost" value={cost} />
      </Row>
      <Row style={styles.row}>
        <Statistic
          showInfoIcon
          label={t('Staking.totalBulletsInPackage')}
          value={String(getNbOfBullets(pkg))}
          hint="Bullets are individual tournament buy-ins, including re-entries. It's possible not all bullets are played, when the player advances to day 2 on his first bullet, for example."
        />
        <Statistic label="Markup" value={getMarkupRange(pkg, markupOverride)} />
      </Row>
      <View style={styles.header}>
        <ReportSectionTitle>Tournaments in this package</ReportSectionTitle>
        <Text small color="general.textColorLight">
          {buyins} of buyins
        </Text>
      </View>
      {pkg.tournaments.map((tournament) => (
        <TournamentCard
          key={tournament.id}
          tournament={tournament}
          percentageBought={percentageBought}
          markupOverride={markupOverride}
        />
      ))}
      <Text medium style={styles.total}>
        Your total: {cost}
      </Text>
    </View>
  );
}

/**
 * The header may wrap, so the buy-in total moves below the section title on narrow screens instead
 * of squeezing it.
 */
const styles = StyleSheet.create({
  column: { width: '100%', gap: 8 },
  row: { gap: 8 },
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4, marginTop: 8 },
  total: { textAlign: 'right' },
});
