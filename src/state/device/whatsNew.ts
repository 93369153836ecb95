import { none } from '@/domain/lists';
import type { RootState } from '../types';

type State = RootState['whatsnew'];
const initialState: State = { seenIds: [] };

export const markWhatsNewSeen = (value: string) => ({ type: 'MARK_WHATS_NEW_SEEN' as const, value });

/** Announcements that the player has seen. */
export function whatsNewReducer(
  state: State = initialState,
  action: ReturnType<typeof markWhatsNewSeen> | { type: 'RESET' },
): State {
  switch (action.type) {
    case 'MARK_WHATS_NEW_SEEN':
      return { seenIds: [...state.seenIds, action.value] };
    case 'RESET':
      return initialState;
    default:
      return state;
  }
}

export const getSeenWhatsNewIds = (state: RootState): string[] => state.whatsnew?.seenIds ?? none;
export const hasSeenWhatsNewId = (state: RootState, id: string): boolean =>
  getSeenWhatsNewIds(state).includes(id);
