/*
 * Puts the list of bought packages on a screen with a title and a way back. The hook's result goes
 * straight to the list, which has to handle loading and failure itself.
 */
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { PurchasedPackageList, usePurchasedPackages } from '@/views/package';

export function PurchasedPackageListScreen({ navigation }: ScreenProps<'PurchasedPackageList'>) {
  return (
    <ScreenContainer
      white
      wide
      withBackButton
      onClose={navigation.goBack}
      testID="PurchasedPackageListScreen"
    >
      <ScreenTitle>{t('Staking.purchasedPackages')}</ScreenTitle>
      <PurchasedPackageList packages={usePurchasedPackages()} />
    </ScreenContainer>
  );
}
