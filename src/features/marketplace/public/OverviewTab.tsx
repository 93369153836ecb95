/*
 * Lays out the public view of a package in one column, from the seller through the figures and
 * tournaments to the share prices. It only passes the package on and keeps no state. The capturing
 * flag goes to the description alone, the one part told that a picture is being taken.
 */
import { StyleSheet, View } from 'react-native';
import type { PublicPackageFragmentFragment as PublicPackage } from '@/api/operations';
import { getNameForStaker } from '@/domain/staking';
import { ReportSectionTitle } from '@/ui/cards';
import { PackageBanner, PackageDescription, PackageFigures, Person, SharePrices } from '@/views/package';
import { TournamentCard } from '../TournamentCard';

/** Who sells a package, what is in it, and what a share costs. */
export function OverviewTab({ pkg, capturing }: { pkg: PublicPackage; capturing: boolean }) {
  const { user, description, tournaments } = pkg;
  // The name comes after the spread of user, so it replaces a name found there. The tournament
  // cards get no bought percentage and therefore price the whole offered share.
  return (
    <View style={styles.column}>
      <Person {...user} name={getNameForStaker({ user })} />
      <PackageBanner pkg={pkg} />
      <PackageDescription description={description} capturing={capturing} />
      <PackageFigures pkg={pkg} />
      <ReportSectionTitle style={styles.title}>Tournaments</ReportSectionTitle>
      {tournaments.map((tournament) => (
        <TournamentCard key={tournament.id} tournament={tournament} />
      ))}
      <SharePrices pkg={pkg} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', gap: 8 },
  title: { marginTop: 8 },
});
