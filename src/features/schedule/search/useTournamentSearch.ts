import { useEffect, useMemo, useState } from 'react';
import {
  type CalendarSortMethod,
  type TournamentCalendarInput,
  useTournamentCalendarQuery,
} from '@/api/operations';
import { none } from '@/domain/lists';
import { hasLocationPermission } from '@/state/device';
import { getHidePastFestivals } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { getLocationSafe } from '@/ui/device/location';
import { useSettled } from '@/ui/inputs';

/** Indoors a device may take minutes to find out where it is. */
const PATIENCE = 3000;
const getPositionSoon = () =>
  Promise.race([getLocationSafe(), new Promise<undefined>((done) => setTimeout(done, PATIENCE))]);

export type TournamentSearch = ReturnType<typeof useTournamentSearch>;

/** Festivals by their name: those that run come first, then the next ones, then the past. */
export function useTournamentSearch() {
  const [query, setQuery] = useState('');
  const [sortMethod, setSortMethod] = useState<CalendarSortMethod>('Distance');
  const [input, setInput] = useState<TournamentCalendarInput>();
  const settled = useSettled(query);
  const isLocationAllowed = useAppSelector(hasLocationPermission);
  const hidesPast = useAppSelector(getHidePastFestivals);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once it is allowed, what is near can be told
  useEffect(() => {
    let isOutdated = false;
    getPositionSoon().then((coordinate) => {
      if (!isOutdated) setInput({ includeHidden: false, query: settled, coordinate, sortMethod });
    });
    return () => {
      isOutdated = true;
    };
  }, [settled, sortMethod, isLocationAllowed]);

  const answer = useTournamentCalendarQuery({
    variables: { input: input! },
    skip: !input,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const isAsked = input?.query === settled && input.sortMethod === sortMethod;
  const loading = !isAsked || answer.loading;
  // What was found last stays until there is an answer.
  const found = (answer.data ?? (loading ? answer.previousData : undefined))?.tournamentCalendar;
  const results = useMemo(
    () => (found ? [...found.current, ...found.upcoming, ...(hidesPast ? none : found.past)] : none),
    [found, hidesPast],
  );
  return {
    query,
    setQuery,
    sortMethod,
    setSortMethod,
    results,
    loading,
    error: answer.error,
    /** A failure is told by `error`. */
    refetch: () => answer.refetch().catch(() => undefined),
  };
}
