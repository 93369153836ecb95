import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/profiles';
import { FollowingNotificationSettingsScreen } from './FollowingNotificationSettingsScreen';
import { InboxScreen } from './inbox/InboxScreen';
import { PlayersSearchScreen } from './PlayersSearchScreen';
import { PublicSessionScreen } from './session/PublicSessionScreen';
import { WatchingScreen } from './watching/WatchingScreen';
import { CompleteProfileScreen } from './wizard/CompleteProfileScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  PublicProfileScreen: later,
  PublicProfileFeedScreen: later,
  PublicSessionScreen: () => PublicSessionScreen,
  Followers: later,
  Following: later,
  Watching: () => WatchingScreen,
  Inbox: () => InboxScreen,
  PlayersSearchScreen: () => PlayersSearchScreen,
  CompleteProfile: () => CompleteProfileScreen,
  FollowingNotificationSettingsScreen: () => FollowingNotificationSettingsScreen,
};
