import { useState } from 'react';
import type { Session } from '@/domain/session/types';
import { bookForSession, getCasinoBalanceForSession, isBookingOf } from '@/state/casino-balances';
import { getSessionById } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';

type Venue = Pick<Session, 'id' | 'location' | 'currency'>;

/**
 * Whether an event's money passes through what the player keeps at the venue. `bookedAt` is the stored moment of an
 * event that is edited.
 */
export function useVenueBooking(session: Venue, type: 'DEPOSIT' | 'WITHDRAWAL', bookedAt?: Date) {
  const dispatch = useAppDispatch();
  const balance = useAppSelector((state) => getCasinoBalanceForSession(state, session));
  const isKept = useAppSelector((state) => getSessionById(state, session.id) !== undefined);
  const [wasBooked] = useState(() =>
    Boolean(
      bookedAt &&
        balance?.transactions.some((one) => one.type === type && isBookingOf(one, session.id, bookedAt)),
    ),
  );
  const [isOn, setOn] = useState(wasBooked);

  /** Books the saved event, and takes back what it booked before where that no longer holds. */
  const book = (amount: number, moment: Date, description?: string) => {
    // Another device may have deleted the session meanwhile.
    if (!balance || !isKept || !(isOn || wasBooked)) return;
    const movedFrom = bookedAt ?? moment;
    dispatch(bookForSession({ session, type, amount: isOn ? amount : 0, moment, movedFrom, description }));
  };
  return { balance, isOn, setOn, book };
}

export type VenueBooking = ReturnType<typeof useVenueBooking>;
