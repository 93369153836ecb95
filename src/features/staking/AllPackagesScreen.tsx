import { useHomeNavigation } from '@/navigation';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { PackageList } from './PackageList';

export function AllPackagesScreen() {
  const { goBack, navigate } = useHomeNavigation();
  return (
    <ScreenContainer white wide withBackButton onClose={goBack} testID="AllPackagesScreen">
      <ScreenTitle>Your Packages</ScreenTitle>
      <PackageList onPress={({ id }) => navigate('StakingPackage', { pkgId: id })} />
    </ScreenContainer>
  );
}
