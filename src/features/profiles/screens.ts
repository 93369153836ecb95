import { later, type Screens } from '@/navigation';

export const screens = {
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
} satisfies Screens;
