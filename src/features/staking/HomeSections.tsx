import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { useHomeTabQuery } from '@/api/operations';
import type { StakingPackage } from '@/domain/staking';
import { useHomeNavigation } from '@/navigation';
import { getPackages } from '@/state/packages';
import { useAppSelector } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { Button, ButtonRow } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { SectionContainer, SectionListContainer, SectionTitle } from '@/ui/sections';
import { Text } from '@/ui/text';
import { StakingPackageCard } from '@/views/package/StakingPackageCard';
import { StakingEmptyListView } from './StakingEmptyListView';
import { useCreateStakingPackage } from './useCreateStakingPackage';

// ---- Staking's places on the home screen

export function StakingIntroSection() {
  const { navigate } = useHomeNavigation();
  const openIntro = () => navigate('StakingOnboardingStack', { screen: 'StakingIntro' });
  return (
    <SectionListContainer>
      <SectionTitle iconName="BoxDuotone" title="Staking on Stackory" />
      <SectionContainer style={styles.intro}>
        <Icon name="BoxDuotone" size={44} />
        <Text medium style={styles.centred}>
          Stake players or sell your own action.
        </Text>
        <Text small style={styles.centred}>
          Automatic reports, live updates, and full transparency - for both players and stakers.
        </Text>
        <ButtonRow>
          <Button type="secondary" text="Start Selling" onPress={openIntro} />
          <Button type="secondary" text="Start Buying" onPress={openIntro} />
        </ButtonRow>
        <Text mini color="general.textColorLight" style={styles.centred}>
          Your stakers don't need a Stackory account.
        </Text>
      </SectionContainer>
    </SectionListContainer>
  );
}

/** The newest packages that the player sells, with the requests that wait for an answer. */
export const PackageSection = memo(function PackageSection({
  query,
}: {
  query: ReturnType<typeof useHomeTabQuery>;
}) {
  useI18n();
  const { navigate } = useHomeNavigation();
  const create = useCreateStakingPackage();
  const packages = useAppSelector(getPackages);
  const requests = query.data?.packageIdsWithPurchaseRequests;
  const open = ({ id }: StakingPackage) => navigate('StakingPackage', { pkgId: id });
  return (
    <SectionListContainer>
      <SectionTitle
        iconName="BoxDuotone"
        title="Packages I’m Selling"
        onAddPress={create}
        rightActionText="See all"
        hideRightAction={packages.length <= 3}
        onRightActionPress={() => navigate('AllPackages')}
      />
      {packages.slice(0, 3).map((pkg) => (
        <StakingPackageCard
          key={pkg.id}
          pkg={pkg}
          requestCount={requests?.find(({ packageId }) => packageId === pkg.id)?.requestCount}
          onPress={open}
          style={styles.inSection}
        />
      ))}
      {!packages.length && <StakingEmptyListView />}
    </SectionListContainer>
  );
});

const styles = StyleSheet.create({
  intro: { alignItems: 'center', gap: 10, padding: 20 },
  centred: { textAlign: 'center' },
  inSection: { marginBottom: 0 },
});
