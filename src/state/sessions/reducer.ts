import { updateId, updateWhere } from '@/domain/lists';
import { isConvertible } from '@/domain/migrations';
import { joinSessions, noteSessionChange } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { changeFollowers } from '@/domain/staking/followers';
import { log } from '@/platform/log';
import type { SharedAction } from '../actions';
import { dummySessions } from '../fixtures';
import {
  _keepUpdatedAt,
  _setDeletedAt,
  _setUpdatedAt,
  addHand,
  applySafely,
  copyRecords,
  holdsHand,
  isNewToServer,
  isVisible,
  mergeSynced,
  noteChanges,
  putFirst,
  removeHand,
  restoreRecords,
  withFields,
} from '../records';
import type { SessionsState } from '../types';
import type {
  changeFollowersOfPackage,
  renameGame,
  renameLocation,
  setHandFilters,
  setSessionFilters,
} from './actions';
import {
  changeSession,
  isSessionChange,
  removeSession,
  type SessionChange,
  unlinkFromPackage,
} from './changes';

type SessionsAction =
  | SharedAction
  | SessionChange
  | ReturnType<
      | typeof changeFollowersOfPackage
      | typeof renameGame
      | typeof renameLocation
      | typeof setHandFilters
      | typeof setSessionFilters
    >
  | { type: 'RAW_SET_SESSIONS'; sessions: Session[] }
  | {
      type: 'UPDATE_SESSION_EXCHANGE_RATES';
      bankrollId: string;
      newBankrollCurrency: string;
      exchangeRateFromPreviousCurrency: number;
      /** For sessions whose rate leads into another currency than the bankroll's. */
      ratesFromOthers?: Record<string, number>;
    };

const initialState: SessionsState = {
  sessions: [],
  sessionsV1: [],
  sessionsV2: [],
  appliedFilters: [],
  handFilters: [],
};

export function sessionsReducer(state = initialState, action: SessionsAction): SessionsState {
  switch (action.type) {
    case 'SET_SESSION_FILTERS':
      return { ...state, appliedFilters: action.value };
    case 'SET_HAND_FILTERS':
      return { ...state, handFilters: action.value };
    case 'RESET':
      return { ...initialState, sessions: state.sessions.map(reset) };
    case 'LOGOUT':
      return { ...initialState, sessions: state.sessions.filter(isNewToServer) };
    default: {
      const reduced = reduceSessions(state.sessions, action);
      const sessions = noteChanges(action, state.sessions, reduced, noteSessionChange);
      return sessions === state.sessions ? state : { ...state, sessions };
    }
  }
}

/** An older deletion keeps its stamp: the server may know of it. */
const reset = (session: Session): Session =>
  isVisible(session) ? _setDeletedAt(session) : { ...session, deletedAt: sources.now() };

/** One from the server that can't be converted stays there: the next start would refuse the whole tree. */
function isReadable(session: Session): boolean {
  const isFine = !isVisible(session) || isConvertible(session);
  if (!isFine) log.error('A session of the server could not be converted', session.id);
  return isFine;
}

function reduceSessions(sessions: Session[], action: SessionsAction): Session[] {
  // A new stamp would make an old deletion win over what another device changed since.
  const updateVisible = (test: (session: Session) => boolean, change: (session: Session) => Session) =>
    updateWhere(sessions, (session) => isVisible(session) && test(session), change);

  switch (action.type) {
    case 'ADD_SESSION':
      return [...sessions, _setUpdatedAt(action.session)];
    case 'ADD_SESSIONS':
      return putFirst(action.sessions.map(_setUpdatedAt), sessions);
    case 'RAW_SET_SESSIONS':
      return action.sessions;
    case 'RESTORE_FROM_BACKUP':
      return restoreRecords(sessions, action.payload.sessions, removeSession);
    case 'LOAD_DUMMY':
      return [...sessions, ...copyRecords(dummySessions)];

    case 'RENAME_GAME':
      return updateVisible(
        ({ game }) => game === action.oldValue,
        (session) => _keepUpdatedAt({ ...session, game: action.newValue }),
      );
    case 'RENAME_LOCATION':
      return updateVisible(
        ({ location }) => location === action.oldValue,
        (session) => _keepUpdatedAt({ ...session, location: action.newValue }),
      );
    case 'UPDATE_SESSION_EXCHANGE_RATES':
      // Such a rate would make every session of the bankroll worthless.
      if (!(action.exchangeRateFromPreviousCurrency > 0)) return sessions;
      return updateVisible(
        ({ bankrollId, exchangeRateOverride, exchangeRateOverrideCurrency }) =>
          bankrollId === action.bankrollId &&
          Number(exchangeRateOverride ?? 0) !== 0 &&
          exchangeRateOverrideCurrency !== action.newBankrollCurrency,
        (session) =>
          _keepUpdatedAt({
            ...session,
            exchangeRateOverride:
              session.currency === action.newBankrollCurrency
                ? 1
                : Number(session.exchangeRateOverride) *
                  (action.ratesFromOthers?.[session.exchangeRateOverrideCurrency ?? ''] ??
                    action.exchangeRateFromPreviousCurrency),
            exchangeRateOverrideCurrency: action.newBankrollCurrency,
          }),
      );

    case 'SAVE_HAND': {
      const { id, sessionId } = action.hand;
      return updateVisible(
        (session) => session.id === sessionId,
        (session) => addHand(session, id),
      );
    }
    case 'DELETE_HAND':
      return updateVisible(holdsHand(action.handId), (session) => removeHand(session, action.handId));
    case 'DELETE_PLAYER':
      return updateVisible(
        ({ players }) => players?.includes(action.id),
        (session) =>
          _keepUpdatedAt({ ...session, players: session.players.filter((id) => id !== action.id) }),
      );

    case 'SAVE_PACKAGE': {
      const { id, tournaments } = action.pkg;
      return updateVisible(
        ({ packageId }) => packageId === id,
        (session) =>
          session.packageTournamentId && !tournaments.some((one) => one.id === session.packageTournamentId)
            ? _keepUpdatedAt(withFields(session, { packageId: undefined, packageTournamentId: undefined }))
            : { ...session, packageUpdatedAt: sources.now() },
      );
    }
    case 'CHANGE_FOLLOWERS_OF_PACKAGE':
      return updateVisible(
        ({ packageId }) => packageId === action.packageId,
        (session) => changeFollowers(session, action),
      );
    case 'DELETE_PACKAGE':
      return updateVisible(
        ({ packageId }) => packageId === action.id,
        (session) =>
          action.deleteSessions ? removeSession(session) : _keepUpdatedAt(unlinkFromPackage(session)),
      );

    case 'APPLY_SYNC_RESULT':
      return applySafely(sessions, () => {
        const packageIds = new Set(action.result.packages.map(({ id }) => id));
        const read = action.read?.sessions.sessions;
        return updateWhere(
          mergeSynced(sessions, action, { kind: 'sessions', read, join: joinSessions, isReadable }),
          ({ packageId }) => packageId !== undefined && packageIds.has(packageId),
          (session) => ({ ...session, packageUpdatedAt: sources.now() }),
        );
      });

    default:
      return isSessionChange(action)
        ? updateId(sessions, action.id, (session) => _setUpdatedAt(changeSession(session, action)))
        : sessions;
  }
}
