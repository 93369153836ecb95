/*
 * Turns a refresh that returns a promise into the `refreshing` flag that the control needs. The
 * flag goes up at once and comes down through a timer, together with the haptic signal if the
 * promise was fulfilled.
 */
import { useEffect, useRef, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { hapticSuccess } from '../buttons';
import { RefreshControl } from './RefreshControl';

interface PullToRefreshProps extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  onAsyncRefresh: () => Promise<unknown>;
  forceLoading?: boolean;
}

/** A short refresh keeps its spinner long enough to be seen. */
export function PullToRefresh({ onAsyncRefresh, forceLoading = false, ...props }: PullToRefreshProps) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a timer still waiting when the list goes away.
  useEffect(() => () => clearTimeout(timer.current), []);

  const refresh = async () => {
    setIsRefreshing(true);
    const begun = performance.now();
    const isSuccess = await onAsyncRefresh().then(
      () => true,
      // The caller knows how to tell of it.
      () => false,
    );
    // Waits for what is left of 500 ms: 380 after a refresh of 120, and 0 after one of 800.
    timer.current = setTimeout(
      () => {
        setIsRefreshing(false);
        if (isSuccess) hapticSuccess();
      },
      Math.max(0, 500 - (performance.now() - begun)),
    );
  };
  // `forceLoading` spins without a pull and outlasts the timer.
  return <RefreshControl {...props} refreshing={isRefreshing || forceLoading} onRefresh={refresh} />;
}
