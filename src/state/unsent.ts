import { store } from './store';

/** What was written in a form, a thread or a chat and the server didn't get. It stands there again until then. */
export const getUnsent = <Content extends object>(place: string): Content | undefined =>
  store.getState().unsent[place] as Content | undefined;

/** Without a content it has been sent or emptied. */
export function setUnsent(place: string, content?: object): void {
  if (content || getUnsent(place)) store.dispatch({ type: 'SET_UNSENT', place, content });
}
