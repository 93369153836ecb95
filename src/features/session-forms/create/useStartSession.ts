import { StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { getTitleForSession, type SessionKind } from '@/domain/session';
import { type CreateSessionParams, useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { bookForSession } from '@/state/casino-balances';
import { addSession } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { getLocationSafe } from '@/ui/device';
import { createSession } from './createSession';
import type { CreateForm } from './useCreateForm';

/** A player at the table doesn't wait for a satellite. */
const getPositionSoon = () =>
  Promise.race([getLocationSafe(), new Promise<undefined>((give) => setTimeout(give, 3000))]);

/** Stores the session of the form and opens it. */
export function useStartSession(type: SessionKind, form: CreateForm, origin?: CreateSessionParams) {
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const isLocked = useRef(false);
  const [isStarting, setStarting] = useState(false);

  async function startSession() {
    if (!form.isValid || isLocked.current) return;
    isLocked.current = true;
    setStarting(true);
    const { fields, bankroll, exchangeRate, isCompleted } = form;
    const position = await getPositionSoon();
    const session = createSession(type, fields, { bankroll, exchangeRate, position, origin });
    dispatch(addSession(session));
    if (fields.paysFromBalance) {
      dispatch(
        bookForSession({
          session,
          type: 'WITHDRAWAL',
          amount: session.expenses[0]!.amount,
          moment: session.start,
          description: getTitleForSession(session),
        }),
      );
    }
    track(type === 'Cashgame' ? 'CREATE_NEW_CASHGAME' : 'CREATE_NEW_TOURNAMENT', {
      ...(type === 'Cashgame' && { stake: fields.stake }),
      tableSize: fields.tableSize,
      game: fields.game,
      location: fields.location,
      sessionCurrency: fields.currency,
      buyin: fields.buyin,
      isPublic: false,
      completed: isCompleted,
    });
    navigation.dispatch(StackActions.popToTop());
    setTimeout(() => {
      const live = { screen: 'Live', initial: false, params: { sessionId: session.id } } as const;
      navigation.navigate('Main', { screen: 'HomeStack', params: live });
    }, 100);
  }
  return { startSession, isStarting };
}
