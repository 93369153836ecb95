import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/profiles';
import { PlayersSearchScreen } from './PlayersSearchScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  PublicProfileScreen: later,
  PublicProfileFeedScreen: later,
  PublicSessionScreen: later,
  Followers: later,
  Following: later,
  Watching: later,
  Inbox: later,
  PlayersSearchScreen: () => PlayersSearchScreen,
  CompleteProfile: later,
  FollowingNotificationSettingsScreen: later,
};
