import { type ComponentRef, useRef, useState } from 'react';
import type { BlurEvent, View } from 'react-native';

/** Whether the player is at a field. In a browser a press on what belongs to it takes the focus from it. */
export function useFieldFocus() {
  const [isFocused, setIsFocused] = useState(false);
  const belongingsRef = useRef<ComponentRef<typeof View>>(null);
  return {
    isFocused,
    belongingsRef,
    onFocus: () => setIsFocused(true),
    leave: () => setIsFocused(false),
    onBlur({ nativeEvent }: BlurEvent) {
      const { relatedTarget } = nativeEvent as unknown as { relatedTarget?: unknown };
      const belongings = belongingsRef.current as { contains?: (target: unknown) => boolean } | null;
      if (!relatedTarget) setIsFocused(false);
      // The feed that comes to light again would take a focus that is still on its way to another button.
      else if (!belongings?.contains?.(relatedTarget)) setTimeout(() => setIsFocused(false));
    },
  };
}
export type FieldFocus = ReturnType<typeof useFieldFocus>;
