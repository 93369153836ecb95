import type { Action } from '@reduxjs/toolkit';
import { bankrollsReducer, getDefaultBankrollCurrency } from './bankrolls';
import { casinoBalancesReducer } from './casino-balances';
import { currencyRatesReducer } from './currency-rates';
import {
  emojisReducer,
  fcmReducer,
  impressionsReducer,
  notificationStackReducer,
  permissionsReducer,
  photosReducer,
  statisticsReducer,
  syncReducer,
  tmpReducer,
  watchedSessionsReducer,
  whatsNewReducer,
} from './device';
import { formsReducer, setBankrollCurrency } from './forms';
import { handRangesReducer } from './hand-ranges';
import { handsReducer } from './hands';
import { gamesReducer, locationsReducer, stakesReducer, typesReducer } from './lists';
import { bringUpToDate } from './migrations';
import { packagesReducer } from './packages';
import { playersReducer } from './players';
import { presetsReducer } from './presets';
import { sessionsReducer } from './sessions';
import { settingsReducer } from './settings';
import type { RootState } from './types';
import { unsentReducer } from './unsentReducer';

type Slices = {
  [Key in keyof RootState]: (state: RootState[Key] | undefined, action: never) => RootState[Key];
};

const slices: Slices = {
  sessions: sessionsReducer,
  players: playersReducer,
  handRanges: handRangesReducer,
  hands: handsReducer,
  settings: settingsReducer,
  types: typesReducer,
  bankrolls: bankrollsReducer,
  casinoBalances: casinoBalancesReducer,
  games: gamesReducer,
  stakes: stakesReducer,
  locations: locationsReducer,
  whatsnew: whatsNewReducer,
  statistics: statisticsReducer,
  forms: formsReducer,
  photos: photosReducer,
  sync: syncReducer,
  fcm: fcmReducer,
  watchedSessions: watchedSessionsReducer,
  permissions: permissionsReducer,
  emojis: emojisReducer,
  currencyRates: currencyRatesReducer,
  tmp: tmpReducer,
  presets: presetsReducer,
  analytics: impressionsReducer,
  packages: packagesReducer,
  notificationStack: notificationStackReducer,
  accountLists: (state = {}) => state,
  unsent: unsentReducer,
};

/**
 * Signing out keeps what the server never had. Here nothing stays, neither that nor the player's notes, favourites,
 * lists and filters: the next account would take them for its own.
 */
const forgetAccount = ({ settings, ...state }: RootState): RootState =>
  topLevelReducer(
    {
      ...state,
      settings: {
        ...settings,
        notepad: undefined,
        favoriteTournaments: [],
        favoriteTournamentStopReferences: [],
        yourScheduleFilters: undefined,
        blockedUserIds: [],
        location: undefined,
        stake: undefined,
        table: undefined,
        buyin: undefined,
      },
      locations: undefined,
      games: undefined,
      stakes: undefined,
      handRanges: undefined,
      forms: undefined,
      unsent: undefined,
      sessions: undefined,
      hands: undefined,
      players: undefined,
      statistics: undefined,
      analytics: undefined,
    } as Partial<RootState> as RootState,
    { type: 'LOGOUT' },
  );

/** The records go over to an account, or are taken out of sight. `slices` replace those of the tree. */
export interface OwnerAction {
  type: 'SET_OWNER' | 'FORGET_ACCOUNT';
  uid?: string;
  slices: Partial<RootState>;
}

export function topLevelReducer(state: RootState | undefined, action: Action): RootState {
  const { uid, slices: given } = action as OwnerAction;
  if (state && action.type === 'FORGET_ACCOUNT') return forgetAccount({ ...state, ...given });
  if (state && action.type === 'SET_OWNER') return { ...state, ...given, sync: { ...state.sync, uid } };
  if (state && action.type === 'RUN_MIGRATIONS') return bringUpToDate(state);
  const next = { ...state } as RootState;
  const reduce = <Key extends keyof RootState>(key: Key) => {
    next[key] = slices[key](state?.[key], action as never);
    return next[key] !== state?.[key];
  };
  const changed = (Object.keys(slices) as (keyof RootState)[]).map(reduce).includes(true);
  if (!changed && state) return state;
  return state ? followBankroll(next, state) : next;
}

/** Whoever keeps their bankroll in other money from now on, on whichever device, enters the next session in it. */
function followBankroll(next: RootState, { bankrolls }: RootState): RootState {
  if (!bankrolls || next.bankrolls === bankrolls) return next;
  const currency = getDefaultBankrollCurrency(next);
  if (currency === getDefaultBankrollCurrency({ ...next, bankrolls })) return next;
  return { ...next, forms: formsReducer(next.forms, setBankrollCurrency(currency)) };
}
