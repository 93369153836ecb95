import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/feed';

export const screens: ScreensOf<keyof typeof routes> = {
  Feed: later,
  CreatePublicPost: later,
  CommentsScreen: later,
  LikesScreen: later,
  PostAnalytics: later,
};
