import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { subMinutes } from 'date-fns/subMinutes';
import type {
  BagEvent,
  Bounty,
  BreakEvent,
  BustEvent,
  Expense,
  ExpenseCategory,
  Moment,
  PostEvent,
  Session,
  SessionEvent,
} from '@/domain/session/types';
import { sources } from '@/domain/sources';
import type { HandFilter, SessionFilter } from '@/domain/statistics/types';
import { now, toDate, toISO } from '@/domain/time';
import type { SentRecords, SyncResult } from '../actions';
import type { AppThunk, RootState } from '../types';

/** An update without a text clears the old one. */
const trimText = <Data extends { text?: string }>(data: Data): Data => ({ ...data, text: data.text?.trim() });

// Whole sessions and the list

export const addSession = (session: Session) => ({ type: 'ADD_SESSION', session }) as const;
export const addSessions = (sessions: Session[]) => ({ type: 'ADD_SESSIONS', sessions }) as const;
export const deleteSession = (id: string) => ({ type: 'DELETE_SESSION', id }) as const;
export const editSession = (id: string, value: Partial<Session>) =>
  ({ type: 'EDIT_SESSION', id, value }) as const;
export const renameGame = (oldValue: string, newValue: string) =>
  ({ type: 'RENAME_GAME', oldValue, newValue }) as const;
export const renameLocation = (oldValue: string, newValue: string) =>
  ({ type: 'RENAME_LOCATION', oldValue, newValue }) as const;
export const setSessionFilters = (value: SessionFilter[]) =>
  ({ type: 'SET_SESSION_FILTERS', value }) as const;
export const setHandFilters = (value: HandFilter[]) => ({ type: 'SET_HAND_FILTERS', value }) as const;
export const applySyncResult = (input: SentRecords, result: SyncResult, read?: RootState, uid?: string) =>
  ({ type: 'APPLY_SYNC_RESULT', input, result, read, uid }) as const;

/** The server does the same when it hears of the package: no change that is sent. */
export const changeFollowersOfPackage = (packageId: string, change: { joined: string[]; left: string[] }) =>
  ({ type: 'CHANGE_FOLLOWERS_OF_PACKAGE', packageId, ...change }) as const;

// Single fields

export const setEnd = (id: string, end?: string) => ({ type: 'SET_END', id, end }) as const;
export const setSessionNote = (id: string, note: string) => ({ type: 'SET_SESSION_NOTE', id, note }) as const;
export const setKeywords = (id: string, keywords: string) =>
  ({ type: 'SET_KEYWORDS', id, keywords }) as const;
export const setNrOfTournamentPlayers = (id: string, amount?: number) =>
  ({ type: 'SET_NR_OF_TOURNAMENT_PLAYERS', id, amount }) as const;
export const setTournamentRank = (id: string, rank?: number) =>
  ({ type: 'SET_TOURNAMENT_RANK', id, rank }) as const;
export const setPublic = (id: string, value?: boolean) =>
  ({ type: 'SET_PUBLIC', id, public: Boolean(value) }) as const;
export const setShowOnProfile = (id: string, value?: boolean) =>
  ({ type: 'SET_SHOW_ON_PROFILE', id, showOnProfile: Boolean(value) }) as const;
export const setFollowerWhitelist = (id: string, followerWhitelist: string[]) =>
  ({ type: 'SET_FOLLOWER_WHITELIST', id, followerWhitelist }) as const;
export const setStaking = (
  id: string,
  sharesIn?: number,
  sharesOut?: number,
  includeExpenses?: boolean,
  markup?: number,
) => ({ type: 'SET_STAKING', id, sharesIn, sharesOut, includeExpenses, markup }) as const;
export const linkPackage = (
  id: string,
  packageId: string,
  packageTournamentId: string,
  stakerIds: string[],
) => ({ type: 'LINK_TO_PACKAGE', id, packageId, packageTournamentId, stakerIds }) as const;
export const unlinkPackage = (id: string) => ({ type: 'UNLINK_FROM_PACKAGE', id }) as const;
export const addPlayer = (id: string, playerId: string) => ({ type: 'ADD_PLAYER', id, playerId }) as const;
export const removePlayer = (id: string, playerId: string) =>
  ({ type: 'REMOVE_PLAYER', id, playerId }) as const;

// Timeline, pauses and breaks

export const pauseSession = (id: string, date?: string) => ({ type: 'PAUSE_SESSION', id, date }) as const;
export const resumeSession = (id: string) => ({ type: 'RESUME_SESSION', id }) as const;
export const removePausedSince = (id: string) => ({ type: 'REMOVE_PAUSED_SINCE', id }) as const;
export const addBreakMinutes = (id: string, minutes: number, timestamp?: Moment) =>
  ({ type: 'ADD_BREAK_MINUTES', id, minutes, timestamp }) as const;
export const addSessionEvent = (id: string, event: SessionEvent) =>
  ({ type: 'ADD_SESSION_EVENT', id, event }) as const;
export const removeSessionEvent = (id: string, eventId: string) =>
  ({ type: 'REMOVE_SESSION_EVENT', id, eventId }) as const;
