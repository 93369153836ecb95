const listeners: (() => boolean)[] = [];
const isTaken = () => listeners.toReversed().some((listener) => listener());

if (typeof window !== 'undefined') {
  const takeEscape = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.isComposing && isTaken()) event.preventDefault();
  };
  // Text fields stop it on its way back.
  window.addEventListener('keydown', takeEscape, true);
  // A step back in the browser's history is stopped where the browser allows it; elsewhere it leaves the page.
  window.navigation?.addEventListener('navigate', (event) => {
    const from = window.navigation?.currentEntry?.index ?? 0;
    // The app itself steps back, too, for the pages that it has closed.
    const isStepBack =
      event.userInitiated && event.navigationType === 'traverse' && event.destination.index < from;
    if (isStepBack && event.cancelable && isTaken()) event.preventDefault();
  });
}

export function onBackPress(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    const place = listeners.lastIndexOf(listener);
    if (place >= 0) listeners.splice(place, 1);
  };
}

/** The browser's own history stays the player's. */
export const holdBackPress = (): (() => void) => () => undefined;
