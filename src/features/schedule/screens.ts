/*
 * Ties the names of the schedule routes to their screens, each wrapped in a function that returns
 * the component, not an element.
 */
import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/schedule';
import { TournamentDayScreen } from './festival/TournamentDayScreen';
import { TournamentStopScreen } from './festival/TournamentStopScreen';
import { MyScheduleScreen } from './planner/MyScheduleScreen';
import { CalendarScreen } from './search/CalendarScreen';

/**
 * The keys are typed by the route table, so names here and there have to match.
 */
export const screens: ScreensOf<keyof typeof routes> = {
  MyScheduleScreen: () => MyScheduleScreen,
  Calendar: () => CalendarScreen,
  TournamentDayScreen: () => TournamentDayScreen,
  TournamentStopScreen: () => TournamentStopScreen,
};
