import type { ViewProps } from 'react-native';

interface Adjustable {
  label: string;
  /** A whole number from 0 up. */
  value: number;
  maximum: number;
  /** What the number stands for. */
  text?: string;
  onChange: (value: number) => void;
}

/** Makes one thing of a control that is turned or pushed: readers tell its value, and swipes or arrow keys change it. */
export function adjustable({ label, value, maximum, text, onChange }: Adjustable) {
  const go = (to: number) => {
    const next = Math.min(Math.max(Math.round(to), 0), maximum);
    if (next !== value) onChange(next);
  };
  const onKeyDown = (press: object) => {
    const event = press as KeyboardEvent;
    const page = Math.max(2, maximum / 10);
    const to = {
      ArrowUp: value + 1,
      ArrowRight: value + 1,
      ArrowDown: value - 1,
      ArrowLeft: value - 1,
      PageUp: value + page,
      PageDown: value - page,
      Home: 0,
      End: maximum,
    }[event.key];
    if (to === undefined) return;
    event.preventDefault();
    go(to);
  };
  return {
    accessible: true,
    tabIndex: 0,
    role: 'slider',
    'aria-label': label,
    'aria-valuemin': 0,
    'aria-valuemax': maximum,
    'aria-valuenow': Math.round(value),
    'aria-valuetext': text,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => go(value + (nativeEvent.actionName === 'increment' ? 1 : -1)),
    ...{ onKeyDown },
  } satisfies ViewProps;
}
