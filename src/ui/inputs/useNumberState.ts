import { useCallback, useState } from 'react';
import { keepNumberText } from './numbers';

interface NumberStateOptions {
  initialString?: string;
  /** The most decimals. */
  precision?: number;
  /** Stands for a text that is no number. */
  nanFallback?: number;
}

type NumberState<Fallback> = [text: string, number: number | Fallback, setText: (text?: string) => void];

/** A typed number: its text, with the zeros and the point just typed, and what it stands for. */
export function useNumberState(options: NumberStateOptions & { nanFallback: number }): NumberState<number>;
export function useNumberState(options?: NumberStateOptions): NumberState<undefined>;
export function useNumberState({ initialString = '', precision = 2, nanFallback }: NumberStateOptions = {}) {
  const [text, setText] = useState(initialString);
  const edit = useCallback(
    (typed = '') => setText((kept) => keepNumberText(typed, kept, precision)),
    [precision],
  );
  const number = Number.parseFloat(text);
  return [text, Number.isNaN(number) ? nanFallback : number, edit];
}
