import type { ComponentType } from 'react';
import { useElapsed } from '@/ui/misc';

/** Keeps work that can wait out of the start: the component is mounted `delay` ms later. */
export function withDelay<Props extends object>(
  Component: ComponentType<Props>,
  { delay }: { delay: number },
): ComponentType<Props> {
  const Delayed = (props: Props) => (useElapsed(delay) ? <Component {...props} /> : null);
  Delayed.displayName = `withDelay(${Component.displayName || Component.name || 'Component'})`;
  return Delayed;
}
