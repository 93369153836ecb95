import type { CasinoBalanceTransaction } from '@/domain/money/types';
import type { Session } from '@/domain/session/types';
import { toDate, toISO } from '@/domain/time';
import type { SyncRecord } from '../actions';
import { deletePackage, getTournamentOfSession } from '../packages';
import {
  deleteSession,
  getSessions,
  getSessionsByPackageId,
  getSessionsRaw,
  unlinkPackage,
} from '../sessions';
import type { AppThunk, RootState } from '../types';
import {
  deleteTransactionForVenue,
  depositIntoCasinoBalance,
  updateTransactionForVenue,
  withdrawFromCasinoBalance,
} from './actions';
import { getCasinoBalanceForSession, getCasinoBalances } from './selectors';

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
    const balance = amount > 0 ? getCasinoBalanceForSession(getState(), session) : undefined;
    let text = description;
    let bookingId: string | undefined;
    for (const { id, transactions } of getCasinoBalances(getState())) {
      for (const booked of transactions) {
        if (booked.type !== type || !isBookingOf(booked, session.id, bookedAt)) continue;
        if (id === balance?.id) {
          dispatch(updateTransactionForVenue(id, { ...booked, date }));
          text ??= booked.description;
        } else {
          // Nothing is left of it, or the session has moved to another venue.
          dispatch(deleteTransactionForVenue(id, booked.id));
          bookingId = booked.id;
        }
      }
    }
    if (!balance) return;
    const book = type === 'DEPOSIT' ? depositIntoCasinoBalance : withdrawFromCasinoBalance;
    dispatch(book(balance.id, amount, date, text, session.id, bookingId));
  };

/** What a session's booking is for: a buy-in, an expense or a cash-out. */
interface Entry {
  id: string;
  timestamp: Moment;
  amount?: number;
}

/**
 * To be called after a sync, with the state of before and the sessions that came. Another device may have moved a
 * session to another day or venue, told of its end too, or deleted it, and didn't know what was booked here. So each
 * booking follows its entry.
 */
export const moveBookingsSince =
  (before: RootState, returned: readonly SyncRecord[]): AppThunk =>
  (dispatch, getState) => {
    const balances = getCasinoBalances(getState());
    // Most players keep no money at venues, and looking through thousands of sessions takes a phone long.
    if (!balances.some(({ transactions }) => transactions.length)) return;
    const earlier = getCasinoBalances(before).flatMap(({ transactions }) => transactions);
    const dates = new Map(earlier.map(({ id, date }) => [id, date]));
    const present = new Set(balances.flatMap(({ transactions }) => transactions.map(({ id }) => id)));
    // Older apps tell by this alone that they took back what a deleted session had booked. A reset takes back nothing.
    const deletedIds = new Set(earlier.flatMap(({ id, sessionId }) => (present.has(id) ? [] : sessionId)));
    const bookedIds = new Set(
      balances.flatMap(({ transactions }) => transactions.map((one) => one.sessionId)),
    );
    const pickBooked = (state: RootState) =>
      new Map(
        getSessions(state)
          .filter(({ id }) => bookedIds.has(id))
          .map((session) => [session.id, session]),
      );
    const [sessionsThen, sessionsNow] = [pickBooked(before), pickBooked(getState())];
    const isGone = ({ id }: { id: string }) => bookedIds.has(id) && !sessionsNow.has(id);
    const gone = [
      ...getSessionsRaw(before).filter(isGone),
      ...returned.filter(isGone).map(({ data }): Session => JSON.parse(data)),
    ];
    const takingIds = new Set(gone.flatMap(({ id, takesBookings }) => (takesBookings ? id : [])));

    for (const { id, transactions } of balances) {
      for (const booked of transactions) {
        const { sessionId = '' } = booked;
        const date = dates.get(booked.id);
        const then = sessionsThen.get(sessionId);
        const now = sessionsNow.get(sessionId);
        if (takingIds.has(sessionId)) dispatch(deleteTransactionForVenue(id, booked.id));
        // What the other device booked is in step.
        else if (date && then && then !== now)
          dispatch(followEntry(id, booked, { date, then, now, isDeleted: deletedIds.has(sessionId) }));
      }
    }
  };

interface Move {
  /** When it was booked, before the sync. */
  date: string;
  then: Session;
  now: Session | undefined;
  /** With its bookings. */
  isDeleted: boolean;
}

/** Moves a booking to where the sync has moved its entry, or takes it back with that one. */
const followEntry =
  (venueId: string, booked: CasinoBalanceTransaction, { date, then, now, isDeleted }: Move): AppThunk =>
  (dispatch, getState) => {
    const { type } = booked;
    if (type === 'SET_BALANCE') return;
    const entriesOf = (session?: Session): readonly Entry[] | undefined =>
      type === 'DEPOSIT' ? session?.events : session?.expenses;
    const entryThen = entriesOf(then)?.find(({ timestamp }) =>
      isBookingOf({ ...booked, date }, then.id, timestamp),
    );
    if (!entryThen) return;
    const entryNow = entriesOf(now)?.find((one) => one.id === entryThen.id);
    if (!now || !entryNow) {
      if (now || isDeleted) dispatch(deleteTransactionForVenue(venueId, booked.id));
      return;
    }
    const moment = toISO(entryNow.timestamp);
    // A balance may not have held enough for all of it.
    const amount = (entryThen.amount === booked.amount && entryNow.amount) || booked.amount;
    if (amount !== booked.amount || !isBookingOf(booked, now.id, moment)) {
      dispatch(updateTransactionForVenue(venueId, { ...booked, amount, date: moment }));
    }
    const hasLeft = now.location !== then.location || now.currency !== then.currency;
    if (hasLeft && getCasinoBalanceForSession(getState(), now)?.id !== venueId) {
      dispatch(bookForSession({ session: now, type, amount, moment }));
    }
  };

/** Deletes a session, and with it all that it had moved at the venues. */
export const deleteSessionWithBookings =
  (sessionId: string): AppThunk =>
  (dispatch, getState) => {
    for (const { id, transactions } of getCasinoBalances(getState())) {
      for (const booked of transactions) {
        if (booked.sessionId === sessionId) dispatch(deleteTransactionForVenue(id, booked.id));
      }
    }
    dispatch(deleteSession(sessionId));
  };

/** Deletes a package and all that was played for its tournaments. */
export const deletePackageWithSessions =
  (packageId: string): AppThunk =>
  (dispatch, getState) => {
    const sessions = getSessionsByPackageId(getState(), packageId);
    for (const session of sessions) {
      // Another device may have linked it just before the tournament left the package: nobody sees it there.
      const isLinked = !session.packageTournamentId || getTournamentOfSession(getState(), session);
      dispatch(isLinked ? deleteSessionWithBookings(session.id) : unlinkPackage(session.id));
    }
    dispatch(deletePackage(packageId, { deleteSessions: true }));
  };
