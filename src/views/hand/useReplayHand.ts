/*
 * Gives back a function that tracks the opening of a past hand, then opens its replay page by id.
 */
import { useOpenPage } from '@/navigation';
import { track } from '@/platform/analytics';

export function useReplayHand(): (handId: string) => void {
  const openPage = useOpenPage();
  return (handId) => {
    track('OPEN_PAST_HAND');
    openPage('ReplayHand', { handId });
  };
}
