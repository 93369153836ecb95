import { useState } from 'react';
import type { ScreenProps } from '@/navigation';
import { track } from '@/platform/analytics';
import { Button } from '@/ui/buttons';
import { FormBar } from '@/ui/forms';
import { PlusIcon } from '@/ui/icons';
import { TabView } from '@/ui/misc';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { PurchasedPackageList, usePurchasedPackages } from '@/views/package';
import { PackageList } from './PackageList';
import { useCreateStakingPackage } from './useCreateStakingPackage';

const tabs = [
  { key: 'selling', name: 'Selling' },
  { key: 'buying', name: 'Buying' },
] as const;
type TabKey = (typeof tabs)[number]['key'];

/** Both sides: what the player sells, and what they bought of others. */
export function StakingScreen({ navigation }: ScreenProps<'Staking'>) {
  const [tab, setTab] = useState<TabKey>('selling');
  const bought = usePurchasedPackages();
  const create = useCreateStakingPackage();
  const select = (key: TabKey) => {
    track(`STAKING_TAB_${key.toUpperCase()}`);
    setTab(key);
  };
  return (
    <ScreenContainer white wide withBackButton onClose={navigation.goBack} testID="StakingScreen">
      <ScreenTitle>Staking</ScreenTitle>
      <TabView tabs={tabs} selectedKey={tab} onSelectKey={select} style={{ marginBottom: 12 }} />
      {tab === 'selling' ? (
        <>
          <PackageList onPress={({ id }) => navigation.navigate('StakingPackage', { pkgId: id })} />
          <FormBar>
            <Button Icon={PlusIcon} text="Create New Package" onPress={create} />
          </FormBar>
        </>
      ) : (
        <PurchasedPackageList packages={bought} />
      )}
    </ScreenContainer>
  );
}
