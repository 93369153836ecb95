import { type ComponentType, useEffect, useState } from 'react';

/** Keeps work that can wait out of the start: the component is mounted `delay` ms later. */
export function withDelay<Props extends object>(
  Component: ComponentType<Props>,
  { delay }: { delay: number },
): ComponentType<Props> {
  function Delayed(props: Props) {
    const [isDue, setIsDue] = useState(false);
    useEffect(() => {
      const timer = setTimeout(() => setIsDue(true), delay);
      return () => clearTimeout(timer);
    }, []);
    return isDue ? <Component {...props} /> : null;
  }
  Delayed.displayName = `withDelay(${Component.displayName || Component.name || 'Component'})`;
  return Delayed;
}
