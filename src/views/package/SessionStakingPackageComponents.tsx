import { useAuthContext } from '@/api/auth';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useHomeNavigation, useOpenPage } from '@/navigation';
import { getTournamentOfSession } from '@/state/packages';
import { unlinkPackage } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button, hapticSuccess } from '@/ui/buttons';
import { useConfirm, useLoginConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
import { BuyinWarning } from './BuyinWarning';
import { TournamentCard } from './TournamentCard';

/** What a tournament's session is played for, or the way to tell it. */
export function SessionStakingPackageComponents({ session }: { session: Session }) {
  const tournament = useAppSelector((state) => getTournamentOfSession(state, session));
  const dispatch = useAppDispatch();
  const openPage = useOpenPage();
  const { showConfirm } = useConfirm();
  if (!tournament) return <AddToPackage session={session} />;

  const unlink = () => {
    dispatch(unlinkPackage(session.id));
    hapticSuccess();
  };
  const askToUnlink = () =>
    showConfirm({
      title: t('Staking.unlinkFromPackage'),
      text: t('Staking.unlinkFromPackageWarning'),
      buttons: [
        { text: t('Staking.unlink'), type: 'destructive', onPress: unlink },
        { text: t('Common.cancel'), type: 'cancel' },
      ],
    });
  return (
    <>
      <Text small color="general.textColorLight" style={{ textAlign: 'center' }}>
        {t('Staking.thisSessionIsPartOfAStakingPackage')}
      </Text>
      <TournamentCard
        showBanner
        tournament={tournament}
        cta={[
          { text: t('Staking.unlinkFromPackage'), onPress: askToUnlink },
          {
            text: t('Staking.goToPackage'),
            onPress: () => openPage('StakingPackage', { pkgId: session.packageId! }),
          },
        ]}
      />
      <BuyinWarning session={session} tournament={tournament} />
    </>
  );
}

function AddToPackage({ session }: { session: Session }) {
  const { user } = useAuthContext();
  const navigation = useHomeNavigation();
  const { showLoginConfirm } = useLoginConfirm();
  const add = () => {
    if (!user) return showLoginConfirm({ text: t('Staking.notLoggedIn') });
    navigation.navigate('StakingPackageStack', {
      screen: 'LinkPackage',
      params: { sessionId: session.id },
    });
  };
  return (
    <Button
      type="secondaryLight"
      text={t('SessionScreen.addToStakingPackage')}
      iconName="Staking"
      iconRight
      flexText
      textAlign="left"
      onPress={add}
    />
  );
}
