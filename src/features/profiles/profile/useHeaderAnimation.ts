import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

/** Follows the page's scrolling without waiting for what draws its posts. */
export function useHeaderAnimation() {
  const scrollOffset = useSharedValue(1);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollOffset.set(contentOffset.y);
  });
  return { scrollOffset, scrollHandler };
}
