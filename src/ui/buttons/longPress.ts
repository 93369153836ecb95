import type { GestureResponderEvent, PressableProps } from 'react-native';
import { say } from '@/i18n/phrases';

let isHeld = false;

/** A browser makes a click of the finger that lifts, for what opened below it: a question would be answered. */
const touch = {
  onTouchStart({ target }: GestureResponderEvent) {
    isHeld = false;
    // On what is pressed itself: by the time the finger lifts, the long press may have put something else in its place.
    const pressed = target as unknown as Partial<EventTarget>;
    pressed.addEventListener?.('touchend', (event) => isHeld && event.preventDefault(), { once: true });
  },
};

/** A long press, also for screen readers, as an action, and for the keys that open a menu. */
export function longPress(onLongPress: (() => void) | undefined, label = say('More options')) {
  if (!onLongPress) return {};
  const keys = {
    'aria-keyshortcuts': 'Shift+F10',
    onKeyDownCapture(press: object) {
      const event = press as KeyboardEvent;
      if (event.key !== 'ContextMenu' && !(event.key === 'F10' && event.shiftKey)) return;
      event.preventDefault();
      onLongPress();
    },
  };
  return {
    ...keys,
    ...touch,
    onLongPress() {
      isHeld = true;
      onLongPress();
    },
    accessibilityActions: [{ name: 'longpress', label }],
    onAccessibilityAction: () => onLongPress(),
  } satisfies PressableProps;
}
