/*
 * Places the schedule and its calendar. The day and stop pages belong to the three social tabs and
 * to the calendar's own stack, so they open in either.
 */
import type { PlayingDayFragmentFragment as PlayingDay } from '@/api/operations';
import type { Day } from '@/domain/schedule';
import { within } from './stacks';

const page = within('SocialStack', 'HomeStack', 'MyScheduleStack', 'CalendarStack');

type DayParams = { day: PlayingDay; linkToFestival?: boolean };

export const routes = {
  MyScheduleScreen: within('MyScheduleStack')(),
  Calendar: within('CalendarStack')(),
  TournamentDayScreen: page<DayParams>(),
  TournamentStopScreen: page<{
    tournamentStopReference: string;
    /** Where the festival is. */
    selectedDate?: Day;
    /**
     * The complete params of the day screen, not just a reference.
     */
    tournamentDayScreen?: DayParams;
  }>(),
};
