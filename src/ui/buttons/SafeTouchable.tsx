import { Touchable, type TouchableProps } from './Touchable';
import { usePressGuard } from './usePressGuard';

export interface SafeTouchableProps extends TouchableProps {
  disableTimeInMs?: number;
}

/** Takes a double tap for one press. */
export function SafeTouchable({ disableTimeInMs = 250, onPress, ...props }: SafeTouchableProps) {
  const guard = usePressGuard(disableTimeInMs);
  return (
    <Touchable
      accessibilityRole={onPress ? 'button' : undefined}
      activeOpacity={0.6}
      {...props}
      onPress={onPress && guard(onPress)}
    />
  );
}
