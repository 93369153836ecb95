import type { NavigationAction, NavigationContainerRef } from '@react-navigation/native';

type Navigation = Pick<NavigationContainerRef<object>, 'addListener' | 'dispatch'>;

const sheets = new Set<{ navigation: unknown; leave: () => void }>();

/** For what lies open over the pages of a navigation: calls back when the player was led from them to another one. */
export function onPageLeft(navigation: unknown, leave: () => void): () => void {
  const sheet = { navigation, leave };
  sheets.add(sheet);
  return () => void sheets.delete(sheet);
}

export function closeSheets(navigation: unknown): void {
  for (const sheet of [...sheets]) if (sheet.navigation === navigation) sheet.leave();
}

/** What lies open over the page goes along with it. Where a form holds whoever goes on, all stays as it is. */
export function leavePage(navigation: Pick<Navigation, 'addListener'>, goOn: () => void): void {
  let isLeft = false;
  // The state tells neither: it changes later in a tab, and is another object where nothing changed.
  const unsubscribe = navigation.addListener('__unsafe_action__', ({ data }) => {
    isLeft ||= !data.noop;
  });
  goOn();
  unsubscribe();
  if (isLeft) closeSheets(navigation);
}

/** Leads to a page that the one in front doesn't know of. */
export const followLink = (navigation: Navigation, action: NavigationAction): void =>
  leavePage(navigation, () => navigation.dispatch({ ...action, isLink: true } as NavigationAction));

export const isLink = (action: NavigationAction): boolean => 'isLink' in action;
