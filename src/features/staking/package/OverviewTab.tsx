import { StyleSheet, View } from 'react-native';
import { getNbOfBullets } from '@/domain/staking';
import type { StakingPackage } from '@/domain/staking/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { Button } from '@/ui/buttons';
import { ReportSectionTitle } from '@/ui/cards';
import { CardColumn } from '@/ui/misc';
import { Text } from '@/ui/text';
import { PackageBanner, PackageDescription, PackageFigures, TournamentCard } from '@/views/package';
import { OversoldNote } from './OversoldNote';
import { PackageGuide } from './PackageGuide';
import type { PackageTabKey } from './StakingPackageTabs';

interface OverviewTabProps {
  pkg: StakingPackage;
  onTabChange: (key: PackageTabKey) => void;
}

/** What the player sells, and what is to be done next. */
export function OverviewTab({ pkg, onTabChange }: OverviewTabProps) {
  const { navigate } = useHomeNavigation();
  const { id: pkgId } = pkg;
  return (
    <View style={styles.column}>
      <PackageBanner pkg={pkg} />
      <PackageGuide pkg={pkg} onTabChange={onTabChange} />
      <OversoldNote pkg={pkg} />
      <Facts pkg={pkg} />
      <Button text={t('Common.share')} iconName="Share" onPress={() => navigate('SharePackage', { pkgId })} />
      <Button
        type="secondary"
        text="Edit Package"
        onPress={() => navigate('StakingPackageStack', { screen: 'CreatePackage', params: { pkgId } })}
      />
    </View>
  );
}

/** How many tournaments a picture has room for. */
const SHOWN = 2;

/** The same cut down for a picture. */
export const SharedOverview = ({ pkg, capturing }: { pkg: StakingPackage; capturing: boolean }) => (
  <View style={styles.column}>
    <PackageBanner pkg={pkg} />
    <Facts pkg={pkg} shown={SHOWN} capturing={capturing} />
    {pkg.tournaments.length > SHOWN && (
      <Text small style={styles.centred}>
        View all tournaments on Stackory
      </Text>
    )}
  </View>
);

function Facts({ pkg, shown, capturing }: { pkg: StakingPackage; shown?: number; capturing?: boolean }) {
  const tournaments = pkg.tournaments.slice(0, shown);
  const bullets = getNbOfBullets(pkg);
  const total = tournaments.length > 2 && bullets > 2 && `(${bullets} bullets total)`;
  return (
    <>
      <PackageDescription description={pkg.description} capturing={capturing} />
      <PackageFigures pkg={pkg} />
      <ReportSectionTitle style={styles.title}>Tournaments {total}</ReportSectionTitle>
      <CardColumn>
        {tournaments.map((tournament) => (
          <TournamentCard key={tournament.id} tournament={tournament} />
        ))}
      </CardColumn>
    </>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', gap: 8 },
  title: { marginTop: 8 },
  centred: { textAlign: 'center' },
});
