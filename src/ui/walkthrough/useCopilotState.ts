import { use, useCallback, useEffect, useEffectEvent } from 'react';
import { sources } from '@/domain/sources';
import { createPersistedAtom, useAtom } from '@/state/persistedAtom';
import { BelowSheetContext } from '../modals/SheetHost';
import { CoveredContext } from './covered';
import { useWalkthrough } from './steps';

const seen = (id: string) => createPersistedAtom(`walkthrough-${id}`, { seenAt: 0 });

/** `steps` must be on the screen before the walkthrough starts. */
const walkthroughs = {
  session: { steps: 7, atom: seen('session') },
  social: { steps: 3, atom: seen('social') },
  'staking-package': { steps: 4, atom: seen('staking-package') },
  'purchased-package': { steps: 3, atom: seen('purchased-package') },
};

interface CopilotStateOptions {
  walkthroughId: keyof typeof walkthroughs;
  /** In milliseconds. */
  delay?: number;
  disabled?: boolean;
}

/** Starts the screen's walkthrough once in an installation's life. */
export function useCopilotState({ walkthroughId, delay = 500, disabled = false }: CopilotStateOptions) {
  const { steps, atom } = walkthroughs[walkthroughId];
  const [{ seenAt }, setSeen] = useAtom(atom);
  const { steps: registered, start } = useWalkthrough();
  const count = registered.length;
  const isBelowSheet = use(BelowSheetContext);
  const isCovered = use(CoveredContext) || isBelowSheet;

  const begin = useEffectEvent(() => {
    start();
    setSeen({ seenAt: sources.now() });
  });
  useEffect(() => {
    if (disabled || isCovered || count < steps || seenAt !== 0) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    // Whether it was seen may take a busy phone longer to read than the delay.
    void atom.read().then(() => {
      if (!isOver && atom.get().seenAt === 0) timer = setTimeout(begin, delay);
    });
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [atom, disabled, isCovered, count, steps, seenAt, delay]);
}

/** Answers what lets the walkthroughs start again; the one of purchased packages keeps its state. */
export const useClearCopilotState = () =>
  useCallback(() => {
    for (const id of ['session', 'social', 'staking-package'] as const) {
      walkthroughs[id].atom.set({ seenAt: 0 });
    }
  }, []);
