import { later, type Screens } from '@/navigation';

export const screens = {
  MyScheduleScreen: later,
  Calendar: later,
  TournamentDayScreen: later,
  TournamentStopScreen: later,
} satisfies Screens;
