/*
 * Keeps two optional numbers, each with a toggle that shows or hides its input. The hook holds the
 * state and the cards only draw it, so a form calls the hook once, passes the whole result on as
 * `of` and reads the numbers from that same result.
 */
import { useState } from 'react';
import { t } from '@/i18n';
import { NumberCard } from '@/ui/forms';
import { useShownFields } from './useShownFields';

/** What re-entries and bounties may tell of the player's chips and the blinds at that moment. */
export function useStack(initialSize: number | undefined, initialBigBlind: number | undefined) {
  const [size, setSize] = useState(initialSize);
  const [bigBlind, setBigBlind] = useState(initialBigBlind);
  // A 0 starts hidden, just like a missing number.
  const { shown, toggle } = useShownFields({
    chipstack: Boolean(initialSize),
    bb: Boolean(initialBigBlind),
  });
  // Hiding keeps the typed number: enter 12000, toggle off and `size` is undefined, toggle on and
  // 12000 is back.
  return {
    // What is hidden is not told.
    size: shown.chipstack ? size : undefined,
    bigBlind: shown.bb ? bigBlind : undefined,
    setSize,
    setBigBlind,
    shown,
    toggles: [toggle('chipstack'), toggle('bb')],
  };
}

interface StackCardsProps {
  of: ReturnType<typeof useStack>;
  label: string;
  autoFocus: boolean;
}

export const StackCards = ({ of: stack, label, autoFocus }: StackCardsProps) => (
  <>
    {stack.shown.chipstack && (
      <NumberCard optional autoFocus={autoFocus} label={label} value={stack.size} onChange={stack.setSize} />
    )}
    {stack.shown.bb && (
      <NumberCard
        optional
        autoFocus={autoFocus}
        label={t('SessionScreen.bigBlind')}
        value={stack.bigBlind}
        onChange={stack.setBigBlind}
      />
    )}
  </>
);
