import { getSymbolForCurrency } from '@/domain/money';
import type { Expense, Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { removeTimelineExpense } from '@/state/casino-balances';
import { useAppDispatch } from '@/state/store';
import { hapticSuccess } from '@/ui/buttons';
import { useConfirm } from '@/ui/modals';
import { ExpenseTweet } from '@/views/post';
import { getExpenseParams } from '@/views/session';
import { usePostRow } from './usePostRow';

interface TimelineExpenseViewProps {
  session: Session;
  item: Expense;
  /** The first one, with which the session began. */
  isBuyin: boolean;
  canRemove: boolean;
}

export function TimelineExpenseView({ session, item, isBuyin, canRemove }: TimelineExpenseViewProps) {
  const row = usePostRow(session, isBuyin ? { ...item, timestamp: session.start } : item);
  const onEdit = useEditExpense(session, item, isBuyin);
  const onRemove = useRemoveExpense(session, item, isBuyin, canRemove);
  return (
    <ExpenseTweet
      {...row}
      expense={item}
      symbol={getSymbolForCurrency(session.currency)}
      isBuyin={isBuyin}
      type={session.type}
      onEdit={onEdit}
      onRemove={onRemove}
    />
  );
}

function useEditExpense(session: Session, { id, category, amount }: Expense, isBuyin: boolean): () => void {
  const navigation = useHomeNavigation();
  return () => {
    if (isBuyin) navigation.navigate('EditSession', { sessionId: session.id });
    else if (category === 'addon') navigation.navigate('Addon', { session, editAddonId: id });
    else if (category === 'rebuy' && session.type === 'Tournament') {
      navigation.navigate('ReEnter', { session, editReEnterId: id });
    } else {
      navigation.navigate('Expense', { ...getExpenseParams(session), category, amount, editExpenseId: id });
    }
  };
}

function useRemoveExpense(session: Session, expense: Expense, isBuyin: boolean, canRemove: boolean) {
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();
  const remove = () => {
    dispatch(removeTimelineExpense(session.id, expense));
    hapticSuccess();
  };
  return () =>
    showConfirm(
      canRemove
        ? {
            title: t('SessionScreen.removeEvent'),
            text: t(
              expense.category === 'rebuy'
                ? 'SessionScreen.removeEventDurationImpactHint'
                : 'SessionScreen.removeExpenseDurationHint',
            ),
            buttons: [
              { text: t('Common.remove'), type: 'destructive', onPress: remove },
              { text: t('Common.cancel'), type: 'secondary' },
            ],
          }
        : {
            title: t('SessionScreen.unableToRemove'),
            text: t(
              isBuyin
                ? 'SessionScreen.unableToRemoveBuyinHint'
                : 'SessionScreen.unableToRemoveLogicalOrderHint',
            ),
            buttons: [{ text: t('Common.iUnderstand'), type: 'secondary' }],
          },
    );
}
