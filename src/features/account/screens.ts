import { later, type Screens } from '@/navigation';

export const screens = {
  LoginScreen: () => require('./LoginScreen').LoginScreen,
  LoginScreenOnboarding: () => require('./LoginScreen').LoginScreen,
  OnboardingScreen: later,
  Settings: () => require('./SettingsScreen').SettingsScreen,
  ProfileScreen: () => require('./ProfileScreen').ProfileScreen,
  ResetData: () => require('./ResetAppScreen').ResetAppScreen,
  EditGamesScreen: () => require('./names/EditNamesScreen').EditGamesScreen,
  EditLocationsScreen: () => require('./names/EditNamesScreen').EditLocationsScreen,
  StatisticsSettingsScreen: () => require('./StatisticsSettingsScreen').StatisticsSettingsScreen,
  CalendarSettingsScreen: () => require('./CalendarSettingsScreen').CalendarSettingsScreen,
  HomeScreenSettingsScreen: () => require('./HomeScreenSettingsScreen').HomeScreenSettingsScreen,
  NotificationSettingsScreen: () => require('./NotificationSettingsScreen').NotificationSettingsScreen,
} satisfies Screens;
