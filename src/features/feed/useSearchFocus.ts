import { type ComponentRef, useRef, useState } from 'react';
import type { BlurEvent, View } from 'react-native';

/** Whether the player is at the search. In a browser a press on a result takes the focus from the field. */
export function useSearchFocus() {
  const [isFocused, setIsFocused] = useState(false);
  const resultsRef = useRef<ComponentRef<typeof View>>(null);
  return {
    isFocused,
    resultsRef,
    onFocus: () => setIsFocused(true),
    leave: () => setIsFocused(false),
    onBlur({ nativeEvent }: BlurEvent) {
      const { relatedTarget } = nativeEvent as unknown as { relatedTarget?: unknown };
      const results = resultsRef.current as { contains?: (target: unknown) => boolean } | null;
      if (!relatedTarget || !results?.contains?.(relatedTarget)) setIsFocused(false);
    },
  };
}
export type SearchFocus = ReturnType<typeof useSearchFocus>;
