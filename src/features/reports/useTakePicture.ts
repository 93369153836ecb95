/*
 * Wraps a capture so that leaving the screen cannot remove the view halfway. A listener holds back
 * the navigation action, and the capture dispatches it at the end, whether it succeeded or failed.
 */
import { type NavigationAction, NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { captureView, type ViewRef } from '@/platform/capture';

/** Takes pictures of what a screen shows. Whoever leaves it meanwhile does so as soon as the picture is taken. */
export function useTakePicture() {
  const navigation = use(NavigationContext);
  const isTaking = useRef(false);
  const way = useRef<NavigationAction>(undefined);
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', (event) => {
        if (!isTaking.current) return;
        event.preventDefault();
        way.current = event.data.action;
      }),
    [navigation],
  );

  return async (view: ViewRef, { name, untilDrawn = 0 }: { name?: string; untilDrawn?: number } = {}) => {
    isTaking.current = true;
    try {
      if (untilDrawn) await new Promise((drawn) => setTimeout(drawn, untilDrawn));
      return await captureView(view, name);
    } finally {
      // Must be cleared before the dispatch, which raises the same event again: with the flag
      // still set, the listener would hold the action back once more.
      isTaking.current = false;
      if (way.current) navigation?.dispatch(way.current);
      way.current = undefined;
    }
  };
}
