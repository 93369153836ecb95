import { none } from '@/domain/lists';
import type { EmojiEntry, RootState } from '../types';

type State = RootState['emojis'];

export const setRecentEmojis = (value: EmojiEntry[]) => ({ type: 'SET_RECENT_EMOJIS' as const, value });

export const emojisReducer = (
  state: State = { recentEmojis: [] },
  action: ReturnType<typeof setRecentEmojis>,
): State => (action.type === 'SET_RECENT_EMOJIS' ? { recentEmojis: action.value } : state);

export const getRecentEmojis = (state: RootState): EmojiEntry[] => state.emojis?.recentEmojis ?? none;
