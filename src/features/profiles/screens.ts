/*
 * Ties the route names of the profiles feature to their screens, each behind a function that hands
 * back the component without rendering it.
 */
import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/profiles';
import { FollowingNotificationSettingsScreen } from './FollowingNotificationSettingsScreen';
import { FollowerScreen, FollowingScreen } from './FollowScreens';
import { InboxScreen } from './inbox/InboxScreen';
import { PlayersSearchScreen } from './PlayersSearchScreen';
import { PublicProfileFeedScreen } from './profile/PublicProfileFeedScreen';
import { PublicProfileScreen } from './profile/PublicProfileScreen';
import { PublicSessionScreen } from './session/PublicSessionScreen';
import { WatchingScreen } from './watching/WatchingScreen';
import { CompleteProfileScreen } from './wizard/CompleteProfileScreen';

/**
 * The keys are route names and need not match the components: Followers leads to FollowerScreen,
 * CompleteProfile to CompleteProfileScreen. Calls to navigate use the key, so a component can be
 * renamed without touching them, but a key can't.
 */
export const screens: ScreensOf<keyof typeof routes> = {
  PublicProfileScreen: () => PublicProfileScreen,
  PublicProfileFeedScreen: () => PublicProfileFeedScreen,
  PublicSessionScreen: () => PublicSessionScreen,
  Followers: () => FollowerScreen,
  Following: () => FollowingScreen,
  Watching: () => WatchingScreen,
  Inbox: () => InboxScreen,
  PlayersSearchScreen: () => PlayersSearchScreen,
  CompleteProfile: () => CompleteProfileScreen,
  FollowingNotificationSettingsScreen: () => FollowingNotificationSettingsScreen,
};
