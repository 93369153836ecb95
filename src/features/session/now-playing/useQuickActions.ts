import type { Session } from '@/domain/session/types';
import { useHomeNavigation } from '@/navigation';
import { deleteSessionWithBookings } from '@/state/casino-balances';
import { useAppDispatch } from '@/state/store';
import { hapticSuccess } from '@/ui/buttons';
import { ArrowRightIcon } from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { getCreateHandParams, getExpenseParams, useAskToDeleteSession } from '@/views/session';

/** What can be done with a running session without opening it first. */
export function useQuickActions(session: Session): () => void {
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  const ask = useAskToDeleteSession();

  const sessionId = session.id;
  const open = (flag?: 'openScan' | 'openBag' | 'openStop' | 'openBounty') => () =>
    navigation.navigate('Live', flag ? { sessionId, [flag]: true } : { sessionId });
  const addHand = () =>
    navigation.navigate('CreateHand', { ...getCreateHandParams(session), navigateToSessionOnComplete: true });
  const remove = () => {
    dispatch(deleteSessionWithBookings(sessionId));
    hapticSuccess();
  };
  const isTournament = session.type === 'Tournament';

  return () =>
    showActionSheet({
      title: 'Quick Actions',
      text: 'Add hand, scan ticket, expense, or bust/cashout.',
      options: [
        [
          { text: 'Add hand', iconName: 'Cards', onPress: addHand },
          { text: 'Scan ticket', iconName: 'Scan', onPress: open('openScan') },
          {
            text: 'Add expense',
            iconName: 'Receipt',
            onPress: () =>
              navigation.navigate('Expense', {
                ...getExpenseParams(session),
                navigateToSessionOnComplete: true,
              }),
          },
          isTournament &&
            session.isMultiDay && { text: 'Bag to next day', iconName: 'Bag', onPress: open('openBag') },
          isTournament && { text: 'Ship the tournament', iconName: 'Award', onPress: open('openStop') },
          isTournament &&
            session.isBounty && { text: 'Add bounty', iconName: 'Bounty', onPress: open('openBounty') },
          { text: 'Bust / Cashout', iconName: 'Stop', onPress: open('openStop') },
          { text: 'Go to session', IconComponent: ArrowRightIcon, onPress: open() },
        ],
        { text: 'Delete session', iconName: 'Trash', type: 'destructive', onPress: () => () => ask(remove) },
      ],
    });
}
