import { useAuthContext } from '@/api/auth';
import { catchUp } from '@/api/sync';
import { useBusy } from '@/ui/buttons';
import { useSteadyCallback } from '@/ui/misc/useSteadyCallback';

/**
 * Does something about a package only once it knows what was sold with another phone, where there is a network.
 * Waits for other news as well.
 */
export function useCaughtUp(act: () => void, getNews: () => Promise<unknown>[] = () => []) {
  const { user } = useAuthContext();
  const actNow = useSteadyCallback(act);
  const { isBusy, oneAtATime } = useBusy();
  const start = oneAtATime(async () => {
    await catchUp(...getNews());
    // What came has to reach the screen.
    await new Promise((done) => setTimeout(done));
    actNow();
  });
  return { isBusy, start: user ? () => void start() : act };
}
