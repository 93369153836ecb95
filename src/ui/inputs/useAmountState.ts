import { useState } from 'react';
import { amountOf, cleanAmountString } from './numbers';

/** Typed money or chips: the text, and what it stands for. */
export function useAmountState(): [
  text: string,
  amount: number | undefined,
  setText: (typed: string) => void,
] {
  const [text, setText] = useState('');
  return [text, amountOf(text), (typed) => setText(cleanAmountString(typed))];
}
