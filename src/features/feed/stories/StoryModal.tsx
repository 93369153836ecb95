import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { getBlockedUserIds } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { lastKnownEndTimestampOfStoryAtom } from '@/state/storyViews';
import { BottomSheet } from '@/ui/modals';
import { StoryCarousel } from './StoryCarousel';
import { type Story, type StoryItem, sortStories } from './sortStories';
import type { Stories } from './useStories';

export interface StoryModalHandle {
  open: (userId: string, itemIndex: number) => void;
}

interface StoryModalProps {
  ref: Ref<StoryModalHandle>;
  stories: Stories;
  showSuggested?: boolean;
}

interface Showing {
  /** Tells one opening from the next. */
  count: number;
  /** In the order that they had then. */
  held: readonly Story[];
  userId: string;
  itemIndex: number;
}

/** Plays the stories, as large as the screen. */
export function StoryModal({ ref, stories: query, showSuggested }: StoryModalProps) {
  const navigation = useHomeNavigation();
  const blocked = useAppSelector(getBlockedUserIds);
  const [showing, setShowing] = useState<Showing>();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  const show = (held: readonly Story[], userId: string, itemIndex: number) => {
    setShowing((last) => ({ count: (last?.count ?? 0) + 1, held, userId, itemIndex }));
    setIsOpen(true);
  };
  useImperativeHandle(ref, () => ({
    open(userId, itemIndex) {
      const lastKnownEndTimestampOfStory = lastKnownEndTimestampOfStoryAtom.get();
      show(
        sortStories({ query, lastKnownEndTimestampOfStory, hideEmptyStories: true, showSuggested }),
        userId,
        itemIndex,
      );
    },
  }));
  // Whatever was pressed in a story: no other screen opens below it.
  useEffect(() => navigation.addListener('blur', () => setIsOpen(false)), [navigation]);

  const latest = new Map(query.data?.stories.map((story) => [story.user.id, story]));
  const stories = (showing?.held ?? [])
    .filter(({ user }) => !blocked.includes(user.id))
    .map((story) => {
      const now = latest.get(story.user.id);
      return now?.items.length ? now : story;
    });
  const first = stories.findIndex(({ user }) => user.id === showing?.userId);

  const openComments = ({ user, items }: Story, { id, item }: StoryItem) => {
    const onClose = () => {
      // The comments may have been left for somewhere else.
      if (navigation.isFocused())
        show(
          stories,
          user.id,
          items.findIndex((each) => each.id === id),
        );
    };
    close();
    if (item.__typename === 'PostItem') {
      const { post } = item;
      navigation.navigate('CommentsScreen', { postId: post.id, showPost: true, post, onClose });
    } else {
      const { session } = item;
      const targetId = session.events[0]?.id;
      navigation.navigate('CommentsScreen', {
        sessionId: session.id,
        targetId,
        showPost: true,
        session,
        onClose,
      });
    }
  };
  const openProfile = (handle: string) => {
    close();
    navigation.navigate('SocialStack', { screen: 'PublicProfileScreen', params: { handle }, initial: false });
  };
  return (
    <BottomSheet
      fullScreen
      visible={isOpen && first >= 0}
      showing={showing?.count}
      label={say('Stories')}
      backdropOpacity={0}
      onClose={close}
    >
      {showing && first >= 0 && (
        <StoryCarousel
          key={showing.count}
          isOpen={isOpen}
          stories={stories}
          first={first}
          firstItem={showing.itemIndex}
          onClose={close}
          onOpenComments={openComments}
          onOpenProfile={openProfile}
        />
      )}
    </BottomSheet>
  );
}
