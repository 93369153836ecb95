import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

export interface SafeTouchableProps extends TouchableProps {
  disableTimeInMs?: number;
}

/** Swallows a press that comes too soon after the last one, so that a double tap opens no screen twice. */
export function SafeTouchable({ disableTimeInMs = 250, onPress, ...props }: SafeTouchableProps) {
  // Not the time of day: a clock that is set back would leave the button dead.
  const acceptedAt = useRef(Number.NEGATIVE_INFINITY);
  const press = (event: GestureResponderEvent) => {
    const now = performance.now();
    if (now - acceptedAt.current <= disableTimeInMs) return;
    acceptedAt.current = now;
    return onPress?.(event);
  };
  return (
    <Touchable
      accessibilityRole={onPress ? 'button' : undefined}
      activeOpacity={0.6}
      {...props}
      onPress={onPress && press}
    />
  );
}
