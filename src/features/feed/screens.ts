import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/feed';
import { CommentsScreen } from './comments/CommentsScreen';
import { CreatePublicPostScreen } from './composer/CreatePublicPostScreen';
import { FeedScreen } from './FeedScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Feed: () => FeedScreen,
  CreatePublicPost: () => CreatePublicPostScreen,
  CommentsScreen: () => CommentsScreen,
  LikesScreen: later,
  PostAnalytics: later,
};
