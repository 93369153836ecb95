import { none } from '@/domain/lists';
import { getSyncedUid } from './device';
import { store } from './store';

/** What was written in a form, a thread or a chat and the server didn't get. It stands there again until then. */
export const getUnsent = <Content extends object>(place: string): Content | undefined =>
  store.getState().unsent[place] as Content | undefined;

/** Without a content it has been sent or emptied. */
export function setUnsent(place: string, content?: object): void {
  if (content || getUnsent(place)) store.dispatch({ type: 'SET_UNSENT', place, content });
}

export type Unsent<Content extends object> = ReturnType<typeof openUnsent<Content>>;

/**
 * What a form begins with of all that waits in its place, and what becomes of it. The others stay: one may fail when
 * the next is being written already.
 */
export function openUnsent<Content extends object>(
  place: string,
  isWanted: (content: Content) => boolean = () => true,
) {
  const begun = getUnsent<readonly Content[]>(place)?.find(isWanted);
  let own = begun;

  /** For what is on its way: it may fail after its writer has signed out, and is no business of the next player's. */
  function hold(): (content?: Content) => void {
    const uid = getSyncedUid(store.getState());
    return (content) => {
      const state = store.getState();
      const isHere = uid === getSyncedUid(state);
      if (!isHere && !uid) return;
      const unsent = isHere ? state.unsent : state.accountLists[uid!]?.unsent;
      const held = (unsent?.[place] ?? none) as readonly Content[];
      const left = held.flatMap((each) => (each === own ? (content ?? []) : each));
      if (content && !left.includes(content)) left.push(content);
      own = content;
      if (left.length + held.length === 0) return;
      store.dispatch({
        type: 'SET_UNSENT',
        uid: isHere ? undefined : uid,
        place,
        content: left.length > 0 ? left : undefined,
      });
    };
  }
  return {
    begun,
    getOwn: () => own,
    hold,
    /** Nobody waits for what was never sent. What failed is kept as the player leaves it. */
    change(fields?: Partial<Content>) {
      if (own) hold()(fields && { ...own, ...fields });
    },
  };
}
