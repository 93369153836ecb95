/*
 * Ties the feed's route names to their screens, with keys typed by the route table. Each entry is
 * a function, so a screen's import is read when the entry is called and not while this module
 * loads.
 */
import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/feed';
import { PostAnalyticsScreen } from './analytics/PostAnalyticsScreen';
import { CommentsScreen } from './comments/CommentsScreen';
import { CreatePublicPostScreen } from './composer/CreatePublicPostScreen';
import { FeedScreen } from './FeedScreen';
import { LikesScreen } from './likes/LikesScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Feed: () => FeedScreen,
  CreatePublicPost: () => CreatePublicPostScreen,
  CommentsScreen: () => CommentsScreen,
  LikesScreen: () => LikesScreen,
  PostAnalytics: () => PostAnalyticsScreen,
};