export const setCashout = (id: string, cashout: number, date?: Moment) =>
  ({ type: 'SET_CASHOUT', id, cashout, date }) as const;
export const updateCashout = (id: string, cashoutId: string, amount: number) =>
  ({ type: 'UPDATE_CASHOUT', id, cashoutId, amount }) as const;

type BustFields = Partial<Omit<BustEvent, 'id' | 'type'>>;
export const bust = (
  id: string,
  { timestamp, amountCashed, dayName, finishedPlace, text, imgUris, imgAspectRatios }: BustFields,
) =>
  ({
    type: 'BUST',
    id,
    timestamp,
    amountCashed,
    dayName,
    finishedPlace,
    text,
    imgUris,
    imgAspectRatios,
  }) as const;
export const updateBustEvent = (fields: { id: string; bustEventId: string; data: Partial<BustEvent> }) =>
  ({ type: 'UPDATE_BUST_EVENT', ...fields, data: trimText(fields.data) }) as const;
export const updateBagEvent = (fields: { id: string; bagEventId: string; data: Partial<BagEvent> }) =>
  ({ type: 'UPDATE_BAG_EVENT', ...fields, data: trimText(fields.data) }) as const;
export const updateBreakEvent = (fields: { id: string; breakEventId: string; data: Partial<BreakEvent> }) =>
  ({ type: 'UPDATE_BREAK_EVENT', ...fields, data: trimText(fields.data) }) as const;
export const updatePostEvent = (fields: { id: string; postEventId: string; data: Partial<PostEvent> }) =>
  ({ type: 'UPDATE_POST_EVENT', ...fields, data: trimText(fields.data) }) as const;

// Money, documents and photos

type ExpenseOptions = Pick<Expense, 'text' | 'imgUris' | 'imgAspectRatios' | 'rebuyStack' | 'bigBlind'>;
export function addExpense(
  id: string,
  category: ExpenseCategory,
  amount: number,
  fromStack?: boolean,
  dayName?: string,
  timestamp?: Moment,
  { text, imgUris, imgAspectRatios, rebuyStack, bigBlind }: ExpenseOptions = {},
) {
  const expense: Expense = {
    id: sources.newId(),
    category,
    amount,
    fromStack,
    dayName,
    timestamp: toISO(timestamp ?? now()),
    text: text?.trim(),
    imgUris,
    imgAspectRatios,
    rebuyStack,
    bigBlind,
  };
  return { type: 'ADD_EXPENSE', id, expense } as const;
}
export const updateExpense = (fields: { id: string; expenseId: string; data: Partial<Expense> }) =>
  ({ type: 'UPDATE_EXPENSE', ...fields, data: trimText(fields.data) }) as const;
export const deleteExpense = (id: string, expenseId: string) =>
  ({ type: 'DELETE_EXPENSE', id, expenseId }) as const;

type BountyOptions = Pick<Bounty, 'text' | 'imgUris' | 'imgAspectRatios' | 'chipStack' | 'bigBlind'>;
export const addBounty = (
  id: string,
  amount: number,
  timestamp: Moment,
  { text, imgUris, imgAspectRatios, chipStack, bigBlind }: BountyOptions = {},
) =>
  ({
    type: 'ADD_BOUNTY',
    id,
    amount,
    timestamp,
    text: text?.trim(),
    imgUris,
    imgAspectRatios,
    chipStack,
    bigBlind,
  }) as const;
export const updateBountyEvent = (fields: { id: string; bountyEventId?: string; data: Partial<Bounty> }) =>
  ({ type: 'UPDATE_BOUNTY_EVENT', ...fields, data: trimText(fields.data) }) as const;
export const removeBounty = (id: string, amount: number, timestamp: Moment) =>
  ({ type: 'REMOVE_BOUNTY', id, amount, timestamp }) as const;

export const addDocumentScanUrl = (id: string, path: string, fileId: string) =>
  ({ type: 'ADD_DOCUMENT_SCAN_PATH', id, path, fileId }) as const;
export const removeDocumentScanUrl = (id: string, scanId: string) =>
  ({ type: 'REMOVE_DOCUMENT_SCAN_ID', id, scanId }) as const;
export const setDocumentScanName = (id: string, scanId: string, name: string) =>
  ({ type: 'SET_DOCUMENT_SCAN_NAME', id, scanId, name }) as const;
export const setPhotoUri = (id: string, photoId: string, uri: string) =>
  ({ type: 'SET_PHOTO_URI', id, photoId, uri }) as const;

interface ReEntry extends ExpenseOptions {
  amount?: number;
  dayName?: string;
  timestamp?: Moment;
}

/** The player buys into a tournament again. The time since the old end becomes a break. */
export const reEnter =
  (session: Session, { amount = 0, dayName, timestamp, ...options }: ReEntry): AppThunk =>
  (dispatch) => {
    if (!session.end) return;
    const at = timestamp ? toDate(timestamp) : now();
    const minutes = Math.max(0, differenceInMinutes(at, toDate(session.end)));
    dispatch(setEnd(session.id));
    dispatch(addBreakMinutes(session.id, minutes, subMinutes(at, minutes)));
    dispatch(addExpense(session.id, 'rebuy', amount, false, dayName, at, options));
  };
