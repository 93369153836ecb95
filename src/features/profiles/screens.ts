import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/profiles';

export const screens: ScreensOf<keyof typeof routes> = {
  PublicProfileScreen: later,
  PublicProfileFeedScreen: later,
  PublicSessionScreen: later,
  Followers: later,
  Following: later,
  Watching: later,
  Inbox: later,
  PlayersSearchScreen: later,
  CompleteProfile: later,
  FollowingNotificationSettingsScreen: later,
};
