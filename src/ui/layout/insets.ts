import { use, useMemo } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, left: 0, right: 0, bottom: 0 };

/** The areas of the status bar, notches and the gesture bar. The same record until one of them changes. */
export function usePaddedSafeAreaInsets(): EdgeInsets {
  const { top, left, right, bottom } = use(SafeAreaInsetsContext) ?? none;
  return useMemo(() => ({ top, left, right, bottom }), [top, left, right, bottom]);
}

/** What a sheet leaves free below its last control. */
export const useModalBottomInset = () => Math.max(24, usePaddedSafeAreaInsets().bottom + 12);
/** What a screen leaves free below its last control. */
export const useScreenBottomInset = () => Math.max(16, usePaddedSafeAreaInsets().bottom + 12);
