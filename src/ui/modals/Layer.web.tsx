import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LayerProps } from './Layer';

export function Layer({ isCovered, openedAt = Number.NEGATIVE_INFINITY, ...props }: LayerProps) {
  const ref = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    element.inert = isCovered;
    const dropSecondTap = (event: MouseEvent) => {
      if (event.detail > 1 && performance.now() - openedAt < 500) event.stopPropagation();
    };
    element.addEventListener('click', dropSecondTap, true);
    return () => element.removeEventListener('click', dropSecondTap, true);
  }, [isCovered, openedAt]);
  return <View ref={ref as never} pointerEvents="box-none" {...props} aria-hidden={isCovered} />;
}
