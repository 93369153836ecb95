import { Mutex } from 'async-mutex';
import { compareWithCalendar, type MarkedDay } from '@/domain/schedule';
import { createCalendar, getCalendars, getEvents, writeEvents } from '@/platform/calendar';
import { log } from '@/platform/log';
import { getScheduleVariables } from './useMySchedule';

interface SyncUser {
  userId: string;
  handle?: string | null;
}

const lock = new Mutex();

const getTitleForCalendar = ({ handle }: SyncUser) => (handle ? `Stackory @${handle}` : 'Stackory');

/** Brings the app's own calendar on the device in line with the schedule. Runs wait for each other. */
export const syncSchedule = (user: SyncUser, days: readonly MarkedDay[]): Promise<void> =>
  lock.runExclusive(async () => {
    try {
      const title = getTitleForCalendar(user);
      const calendar = (await getCalendars()).find((one) => one.title === title);
      // The device tells no events of a hidden calendar: each run would add them all again.
      if (calendar && !calendar.isVisible) return;
      const id = calendar?.id ?? (await createCalendar(title));
      const { fromEpoch, toEpoch } = getScheduleVariables().input;
      const events = await getEvents(id, fromEpoch, toEpoch);
      await writeEvents(id, compareWithCalendar(days, events, fromEpoch, toEpoch));
    } catch (error) {
      log.error('The schedule could not be written into the calendar', error);
      throw error;
    }
  });
