import { isBuyinDifferent } from '@/domain/staking';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { getSessionById } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { TournamentCard } from '@/views/package';
import { useOwnPackage } from '../useOwnPackage';

/** Which of a package's tournaments a session is. */
export function PickPackageTournamentScreen({ route, navigation }: ScreenProps<'PickPackageTournament'>) {
  const { pkgId, sessionId, onSelect } = route.params;
  const pkg = useOwnPackage(pkgId);
  const session = useAppSelector((state) => getSessionById(state, sessionId));
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="PickPackageTournamentScreen">
      <ScreenTitle>{t('Staking.pickPackageTournament')}</ScreenTitle>
      <ScreenBody contentContainerStyle={{ gap: 12 }}>
        {pkg?.tournaments.map((tournament) => (
          <TournamentCard
            key={tournament.id}
            tournament={tournament}
            cta={{ text: t('Staking.linkToThisTournament'), onPress: () => onSelect(tournament.id) }}
            showBuyinAmountError={session && isBuyinDifferent(session, tournament)}
          />
        ))}
      </ScreenBody>
    </ScreenContainer>
  );
}
