import { useState } from 'react';
import { getTitleForSession, type SessionKind } from '@/domain/session';
import { sources } from '@/domain/sources';
import { getStakerIdsForPackage } from '@/domain/staking';
import { useOpenInTab } from '@/navigation';
import type { CreateSessionParams } from '@/navigation/routes/session-forms';
import { track } from '@/platform/analytics';
import { bookForSession } from '@/state/casino-balances';
import { getPackageById, getTournamentOfSession } from '@/state/packages';
import { addSession, editSession } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { getLocationSafe } from '@/ui/device/location';
import { useSaveOnce } from '@/ui/forms';
import { createSession } from './createSession';
import type { CreateForm } from './useCreateForm';

/** Stores the session of the form and opens it. */
export function useStartSession(type: SessionKind, form: CreateForm, opened?: CreateSessionParams) {
  const origin = usePresentPackage(opened);
  const openInTab = useOpenInTab();
  const dispatch = useAppDispatch();
  const [id] = useState(sources.newId);

  return useSaveOnce(
    () => {
      const { fields, bankroll, exchangeRate, isCompleted } = form;
      const session = createSession(type, fields, { id, bankroll, exchangeRate, origin });
      dispatch(addSession(session));
      // A player at the table doesn't wait for a satellite.
      getLocationSafe().then((position) => position && dispatch(editSession(session.id, position)));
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
    },
    { close: () => openInTab('Live', { sessionId: id }) },
  );
}

/** Its stakers may have changed since the form was opened, or the tournament is for sale no more. */
function usePresentPackage(origin: CreateSessionParams = {}): CreateSessionParams {
  const pkg = useAppSelector((state) => getPackageById(state, origin.packageId));
  const isThere = useAppSelector((state) => Boolean(getTournamentOfSession(state, origin)));
  if (!origin.packageId) return origin;
  if (pkg && isThere) return { ...origin, stakerIds: getStakerIdsForPackage(pkg) };
  return { ...origin, packageId: undefined, packageTournamentId: undefined, stakerIds: undefined };
}
