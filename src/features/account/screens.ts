import { later, type Screens } from '@/navigation';

export const screens = {
  LoginScreen: () => require('./LoginScreen').LoginScreen,
  LoginScreenOnboarding: () => require('./LoginScreen').LoginScreen,
  OnboardingScreen: later,
  Settings: later,
  ProfileScreen: later,
  ResetData: later,
  EditGamesScreen: later,
  EditLocationsScreen: later,
  StatisticsSettingsScreen: later,
  CalendarSettingsScreen: later,
  HomeScreenSettingsScreen: later,
  NotificationSettingsScreen: later,
} satisfies Screens;
