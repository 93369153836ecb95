import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useHomeNavigation } from '@/navigation';

/** Closes the screen once what it shows was deleted, here or on another device. */
export function useCloseWhenGone(isGone: boolean): void {
  const { goBack } = useHomeNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isGone && isFocused) goBack();
  }, [isGone, isFocused, goBack]);
}
