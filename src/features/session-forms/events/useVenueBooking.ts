import { useState } from 'react';
import type { Session } from '@/domain/session/types';
import { toDate, toWholeSeconds } from '@/domain/time';
import { getCasinoBalanceForSession, isBookingOf, saveWithBooking } from '@/state/casino-balances';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Whether an event's money passes through what the player keeps at the venue, and how such an event is saved. */
export function useVenueBooking(
  session: Session,
  type: 'DEPOSIT' | 'WITHDRAWAL',
  edited?: { id: string; timestamp: string | number | Date },
) {
  const dispatch = useAppDispatch();
  const balance = useAppSelector((state) => getCasinoBalanceForSession(state, session));
  const movedFrom = edited && toWholeSeconds(toDate(edited.timestamp));
  const [wasBooked] = useState(() =>
    Boolean(
      movedFrom &&
        balance?.transactions.some((one) => one.type === type && isBookingOf(one, session.id, movedFrom)),
    ),
  );
  const [isOn, setOn] = useState(wasBooked);

  /** `store` puts the event on record. Takes back what it booked before where that no longer holds. */
  const save = (
    event: { amount: number; time: Date; description?: string },
    store: (moment: Date) => void,
  ) => {
    const { amount, time, description } = event;
    const booking = { type, amount: isOn ? amount : 0, movedFrom, description };
    dispatch(
      saveWithBooking({
        session,
        time,
        id: edited?.id,
        save: store,
        booking: balance && (isOn || wasBooked) ? booking : undefined,
      }),
    );
  };
  return { balance, isOn, setOn, save };
}

export type VenueBooking = ReturnType<typeof useVenueBooking>;
