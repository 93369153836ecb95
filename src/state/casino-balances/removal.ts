import { truthy } from '@/domain/lists';
import {
  getBreakIdForReEntryId,
  getDerivedEndDate,
  getRestStart,
  getTimelineElements,
  isFinished,
} from '@/domain/session';
import type { Expense, Session, SessionEvent } from '@/domain/session/types';
import { toISO } from '@/domain/time';
import {
  deleteExpense,
  getSessionById,
  removePausedSince,
  removeSessionEvent,
  setEnd,
  setTournamentRank,
} from '../sessions';
import type { AppThunk } from '../types';
import { bookForSession } from './bookings';

/**
 * Lets the session end where its remaining history says. An end that no event tells of was entered by hand or
 * imported; it stays.
 */
const deriveEnd =
  (session: Session, removedIds: string[], mayRunAgain = false): AppThunk =>
  (dispatch) => {
    const end = getDerivedEndDate(session, removedIds);
    if (end || mayRunAgain) dispatch(setEnd(session.id, end));
  };

/** With a bust goes its place; that of the bust before it holds again, if there was one. */
const takeBackPlace =
  ({ id, events = [] }: Session, removed: SessionEvent): AppThunk =>
  (dispatch) => {
    const places = events.flatMap((event) =>
      event.type === 'BUSTED' && event.id !== removed.id ? [event.finishedPlace] : [],
    );
    dispatch(setTournamentRank(id, places.at(-1)));
  };

/** What the event booked on the venue's balance goes with it, and so does the rest that a bag began. */
export const removeTimelineEvent =
  (sessionId: string, event: SessionEvent): AppThunk =>
  (dispatch, getState) => {
    const session = getSessionById(getState(), sessionId);
    if (!session) return;
    dispatch(removeSessionEvent(sessionId, event.id));

    const endsSession = event.type === 'BUSTED' || event.type === 'CASHOUT';
    if (endsSession || isFinished(session)) dispatch(deriveEnd(session, [event.id], endsSession));
    const { pausedSince } = session;
    if (event.type === 'BAGGED' && pausedSince && toISO(pausedSince) === getRestStart(event)) {
      dispatch(removePausedSince(sessionId));
    }
    if (endsSession) {
      if (event.type === 'BUSTED') dispatch(takeBackPlace(session, event));
      dispatch(bookForSession({ session, type: 'DEPOSIT', amount: 0, moment: event.timestamp }));
    }
  };

/** With an entry goes the time away before it, so that the session ends again where it had ended. */
export const removeTimelineExpense =
  (sessionId: string, { id, category, timestamp }: Expense): AppThunk =>
  (dispatch, getState) => {
    const session = getSessionById(getState(), sessionId);
    if (!session) return;
    dispatch(deleteExpense(sessionId, id));

    if (category === 'rebuy') {
      const awayId = getBreakIdForReEntryId(getTimelineElements(session), id);
      if (awayId) dispatch(removeSessionEvent(sessionId, awayId));
      dispatch(deriveEnd(session, [id, awayId].filter(truthy)));
    }
    // Add-ons are never paid from the balance.
    if (category !== 'addon') {
      dispatch(bookForSession({ session, type: 'WITHDRAWAL', amount: 0, moment: timestamp }));
    }
  };
