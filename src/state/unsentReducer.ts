import type { RootState } from './types';

interface SetUnsentAction {
  type: 'SET_UNSENT';
  place: string;
  content?: object;
}

export function unsentReducer(state: RootState['unsent'] = {}, action: SetUnsentAction): RootState['unsent'] {
  if (action.type !== 'SET_UNSENT') return state;
  const { [action.place]: _, ...others } = state;
  return action.content ? { ...others, [action.place]: action.content } : others;
}
