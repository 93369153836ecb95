/*
 * Connects the route names of the account area with the screens they show. The type is built from
 * the keys of the route table, which ties the two lists together.
 */
import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/account';
import { CalendarSettingsScreen } from './CalendarSettingsScreen';
import { HomeScreenSettingsScreen } from './HomeScreenSettingsScreen';
import { LoginScreen } from './LoginScreen';
import { NotificationSettingsScreen } from './NotificationSettingsScreen';
import { EditGamesScreen, EditLocationsScreen } from './names/EditNamesScreen';
import { OnboardingScreen } from './OnboardingScreen';
import { ProfileScreen } from './ProfileScreen';
import { ResetAppScreen } from './ResetAppScreen';
import { SettingsScreen } from './SettingsScreen';
import { StatisticsSettingsScreen } from './StatisticsSettingsScreen';

/**
 * Each entry is a function that returns the component, not the component itself. The imports above
 * are static all the same, so the screens' modules load together with this table. One login screen
 * serves two routes, and a change to it shows in both.
 */
export const screens: ScreensOf<keyof typeof routes> = {
  LoginScreen: () => LoginScreen,
  LoginScreenOnboarding: () => LoginScreen,
  OnboardingScreen: () => OnboardingScreen,
  Settings: () => SettingsScreen,
  ProfileScreen: () => ProfileScreen,
  ResetData: () => ResetAppScreen,
  EditGamesScreen: () => EditGamesScreen,
  EditLocationsScreen: () => EditLocationsScreen,
  StatisticsSettingsScreen: () => StatisticsSettingsScreen,
  CalendarSettingsScreen: () => CalendarSettingsScreen,
  HomeScreenSettingsScreen: () => HomeScreenSettingsScreen,
  NotificationSettingsScreen: () => NotificationSettingsScreen,
};
