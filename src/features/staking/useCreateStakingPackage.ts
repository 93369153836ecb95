import { useAuthContext } from '@/api/auth';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { useLoginConfirm } from '@/ui/modals';

/** The way to a new package. Stakers deal with an account, so it takes one. */
export function useCreateStakingPackage(): () => void {
  const { navigate } = useHomeNavigation();
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  return () => {
    if (user) navigate('StakingPackageStack', { screen: 'ChoosePackageType' });
    else showLoginConfirm({ text: t('Staking.notLoggedIn') });
  };
}
