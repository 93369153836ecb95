import { distinct, updateId, updateOptionalId } from '@/domain/lists';
import { createBreakEvent, createBustEvent, createCashoutEvent, endPause, fitBreaks } from '@/domain/session';
import type { Session, SessionEvent } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { now, toDate, toISO } from '@/domain/time';
import { _setDeletedAt, withFields } from '../records';
import type * as creators from './actions';

type CreatedAction = {
  [Name in keyof typeof creators]: (typeof creators)[Name] extends (...values: never) => infer Action
    ? Extract<Action, { type: string }>
    : never;
}[keyof typeof creators];

/** An action that changes the session with that id, and no other. */
export type SessionChange = Extract<CreatedAction, { id: string }>;

export const isSessionChange = (action: { type: string }): action is SessionChange =>
  Object.hasOwn(changes, action.type);

/** What the action makes of its session. The caller sets the stamp. */
export const changeSession = (session: Session, action: SessionChange): Session =>
  changes[action.type](session, action as never);

const changes: {
  [Type in SessionChange['type']]: (
    session: Session,
    action: Extract<SessionChange, { type: Type }>,
  ) => Session;
} = {
  DELETE_SESSION: removeSession,
  EDIT_SESSION: (session, { value: { start = session.start, end, ...fields }, value }) =>
    setTimes(withFields(session, fields), start, 'end' in value ? end : session.end),
  SET_END: (session, { end }) => setTimes(session, session.start, end),
  SET_SESSION_NOTE: (session, { note }) => withFields(session, { note }),
  SET_KEYWORDS: (session, { keywords }) => withFields(session, { keywords }),
  SET_NR_OF_TOURNAMENT_PLAYERS: (session, { amount }) =>
    withFields(session, { nrOfTournamentPlayers: amount }),
  SET_TOURNAMENT_RANK: (session, { rank }) => withFields(session, { tournamentRank: rank }),
  SET_PUBLIC: (session, action) => ({ ...session, public: action.public }),
  SET_SHOW_ON_PROFILE: (session, { showOnProfile }) => ({ ...session, showOnProfile }),
  SET_FOLLOWER_WHITELIST: (session, { followerWhitelist }) => withFields(session, { followerWhitelist }),
  SET_STAKING: (session, { sharesIn, sharesOut, includeExpenses, markup }) => ({
    ...session,
    PBT: withFields(session.PBT ?? {}, {
      stakeMode: sharesIn || sharesOut ? 'sold' : 'no-staking',
      stakeIn: sharesIn,
      stakeOut: sharesOut,
      markup,
      includeExpensesInStaking: includeExpenses,
    }),
  }),
  LINK_TO_PACKAGE: (session, { packageId, packageTournamentId, stakerIds }) => ({
    ...session,
    packageId,
    packageTournamentId,
    followerWhitelist: [...new Set([...(session.followerWhitelist ?? []), ...stakerIds])],
    public: true,
  }),
  UNLINK_FROM_PACKAGE: (session) => unlinkFromPackage(session),
  ADD_PLAYER: (session, { playerId }) => ({
    ...session,
    players: distinct([...(session.players ?? []), playerId]),
  }),
  REMOVE_PLAYER: (session, { playerId }) => ({
    ...session,
    players: session.players.filter((id) => id !== playerId),
  }),

  PAUSE_SESSION: (session, { date }) => ({ ...session, pausedSince: date ?? toISO(now()) }),
  RESUME_SESSION: (session) => endPause(session, now()),
  REMOVE_PAUSED_SINCE: (session) => withFields(session, { pausedSince: undefined }),
  ADD_BREAK_MINUTES: (session, { minutes, timestamp }) =>
    addBreak(session, minutes, toISO(timestamp ?? now())),
  ADD_SESSION_EVENT: (session, { event }) => addEvent(session, event),
  REMOVE_SESSION_EVENT: (session, { eventId }) => ({
    ...session,
    events: session.events?.filter(({ id }) => id !== eventId),
  }),
  SET_CASHOUT: (session, { cashout, date }) =>
    addEvent(session, createCashoutEvent({ timestamp: toISO(date ?? now()), amount: cashout })),
  UPDATE_CASHOUT: (session, { cashoutId, amount }) => updateEvent(session, cashoutId, 'CASHOUT', { amount }),
  BUST(session, { timestamp, amountCashed, dayName, finishedPlace, text, imgUris, imgAspectRatios }) {
    const event = createBustEvent({
      timestamp,
      dayName,
      amountCashed,
      finishedPlace,
      text,
      imgUris,
      imgAspectRatios,
    });
    return withFields(addEvent(setTimes(session, session.start, toISO(event.timestamp)), event), {
      tournamentRank: finishedPlace,
    });
  },
  UPDATE_BUST_EVENT: (session, { bustEventId, data }) => updateEvent(session, bustEventId, 'BUSTED', data),
  UPDATE_BAG_EVENT: (session, { bagEventId, data }) => updateEvent(session, bagEventId, 'BAGGED', data),
  UPDATE_BREAK_EVENT: (session, { breakEventId, data }) => updateEvent(session, breakEventId, 'BREAK', data),
  UPDATE_POST_EVENT: (session, { postEventId, data }) => updateEvent(session, postEventId, 'POST', data),

  ADD_EXPENSE: (session, { expense }) => ({ ...session, expenses: [...session.expenses, expense] }),
  UPDATE_EXPENSE: (session, { expenseId, data }) => ({
    ...session,
    expenses: updateId(session.expenses, expenseId, (expense) => withFields(expense, data)),
  }),
  DELETE_EXPENSE: (session, { expenseId }) => ({
    ...session,
    expenses: session.expenses.filter(({ id }) => id !== expenseId),
  }),
  ADD_BOUNTY(session, { amount, timestamp, text, imgUris, imgAspectRatios, bigBlind, chipStack }) {
    const id = sources.newId();
    const bounty = { id, amount, timestamp, text, imgUris, imgAspectRatios, bigBlind, chipStack };
    return { ...session, bounties: [...(session.bounties ?? []), bounty] };
  },
  UPDATE_BOUNTY_EVENT: (session, { bountyEventId, data }) => ({
    ...session,
    bounties: updateOptionalId(session.bounties ?? [], bountyEventId, (bounty) => withFields(bounty, data)),
  }),
  REMOVE_BOUNTY: (session, { amount, timestamp }) => ({
    ...session,
    bounties: session.bounties?.filter(
      (bounty) => bounty.amount !== amount || bounty.timestamp !== timestamp,
    ),
  }),

  ADD_DOCUMENT_SCAN_PATH: (session, { path, fileId }) => ({
    ...session,
    documentScanUrls: [...(session.documentScanUrls ?? []), { id: fileId, filePath: path }],
  }),
  REMOVE_DOCUMENT_SCAN_ID: (session, { scanId }) => ({
    ...session,
    documentScanUrls: session.documentScanUrls?.filter(({ id }) => id !== scanId),
  }),
  SET_DOCUMENT_SCAN_NAME: (session, { scanId, name }) => ({
    ...session,
    documentScanUrls: session.documentScanUrls?.map((scan) =>
      scan.id === scanId ? { ...scan, name } : scan,
    ),
  }),
  SET_PHOTO_URI: (session, { photoId, uri }) =>
    withFields(session, {
      photos: (session.photos ?? []).map((photo) => (photo.id === photoId ? { ...photo, uri } : photo)),
      documentScanUrls: session.documentScanUrls?.map((scan) =>
        scan.id === photoId ? { ...scan, url: uri } : scan,
      ),
    }),
};

