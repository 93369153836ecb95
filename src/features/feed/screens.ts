import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/feed';
import { FeedScreen } from './FeedScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Feed: () => FeedScreen,
  CreatePublicPost: later,
  CommentsScreen: later,
  LikesScreen: later,
  PostAnalytics: later,
};
