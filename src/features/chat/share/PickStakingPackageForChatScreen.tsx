import type { StakingPackage } from '@/domain/staking/types';
import { type ScreenProps, useLeaveChats } from '@/navigation';
import { getPackages } from '@/state/packages';
import { useAppSelector } from '@/state/store';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { PackagePicker } from '@/views/package';
import { useHandleFirst } from '@/views/user';

/** Chooses one of the player's own packages for a message. */
export function PickStakingPackageForChatScreen({
  navigation,
  route,
}: ScreenProps<'PickStakingPackageForChatScreen'>) {
  const packages = useAppSelector(getPackages);
  const leaveChats = useLeaveChats();
  const handleFirst = useHandleFirst(() => leaveChats((navigate) => navigate('CompleteProfile')));
  const choose = handleFirst((stakingPackage: StakingPackage) => {
    route.params.onSelect(stakingPackage);
    navigation.goBack();
  });
  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      testID="PickStakingPackageForChatScreen"
    >
      <ScreenTitle>Choose Staking Package</ScreenTitle>
      <PackagePicker packages={packages} onPick={choose} emptyText="You have no staking packages to share" />
    </ScreenContainer>
  );
}
