import { useState } from 'react';
import { findFreeMoment } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { toDate, toWholeSeconds } from '@/domain/time';
import { bookForSession, getCasinoBalanceForSession, isBookingOf } from '@/state/casino-balances';
import { getSessionById } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';

interface StoredEvent {
  amount: number;
  moment: Date;
  description?: string;
}

/** Whether an event's money passes through what the player keeps at the venue. */
export function useVenueBooking(
  session: Session,
  type: 'DEPOSIT' | 'WITHDRAWAL',
  edited?: { id: string; timestamp: string | number | Date },
) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => getSessionById(state, session.id));
  const balance = useAppSelector((state) => getCasinoBalanceForSession(state, session));
  const movedFrom = edited && toWholeSeconds(toDate(edited.timestamp));
  const [wasBooked] = useState(() =>
    Boolean(
      movedFrom &&
        balance?.transactions.some((one) => one.type === type && isBookingOf(one, session.id, movedFrom)),
    ),
  );
  const [isOn, setOn] = useState(wasBooked);

  /**
   * The event's own moment, by which its booking is known. There is none in a session that another device deleted
   * meanwhile: then there is nothing to store either.
   */
  const findMoment = (time: Date): Date | undefined => stored && findFreeMoment(stored, time, edited?.id);

  /** Keeps the balance in step with the stored event. Switched off, it takes back what was booked before. */
  const book = ({ amount, moment, description }: StoredEvent) => {
    if (!stored || !balance || !(isOn || wasBooked)) return;
    const booked = isOn ? amount : 0;
    dispatch(bookForSession({ session: stored, type, amount: booked, moment, movedFrom, description }));
  };
  return { balance, isOn, setOn, findMoment, book };
}

export type VenueBooking = ReturnType<typeof useVenueBooking>;
