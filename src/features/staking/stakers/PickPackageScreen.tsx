import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { sum, toggleValue } from '@/domain/lists';
import { isShareAvailable, type Staker, type StakingPackage, tellOversold } from '@/domain/staking';
import type { ScreenProps } from '@/navigation';
import { getPackages } from '@/state/packages';
import { useAppSelector } from '@/state/store';
import { Button, usePressGuard } from '@/ui/buttons';
import { SmallError } from '@/ui/cards';
import { FormBar, FormBody } from '@/ui/forms';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { PackagePicker } from '@/views/package';
import { StakerSelectable } from './StakerSelectable';

/** Chooses stakers of another package: first the package, then whom of them. */
export function PickPackageScreen({ navigation, route }: ScreenProps<'PickPackageScreen'>) {
  const packages = useAppSelector(getPackages);
  const [pkg, setPkg] = useState<StakingPackage>();
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="PickPackageScreen">
      <ScreenTitle>{pkg ? 'Choose Stakers' : 'Choose Package'}</ScreenTitle>
      {pkg ? (
        <Stakers pkg={pkg} {...route.params} onDone={navigation.goBack} />
      ) : (
        <PackagePicker
          packages={packages.filter(({ stakers }) => stakers.length > 0)}
          onPick={setPkg}
          emptyText="None of your packages has stakers yet"
        />
      )}
    </ScreenContainer>
  );
}

interface StakersProps {
  pkg: StakingPackage;
  /** Of the package that they are for. */
  maxPercentageSold: number;
  onSelect: (stakers: Staker[]) => void;
  onDone: () => void;
}

function Stakers({ pkg, maxPercentageSold, onSelect, onDone }: StakersProps) {
  const [selected, setSelected] = useState<readonly Staker[]>(pkg.stakers);
  const guard = usePressGuard();
  const share = sum(selected, ({ percentageBought }) => percentageBought);
  const isOversold = share > 0 && !isShareAvailable({ maxPercentageSold, percentageSold: 0 }, share);
  const add = guard(() => {
    onSelect([...selected]);
    onDone();
  });
  const bar = selected.length > 0 && (
    <>
      {isOversold && <SmallError text={tellOversold(share - maxPercentageSold)} style={styles.error} />}
      <FormBar>
        <Button text="Add stakers" disabled={isOversold} onPress={add} />
      </FormBar>
    </>
  );
  return (
    <FormBody white bar={bar}>
      {pkg.stakers.map((staker) => (
        <StakerSelectable
          key={staker.id}
          staker={staker}
          selected={selected.includes(staker)}
          onToggle={() => setSelected((now) => toggleValue(now, staker))}
        />
      ))}
    </FormBody>
  );
}

const styles = StyleSheet.create({ error: { paddingTop: 8, paddingHorizontal: 16 } });
