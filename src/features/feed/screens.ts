import { later, type Screens } from '@/navigation';

export const screens = {
  Feed: later,
  CreatePublicPost: later,
  CommentsScreen: later,
  LikesScreen: later,
  PostAnalytics: later,
} satisfies Screens;
