import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LayerProps } from './Layer';

const layer = '[data-layer]';

/** The focus goes to what covers a layer, and back to where it was. */
export function Layer({ isCovered, openedAt = Number.NEGATIVE_INFINITY, isLeaving, ...props }: LayerProps) {
  const ref = useRef<HTMLElement>(null);
  const wasCovered = useRef(isCovered);
  const left = useRef<HTMLElement>(undefined);
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    const remember = ({ target }: FocusEvent) => {
      left.current = target as HTMLElement;
    };
    element.addEventListener('focusin', remember);
    return () => element.removeEventListener('focusin', remember);
  }, []);
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    element.inert = isCovered;
    if (isCovered === wasCovered.current) return;
    wasCovered.current = isCovered;
    const focused = document.activeElement;
    // A tab bar beside the layers keeps the focus.
    const isBeside = focused?.closest(layer) === element.parentElement?.closest(layer);
    if (isBeside && !focused?.matches(`body, ${layer}`)) return;
    // A menu may have led on to a screen that covers the place now.
    const canReturn = left.current?.isConnected && !left.current.closest('[inert]');
    if (!isCovered && canReturn) left.current?.focus({ preventScroll: true });
    else if (!isCovered || focused === document.body || element.contains(focused)) focusTop();
  }, [isCovered]);
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    const dropSecondTap = (event: MouseEvent) => {
      if (event.detail > 1 && performance.now() - openedAt < 500) event.stopPropagation();
    };
    element.addEventListener('click', dropSecondTap, true);
    return () => element.removeEventListener('click', dropSecondTap, true);
  }, [openedAt]);
  return (
    <View
      ref={ref as never}
      pointerEvents="box-none"
      {...props}
      {...{ dataSet: { layer: isLeaving ? 'leaving' : '' } }}
      aria-hidden={isCovered}
    />
  );
}

/** A sheet as a whole, or a screen's title: there a reader begins. */
function focusTop() {
  const staying = document.querySelectorAll<HTMLElement>('[data-layer=""]');
  const top = [...staying].findLast((each) => !each.closest('[inert], [data-layer=leaving]'));
  const first = top?.querySelector<HTMLElement>('[role=dialog], [role=heading], h1') ?? top;
  if (!first) return;
  first.tabIndex = -1;
  first.style.outline = 'none';
  first.focus({ preventScroll: true });
}
