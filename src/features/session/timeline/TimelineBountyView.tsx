import { getSymbolForCurrency } from '@/domain/money';
import type { Bounty, Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { removeBounty } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { hapticSuccess } from '@/ui/buttons';
import { useConfirm } from '@/ui/modals';
import { bountyLook, getPostAttributesForBounty, Tweet, withIcon } from '@/views/post';
import { usePostRow } from './usePostRow';

export function TimelineBountyView({ session, item }: { session: Session; item: Bounty }) {
  const row = usePostRow(session, item);
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();

  const edit = () => {
    if (item.id) return navigation.navigate('Bounty', { session, editBountyId: item.id });
    showConfirm({
      title: t('SessionScreen.useTheLatestStackoryVersion'),
      text: t('SessionScreen.updateForBountiesNotice'),
      buttons: [{ text: 'OK', type: 'secondary' }],
    });
  };
  const remove = () => {
    dispatch(removeBounty(session.id, item.amount, item.timestamp));
    hapticSuccess();
  };
  const askToRemove = () =>
    showConfirm({
      title: t('SessionScreen.removeEvent'),
      text: t('SessionScreen.areYouSureYouWantToRemoveThisEvent'),
      buttons: [
        { text: t('Common.remove'), type: 'destructive', onPress: remove },
        { text: t('Common.cancel'), type: 'secondary' },
      ],
    });

  const symbol = getSymbolForCurrency(session.currency);
  return (
    <Tweet
      {...row}
      {...withIcon(bountyLook)}
      statistics={getPostAttributesForBounty(item, { symbol, type: session.type })}
      onEdit={edit}
      onRemove={askToRemove}
    />
  );
}
