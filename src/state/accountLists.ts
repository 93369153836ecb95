import { sources } from '@/domain/sources';
import { initialFormsState, isUntouched } from './forms';
import { defaultHandRanges } from './hand-ranges';
import { defaultGames, defaultLocations, defaultStakes } from './lists';
import type { OwnerAction } from './rootReducer';
import { bringBackStoryViews, dropStoryViews, putAsideStoryViews } from './storyViews';
import type { AppThunk, FormsState, RootState } from './types';

/** Whoever signs in owns what was recorded without an account. What was kept of their own lists joins it. */
export const setOwner =
  (uid: string): AppThunk =>
  (dispatch, getState) => {
    bringBackStoryViews(uid);
    dispatch({ type: 'SET_OWNER', uid, slices: bringBackLists(getState(), uid) } satisfies OwnerAction);
  };

/** Takes all that is an account's out of the next one's sight. Of a deleted one nothing is kept. */
export const forgetAccount =
  ({ deletedUid }: { deletedUid?: string } = {}): AppThunk =>
  (dispatch, getState) => {
    const { locations, games, stakes, handRanges, forms, settings, sync, ...state } = getState();
    const accountLists = { ...state.accountLists };
    const { blockedUserIds } = settings;
    if (sync.uid) accountLists[sync.uid] = { locations, games, stakes, handRanges, forms, blockedUserIds };
    if (deletedUid) {
      delete accountLists[deletedUid];
      dropStoryViews();
    } else if (sync.uid) {
      putAsideStoryViews(sync.uid);
    }
    dispatch({ type: 'FORGET_ACCOUNT', slices: { accountLists } } satisfies OwnerAction);
  };

function bringBackLists(state: RootState, uid: string): Partial<RootState> {
  const { [uid]: kept, ...accountLists } = state.accountLists;
  if (!kept) return {};
  const { settings } = state;
  const blocked = kept.blockedUserIds ?? [];
  const ranges = kept.handRanges;
  // The built-in range has the same id everywhere. Where both players changed it, both ranges stay.
  const newRanges = findAdded(state.handRanges, { kept: ranges, builtIn: defaultHandRanges }).map((range) =>
    ranges.some(({ id }) => id === range.id) ? { ...range, id: sources.newId() } : range,
  );
  return {
    locations: [
      ...kept.locations,
      ...findAdded(state.locations, { kept: kept.locations, builtIn: defaultLocations }),
    ],
    games: [...kept.games, ...findAdded(state.games, { kept: kept.games, builtIn: defaultGames })],
    stakes: [...kept.stakes, ...findAdded(state.stakes, { kept: kept.stakes, builtIn: defaultStakes })],
    handRanges: [...ranges, ...newRanges],
    forms: joinForms(kept.forms, state.forms),
    settings: {
      ...settings,
      blockedUserIds: [...blocked, ...findAdded(settings.blockedUserIds ?? [], { kept: blocked })],
    },
    accountLists,
  };
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

function findAdded<Entry>(
  present: Entry[],
  { kept, builtIn = [] }: { kept: Entry[]; builtIn?: Entry[] },
): Entry[] {
  const known = [...kept, ...builtIn];
  return present.filter((entry) => !known.some((other) => isSame(entry, other)));
}

/** What was filled in last counts. */
function joinForms(kept: FormsState, present: FormsState): FormsState {
  const filled = Object.entries(present).filter(
    ([name, form]) => !isUntouched(form, initialFormsState[name as keyof FormsState] as object),
  );
  return { ...kept, ...Object.fromEntries(filled) };
}