export function removeSession(session: Session): Session {
  return { ..._setDeletedAt(session), takesBookings: true };
}

export const unlinkFromPackage = (session: Session): Session =>
  withFields(session, { packageId: undefined, packageTournamentId: undefined, packageUpdatedAt: undefined });

/** A break without length is none. */
const addEvent = (session: Session, event: SessionEvent): Session =>
  event.type === 'BREAK' && event.minutes === 0
    ? session
    : { ...session, events: [...(session.events ?? []), event] };

const addBreak = (session: Session, minutes: number, timestamp: string) =>
  addEvent(session, createBreakEvent({ timestamp, minutes }));

/** No end lets it run again. A session that ends during a pause was not played from then on. */
function setTimes(session: Session, start: string, end: string | undefined): Session {
  const events = session.events && fitBreaks(session.events, session, { start, end });
  const timed = withFields(session, { start, end, events });
  return end && !session.end ? endPause(timed, toDate(end)) : timed;
}

const updateEvent = <Type extends SessionEvent['type']>(
  session: Session,
  id: string,
  type: Type,
  data: Partial<Extract<SessionEvent, { type: Type }>>,
): Session => ({
  ...session,
  events: updateId(session.events ?? [], id, (event) =>
    event.type === type ? withFields(event, data as Partial<SessionEvent>) : event,
  ),
});
