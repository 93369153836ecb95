import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/schedule';

export const screens: ScreensOf<keyof typeof routes> = {
  MyScheduleScreen: later,
  Calendar: later,
  TournamentDayScreen: later,
  TournamentStopScreen: later,
};
