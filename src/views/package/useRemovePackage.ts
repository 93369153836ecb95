import type { StakingPackage } from '@/domain/staking';
import { t } from '@/i18n';
import { deletePackage } from '@/state/packages';
import { useAppDispatch } from '@/state/store';
import { hapticSuccess } from '@/ui/buttons';
import { TrashIcon } from '@/ui/icons';
import { useActionSheet, useConfirm } from '@/ui/modals';

/** Offers to remove a package, and asks before it does. The sessions played for it stay. */
export function useRemovePackage({ id }: StakingPackage): () => void {
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();

  const remove = () => {
    dispatch(deletePackage(id));
    hapticSuccess();
  };
  const ask = () =>
    showConfirm({
      title: t('Common.areYouSure'),
      text: t('SessionScreen.thisActionCanNotBeUndone'),
      buttons: [
        // The row goes once the question has.
        { text: t('Common.delete'), type: 'destructive', onPress: () => remove },
        { text: t('Common.cancel'), type: 'secondary' },
      ],
    });
  return () =>
    showActionSheet({
      title: t('SessionScreen.options'),
      options: [
        {
          text: t('Staking.removeThisPackage'),
          type: 'destructive',
          IconComponent: TrashIcon,
          onPress: () => ask,
        },
        { text: t('Common.cancel') },
      ],
    });
}
