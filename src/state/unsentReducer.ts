import type { RootState } from './types';

interface SetUnsentAction {
  type: 'SET_UNSENT';
  /** Of an account that has signed out. */
  uid?: string;
  place: string;
  content?: object;
}

export function unsentReducer(state: RootState['unsent'] = {}, action: SetUnsentAction): RootState['unsent'] {
  return action.type === 'SET_UNSENT' && !action.uid ? change(state, action) : state;
}

export function accountListsReducer(
  state: RootState['accountLists'] = {},
  action: SetUnsentAction,
): RootState['accountLists'] {
  const lists = action.type === 'SET_UNSENT' && action.uid ? state[action.uid] : undefined;
  return lists ? { ...state, [action.uid!]: { ...lists, unsent: change(lists.unsent, action) } } : state;
}

function change(unsent: RootState['unsent'] = {}, { place, content }: SetUnsentAction): RootState['unsent'] {
  const { [place]: _, ...others } = unsent;
  return content ? { ...others, [place]: content } : others;
}
