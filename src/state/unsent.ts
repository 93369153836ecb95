import { getSyncedUid } from './device';
import { store } from './store';

/** What was written in a form, a thread or a chat and the server didn't get. It stands there again until then. */
export const getUnsent = <Content extends object>(place: string): Content | undefined =>
  store.getState().unsent[place] as Content | undefined;

/** Without a content it has been sent or emptied. */
export function setUnsent(place: string, content?: object): void {
  if (content || getUnsent(place)) store.dispatch({ type: 'SET_UNSENT', place, content });
}

/** For what is on its way: it may fail after its writer has signed out, and is no business of the next player's. */
export function holdUnsent(place: string): (content?: object) => void {
  const uid = getSyncedUid(store.getState());
  return (content) => {
    if (uid === getSyncedUid(store.getState())) setUnsent(place, content);
    else if (uid) store.dispatch({ type: 'SET_UNSENT', uid, place, content });
  };
}
