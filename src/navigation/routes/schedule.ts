import type { PlayingDayFragmentFragment as PlayingDay } from '@/api/operations';
import { within } from './stacks';

const page = within('SocialStack', 'HomeStack', 'MyScheduleStack', 'CalendarStack');

type DayParams = { day: PlayingDay; linkToFestival?: boolean };

export const routes = {
  MyScheduleScreen: within('MyScheduleStack')(),
  Calendar: within('CalendarStack')(),
  TournamentDayScreen: page<DayParams>(),
  TournamentStopScreen: page<{
    tournamentStopReference: string;
    selectedDate?: Date;
    tournamentDayScreen?: DayParams;
  }>(),
};
