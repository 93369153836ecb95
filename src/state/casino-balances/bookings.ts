import type { CasinoBalanceTransaction } from '@/domain/money/types';
import type { Session } from '@/domain/session/types';
import { toDate, toISO } from '@/domain/time';
import type { AppThunk } from '../types';
import {
  deleteTransactionForSessionIdAndTimestamp,
  depositIntoCasinoBalance,
  updateTransactionForVenue,
  withdrawFromCasinoBalance,
} from './actions';
import { getCasinoBalanceForSession } from './selectors';

type Moment = string | number | Date;

/** A session's booking is known by its moment, to the millisecond. */
export const isBookingOf = (
  { sessionId, date }: CasinoBalanceTransaction,
  id: string | undefined,
  moment: Moment,
): boolean => sessionId === id && toDate(date).getTime() === toDate(moment).getTime();

export interface SessionBooking {
  session: Pick<Session, 'id' | 'location' | 'currency'>;
  type: 'DEPOSIT' | 'WITHDRAWAL';
  /** 0 takes the booking back. */
  amount: number;
  moment: Moment;
  /** Where an edit moves the event: the moment that it was booked at. */
  movedFrom?: Moment;
  description?: string;
}

/**
 * Keeps the venue's balance in step with a buy-in or cash-out that was added, edited or moved. A venue without
 * a balance in the session's currency has no booking.
 */
export const bookForSession =
  ({ session, type, amount, moment, movedFrom = moment, description }: SessionBooking): AppThunk =>
  (dispatch, getState) => {
    const date = toISO(moment);
    const bookedAt = toISO(movedFrom);
    const balance = getCasinoBalanceForSession(getState(), session);
    const booked = balance?.transactions.find(
      (one) => one.type === type && isBookingOf(one, session.id, bookedAt),
    );
    if (balance && booked && amount > 0) {
      dispatch(updateTransactionForVenue(balance.id, { ...booked, date }));
    } else {
      // The session may have moved to another venue.
      dispatch(deleteTransactionForSessionIdAndTimestamp(session.id, bookedAt));
    }
    if (!balance || amount <= 0) return;
    const book = type === 'DEPOSIT' ? depositIntoCasinoBalance : withdrawFromCasinoBalance;
    dispatch(book(balance.id, amount, date, description, session.id));
  };
