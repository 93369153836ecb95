import type { WatchQueryFetchPolicy } from '@apollo/client';
import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { useMemo } from 'react';
import { sources } from '@/domain/sources';
import { useToday } from '@/state/useToday';
import { useAuthContext } from '../auth';
import { useUserScheduleQuery } from '../operations';

/** A year back and a year ahead. All that read the schedule ask for this, and all day long for the same. */
export function getScheduleVariables() {
  const now = sources.now();
  return {
    input: {
      fromEpoch: startOfDay(addDays(now, -365)).getTime(),
      toEpoch: endOfDay(addDays(now, 365)).getTime(),
    },
  };
}

/** The tournament days that the signed-in player has marked; nothing before there is an answer. */
export function useMySchedule(fetchPolicy?: WatchQueryFetchPolicy) {
  const { user } = useAuthContext();
  // At midnight the next range begins.
  useToday();
  const { data, loading, refetch, error } = useUserScheduleQuery({
    variables: getScheduleVariables(),
    skip: !user,
    fetchPolicy,
  });
  return useMemo(() => {
    const schedule = data?.userSchedule.days ?? null;
    const playingDays = schedule?.flatMap((day) => day.playingDays) ?? null;
    return { schedule, playingDays, loading, refetch, error };
  }, [data, loading, refetch, error]);
}
