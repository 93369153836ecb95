import type { StakingPackage } from '@/domain/staking/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { deletePackageWithSessions } from '@/state/casino-balances';
import { changePackage, deletePackage } from '@/state/packages';
import { useAppDispatch } from '@/state/store';
import { CheckCircleIcon } from '@/ui/icons';
import { useActionSheet, useConfirm } from '@/ui/modals';

export function usePackageMenu({ id, name, isArchived = false }: StakingPackage): () => void {
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();

  const toggleFinished = () => {
    dispatch(changePackage(id, (now) => ({ ...now, isArchived: !isArchived })));
  };
  const edit = () =>
    navigation.navigate('StakingPackageStack', { screen: 'CreatePackage', params: { pkgId: id } });
  const share = () => navigation.navigate('SharePackage', { pkgId: id });
  const askToDelete = () =>
    showConfirm({
      title: t('Common.areYouSure'),
      text: t('SessionScreen.thisActionCanNotBeUndone'),
      verticalButtons: true,
      buttons: [
        {
          text: 'Delete package and sessions',
          type: 'destructive',
          onPress: () => () => dispatch(deletePackageWithSessions(id)),
        },
        {
          text: 'Delete package only',
          type: 'danger',
          onPress: () => () => dispatch(deletePackage(id)),
        },
        { text: t('Common.cancel'), type: 'secondary' },
      ],
    });

  return () =>
    showActionSheet({
      title: name || 'Staking Package',
      options: [
        {
          text: isArchived ? 'Unmark Finished' : 'Mark Finished',
          IconComponent: CheckCircleIcon,
          onPress: toggleFinished,
        },
        { text: 'Edit', iconName: 'Edit', onPress: () => edit },
        { text: 'Share', iconName: 'Share', onPress: () => share },
        { text: 'Delete', type: 'destructive', iconName: 'Trash', onPress: () => askToDelete },
        { text: t('Common.cancel') },
      ],
    });
}
