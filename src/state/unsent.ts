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

/** Whoever reads a place meanwhile doesn't find them. After a restart nobody knows whether they arrived. */
const onTheirWay = new WeakSet<object>();

export type Unsent<Content extends object> = ReturnType<typeof openUnsent<Content>>;

/**
 * What a form begins with of all that waits in its place, and what becomes of it. The others stay: one may fail when
 * the next is being written already.
 */
export function openUnsent<Content extends object>(
  place: string,
  isWanted: (content: Content) => boolean = () => true,
) {
  const begun = getUnsent<readonly Content[]>(place)?.find((each) => !onTheirWay.has(each) && isWanted(each));
  let own = begun;

  function replaceOwn(write: (contents?: object) => void, content?: Content): void {
    const before = getUnsent<readonly Content[]>(place) ?? none;
    const after = before.flatMap((each) => (each === own ? (content ?? []) : each));
    if (content && !after.includes(content)) after.push(content);
    own = content;
    write(after.length > 0 ? after : undefined);
  }
  return {
    begun,
    getOwn: () => own,

    /** Nobody waits for what was never sent. What failed is kept as the player leaves it. */
    change(fields?: Partial<Content>) {
      if (own && !onTheirWay.has(own)) replaceOwn(holdUnsent(place), fields && { ...own, ...fields });
    },

    /** As `holdUnsent`, for one of those that wait. */
    hold() {
      const write = holdUnsent(place);
      return {
        /** Until it has arrived: the app may be closed before. */
        keep(content: Content) {
          onTheirWay.add(content);
          replaceOwn(write, content);
        },
        /** With what didn't arrive. */
        settle: (content?: Content) => replaceOwn(write, content),
      };
    },
  };
}
