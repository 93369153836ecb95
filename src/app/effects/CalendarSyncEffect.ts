import { useEffect } from 'react';
import { useProfile } from '@/api/profile';
import { syncSchedule, useMySchedule } from '@/api/schedule';
import { getEnableCalendarSync } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { useCalendarPermissions } from '@/state/useCalendarPermissions';

const PAUSE = 1000;

/** Copies the tournament days that the player marks into the device's calendar. */
export function CalendarSyncEffect() {
  const isOn = useAppSelector(getEnableCalendarSync);
  const isAllowed = useCalendarPermissions().status === 'granted';
  const { id, handle } = useProfile().data?.profile ?? {};
  const { playingDays } = useMySchedule('cache-only');

  useEffect(() => {
    if (!isOn || !isAllowed || !id || !playingDays) return;
    // What fails is logged there, and made up for by the next run.
    const sync = () => syncSchedule({ userId: id, handle }, playingDays).catch(() => undefined);
    const timer = setTimeout(sync, PAUSE);
    return () => clearTimeout(timer);
  }, [isOn, isAllowed, id, handle, playingDays]);
  return null;
}
