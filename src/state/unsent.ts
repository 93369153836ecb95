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

/**
 * To be called before something is sent. What it answers is to be called when that has ended, with the content if it
 * failed. Its writer may have signed out by then: then it ends with that.
 */
export function holdUnsent(place: string): (content?: object) => void {
  const writer = getSyncedUid(store.getState());
  return (content) => {
    if (writer === getSyncedUid(store.getState())) setUnsent(place, content);
  };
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

  /** As `holdUnsent`, for one of those that wait. */
  function hold(): (content?: Content) => void {
    const settle = holdUnsent(place);
    return (content) => {
      const before = getUnsent<readonly Content[]>(place) ?? none;
      const after = before.flatMap((each) => (each === own ? (content ?? []) : each));
      if (content && !after.includes(content)) after.push(content);
      own = content;
      settle(after.length > 0 ? after : undefined);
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
