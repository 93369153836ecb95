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
      if (!relatedTarget || !belongings?.contains?.(relatedTarget)) setIsFocused(false);
    },
  };
}
export type FieldFocus = ReturnType<typeof useFieldFocus>;
