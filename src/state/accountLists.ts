import { sources } from '@/domain/sources';
import { initialFormsState } from './forms';
import { defaultHandRanges } from './hand-ranges';
import { defaultGames, defaultLocations, defaultStakes } from './lists';
import type { FormsState, RootState } from './types';

/** Puts aside what the server doesn't know of the account that leaves. Of a deleted one nothing is kept. */
export function keepLists(state: RootState, deletedUid?: string): RootState {
  const { locations, games, stakes, handRanges, forms, settings, sync } = state;
  const accountLists = { ...state.accountLists };
  const { blockedUserIds } = settings;
  if (sync.uid) accountLists[sync.uid] = { locations, games, stakes, handRanges, forms, blockedUserIds };
  if (deletedUid) delete accountLists[deletedUid];
  return { ...state, accountLists };
}

/** Gives an account that is back what was kept of it, joined with what was added without an account. */
export function bringBackLists(state: RootState, uid: string): RootState {
  const { [uid]: kept, ...accountLists } = state.accountLists;
  if (!kept) return state;
  const { settings } = state;
  const blocked = kept.blockedUserIds ?? [];
  const ranges = kept.handRanges;
  // The built-in range has one id, but may have been changed by both.
  const newRanges = findAdded(state.handRanges, ranges, defaultHandRanges).map((range) =>
    ranges.some(({ id }) => id === range.id) ? { ...range, id: sources.newId() } : range,
  );
  return {
    ...state,
    locations: [...kept.locations, ...findAdded(state.locations, kept.locations, defaultLocations)],
    games: [...kept.games, ...findAdded(state.games, kept.games, defaultGames)],
    stakes: [...kept.stakes, ...findAdded(state.stakes, kept.stakes, defaultStakes)],
    handRanges: [...ranges, ...newRanges],
    forms: joinForms(kept.forms, state.forms),
    settings: {
      ...settings,
      blockedUserIds: [...blocked, ...findAdded(settings.blockedUserIds ?? [], blocked)],
    },
    accountLists,
  };
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

function findAdded<Entry>(present: Entry[], kept: Entry[], builtIn: Entry[] = []): Entry[] {
  const known = [...kept, ...builtIn];
  return present.filter((entry) => !known.some((other) => isSame(entry, other)));
}

/** What was filled in last counts. */
function joinForms(kept: FormsState, present: FormsState): FormsState {
  const filled = Object.entries(present).filter(
    ([name, form]) => !isSame(form, initialFormsState[name as keyof FormsState]),
  );
  return { ...kept, ...Object.fromEntries(filled) };
}
