import { auth } from '@/platform/identity';
import { createPersistedAtom } from './persistedAtom';

/** What the player wrote and the server didn't get, by the form, thread or chat in which it stands again. */
const unsentAtom = createPersistedAtom<Readonly<Record<string, object>>>('unsent', {});

// It is read before a form asks for it, and leaves with its account.
unsentAtom.subscribe(() => undefined);
auth.subscribe(() => {
  if (!auth.getState().user) unsentAtom.set({});
});

export const getUnsent = <Content extends object>(place: string): Content | undefined =>
  unsentAtom.get()[place] as Content | undefined;

/** Without a content it has been sent or emptied. */
export function setUnsent(place: string, content?: object): void {
  if (!content && !getUnsent(place)) return;
  unsentAtom.set(({ [place]: _, ...others }) => (content ? { ...others, [place]: content } : others));
}
