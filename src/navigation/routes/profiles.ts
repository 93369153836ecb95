/*
 * Places profiles, follower lists and the inbox. `keyedBy` gives each handle or user id a screen
 * of its own, so going from one profile to another does not reuse the first one's screen.
 */
import { above, socialPage, within } from './stacks';

export const routes = {
  PublicProfileScreen: socialPage<{ handle: string }>({ keyedBy: ({ handle }) => handle }),
  PublicProfileFeedScreen: socialPage<{ handle: string }>({ keyedBy: ({ handle }) => handle }),
  PublicSessionScreen: socialPage<{ sessionId: string; screenToOpen?: string; targetId?: string }>(),
  Followers: socialPage<{ userId: string }>({ keyedBy: ({ userId }) => userId }),
  Following: socialPage<{ userId: string }>({ keyedBy: ({ userId }) => userId }),
  Watching: socialPage(),
  Inbox: above(),
  PlayersSearchScreen: within('Root', 'SettingsStack')(),
  CompleteProfile: above(),
  FollowingNotificationSettingsScreen: above<{ userId: string }>(),
};
