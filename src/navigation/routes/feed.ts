/*
 * Places the feed within the social, home and schedule tabs, while writing a post, comments, likes
 * and analytics open above them.
 */
import type {
  PostFragmentFragment as Post,
  PostAnalyticsInput,
  PublicSessionFragmentFragment as PublicSession,
  SingleEventPublicSessionFragmentFragment as SingleEventPublicSession,
} from '@/api/operations';
import { above, socialPage } from './stacks';

export const routes = {
  Feed: socialPage<{ deeplinkInput?: string } | undefined>(),
  CreatePublicPost: above<{ postToEdit?: Post } | undefined>(),
  CommentsScreen: above<{
    sessionId?: string;
    targetId?: string;
    postId?: string;
    showPost?: boolean;
    session?: PublicSession | SingleEventPublicSession;
    post?: Post;
    /**
     * A function among the params: it can't be serialised, and the screen must cope without it.
     */
    onClose?: () => void;
  }>(),
  LikesScreen: above<{ sessionId?: string; targetId?: string; postId?: string }>(),
  PostAnalytics: above<PostAnalyticsInput>(),
};
