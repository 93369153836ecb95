import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/schedule';
import { TournamentDayScreen } from './festival/TournamentDayScreen';
import { TournamentStopScreen } from './festival/TournamentStopScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  MyScheduleScreen: later,
  Calendar: later,
  TournamentDayScreen: () => TournamentDayScreen,
  TournamentStopScreen: () => TournamentStopScreen,
};
