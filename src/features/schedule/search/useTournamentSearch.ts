import { useEffect, useMemo, useState } from 'react';
import { type CalendarSortMethod, useTournamentCalendarQuery } from '@/api/operations';
import { none } from '@/domain/lists';
import type { Position } from '@/platform/location';
import { hasLocationPermission } from '@/state/device';
import { getHidePastFestivals } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { getLocationSafe } from '@/ui/device/location';
import { useSettled } from '@/ui/inputs';

export type TournamentSearch = ReturnType<typeof useTournamentSearch>;

/** Festivals by their name: those that run come first, then the next ones, then the past. */
export function useTournamentSearch() {
  const [query, setQuery] = useState('');
  const [sortMethod, setSortMethod] = useState<CalendarSortMethod>('Distance');
  const hidesPast = useAppSelector(getHidePastFestivals);
  const position = usePosition();
  const isLocating = position === undefined;

  const answer = useTournamentCalendarQuery({
    variables: {
      input: {
        includeHidden: false,
        query: useSettled(query),
        coordinate: position ?? undefined,
        sortMethod,
      },
    },
    skip: isLocating,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const loading = isLocating || answer.loading;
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

const PATIENCE = 3000;

/**
 * Where the player is. Indoors a device may take minutes to find out: `null` says not to wait for it any longer, and
 * what is near follows once it is known.
 */
function usePosition(): Position | null | undefined {
  const isAllowed = useAppSelector(hasLocationPermission);
  const [position, setPosition] = useState<Position | null>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for again once it is allowed
  useEffect(() => {
    const timer = setTimeout(() => setPosition((known) => known ?? null), PATIENCE);
    void getLocationSafe().then((found) => setPosition(found ?? null));
    return () => clearTimeout(timer);
  }, [isAllowed]);
  return position;
}
