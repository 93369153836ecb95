import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/profiles';
import { FollowingNotificationSettingsScreen } from './FollowingNotificationSettingsScreen';
import { InboxScreen } from './inbox/InboxScreen';
import { PlayersSearchScreen } from './PlayersSearchScreen';
import { CompleteProfileScreen } from './wizard/CompleteProfileScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  PublicProfileScreen: later,
  PublicProfileFeedScreen: later,
  PublicSessionScreen: later,
  Followers: later,
  Following: later,
  Watching: later,
  Inbox: () => InboxScreen,
  PlayersSearchScreen: () => PlayersSearchScreen,
  CompleteProfile: () => CompleteProfileScreen,
  FollowingNotificationSettingsScreen: () => FollowingNotificationSettingsScreen,
};
