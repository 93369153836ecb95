import { useMemo } from 'react';
import { formatCardShorthand, hasCardShorthand } from '@/domain/text';

/** Tells whether the text holds cards in shorthand and writes them in brackets. */
export const useCardsFormatter = (text: string) =>
  useMemo(
    () => ({ hasMatches: hasCardShorthand(text), formatInput: () => formatCardShorthand(text) }),
    [text],
  );
