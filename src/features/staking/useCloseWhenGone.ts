import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useHomeNavigation } from '@/navigation';
import { showToast } from '@/ui/toast';

/** Closes the screen once what it shows was deleted, here or on another device. `notice` is for who never saw it. */
export function useCloseWhenGone(isGone: boolean, notice?: string): void {
  const { goBack } = useHomeNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isGone || !isFocused) return;
    goBack();
    if (notice) showToast({ type: 'error', title: notice });
  }, [isGone, isFocused, notice, goBack]);
}
