import type { StakingPackage } from '@/domain/staking';
import { t } from '@/i18n';
import { type ScreenProps, usePick, useStakingPackageStackNavigation } from '@/navigation';
import { useAppDispatch } from '@/state/store';
import { Button } from '@/ui/buttons';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { PackageList } from '../PackageList';
import { linkToPackage } from './linkToPackage';

/** Tells for which of the player's packages a session is played. */
export function LinkPackageScreen({ route }: ScreenProps<'LinkPackage'>) {
  const { sessionId } = route.params;
  const dispatch = useAppDispatch();
  const navigation = useStakingPackageStackNavigation();
  const pick = usePick();

  const choose = ({ id, tournaments }: StakingPackage) => {
    const link = (tournamentId: string) => {
      dispatch(linkToPackage(sessionId, id, tournamentId));
      // With the choice of a tournament, where there was one.
      navigation.getParent()?.goBack();
    };
    const [first, ...others] = tournaments;
    if (!first) navigation.goBack();
    else if (others.length === 0) link(first.id);
    else navigation.navigate('PickPackageTournament', { pkgId: id, sessionId, onSelect: pick(link) });
  };
  return (
    <ScreenContainer white wide withBackButton onClose={navigation.goBack} testID="LinkPackageScreen">
      <ScreenTitle>{t('Staking.linkPackage')}</ScreenTitle>
      <PackageList
        hideCreateButton
        header={
          <Button
            type="secondaryLight"
            text={t('Staking.createPackageForThisSession')}
            onPress={() => navigation.navigate('QuickCreatePackage', { sessionId })}
            style={{ marginBottom: 16 }}
          />
        }
        onPress={choose}
      />
    </ScreenContainer>
  );
}
