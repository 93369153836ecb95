import { isFinished } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { hapticSoft } from '@/ui/buttons';
import { MoneyIcon } from '@/ui/icons';
import { type ActionSheetOption, type ActionSheetOptions, useActionSheet } from '@/ui/modals';
import {
  getCreateHandParams,
  getExpenseParams,
  getFinishSessionParams,
  useDocumentScans,
} from '@/views/session';

type Look = Pick<ActionSheetOption, 'iconName' | 'IconComponent'>;

/** The menu with everything that can be added to a session; its entries open once it has gone. */
export function useFloatingActionButtonActionSheet(session: Session | undefined) {
  const { showActionSheet } = useActionSheet();
  const navigation = useHomeNavigation();
  const { scan } = useDocumentScans({ forSessionId: session?.id });

  const listOptions = (session: Session): ActionSheetOptions['options'] => {
    const isOver = isFinished(session);
    const entry = (text: string, look: Look, open: () => void) => ({ text, ...look, onPress: () => open });
    const felt = (open: () => void) => () => {
      open();
      hapticSoft();
    };
    const finish = () => navigation.navigate('FinishSession', getFinishSessionParams(session));

    const post = entry(t('SessionScreen.addPost'), { iconName: 'Write' }, () =>
      navigation.navigate('CreatePost', { session }),
    );
    const hand = entry(t('SessionScreen.addHand'), { iconName: 'Cards' }, () => {
      track('SESSION_SCREEN_ADD_HAND_FAB');
      navigation.navigate('CreateHand', getCreateHandParams(session));
    });
    const expense = entry(
      t('SessionScreen.addExpense'),
      { iconName: 'Receipt' },
      felt(() => navigation.navigate('Expense', getExpenseParams(session))),
    );

    if (session.type === 'Cashgame') {
      return [
        post,
        hand,
        [
          !isOver && entry(t('SessionScreen.cashout'), { iconName: 'Stop' }, finish),
          entry(t('SessionScreen.addChips'), { iconName: 'ChipsLight' }, () =>
            navigation.navigate('AddChips', { session }),
          ),
        ],
        expense,
        { text: 'Cancel', type: 'secondary' },
      ];
    }
    return [
      [
        post,
        !session.pausedSince &&
          entry(
            t('SessionScreen.addBreak'),
            { iconName: 'Pause' },
            felt(() => navigation.navigate('AddBreakScreen', { session })),
          ),
      ],
      hand,
      [
        session.isBounty &&
          entry(
            t('SessionScreen.addBounty'),
            { iconName: 'Bounty' },
            felt(() => navigation.navigate('Bounty', { session })),
          ),
        session.isAddon &&
          entry(
            t('SessionScreen.addAddon'),
            { IconComponent: MoneyIcon },
            felt(() => navigation.navigate('Addon', { session })),
          ),
        session.isMultiDay
          ? !isOver &&
            entry(
              t('SessionScreen.shipIt'),
              { iconName: 'Award' },
              felt(() => navigation.navigate('ShipIt', { session })),
            )
          : entry(
              t('SessionScreen.bagToNextDay'),
              { iconName: 'Bag' },
              felt(() => navigation.navigate('Bag', { session })),
            ),
        isOver
          ? entry(
              t('SessionScreen.reEnter'),
              { iconName: 'AddTournament' },
              felt(() => navigation.navigate('ReEnter', { session })),
            )
          : entry(t('SessionScreen.bustedFromTournament'), { iconName: 'Stop' }, felt(finish)),
      ],
      [
        expense,
        entry(t('SessionScreen.scanTournamentTicket'), { iconName: 'Scan' }, () => void scan(session.id)),
      ],
      { text: t('Common.cancel') },
    ];
  };

  return {
    showActionSheet: () => {
      if (session) showActionSheet({ title: t('SessionScreen.addAction'), options: listOptions(session) });
    },
  };
}
