import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/state/store';

/** In milliseconds. By then a press has been answered, and what it changed has mostly been sent and confirmed. */
const UNHURRIED = 1000;

/** The store, which tells of changes later while it is covered. Its provider is the only one that listens. */
function createGate() {
  let isCovered = false;
  /** Set while there is something to tell. */
  let timer: ReturnType<typeof setTimeout> | undefined;
  let tell: () => void;
  return {
    store: {
      ...store,
      subscribe(listener: () => void) {
        tell = () => {
          clearTimeout(timer);
          timer = undefined;
          listener();
        };
        const unsubscribe = store.subscribe(() => {
          if (isCovered || timer) timer ??= setTimeout(tell, UNHURRIED);
          else listener();
        });
        return () => {
          clearTimeout(timer);
          timer = undefined;
          unsubscribe();
        };
      },
    },
    async setCovered(covered: boolean) {
      isCovered = covered;
      // `openOver` may cover it again two turns later. The next picture, which could else show old figures, comes after.
      for (let turn = 0; turn < 3; turn++) await undefined;
      if (!isCovered && timer) tell();
    },
  };
}

/** A press needn't wait until screens that nobody sees have followed the records. */
export function CoveredNews({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const [gate] = useState(createGate);
  useLayoutEffect(() => void gate.setCovered(isCovered), [gate, isCovered]);
  return <Provider store={gate.store}>{children}</Provider>;
}
