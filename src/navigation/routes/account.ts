/*
 * Places the login and onboarding screens at the root and the settings pages in `SettingsStack`.
 * The onboarding variant of the login takes the same params but begins with `isOnboarding: true`,
 * is see-through and can't be swiped away.
 */
import { above, noSwipe, seeThrough, within } from './stacks';

const setting = within('SettingsStack');

type LoginParams = { isOnboarding?: boolean; onLoginCompleted?: () => void } | undefined;

export const routes = {
  LoginScreen: above<LoginParams>(),
  LoginScreenOnboarding: above<LoginParams>({
    ...seeThrough,
    ...noSwipe,
    initialParams: { isOnboarding: true },
  }),
  OnboardingScreen: above({ ...seeThrough, ...noSwipe }),

  Settings: setting(),
  ProfileScreen: setting(),
  ResetData: setting(),
  EditGamesScreen: setting(),
  EditLocationsScreen: setting(),
  StatisticsSettingsScreen: setting(),
  CalendarSettingsScreen: setting(),
  HomeScreenSettingsScreen: setting(),
  NotificationSettingsScreen: setting(),
};
