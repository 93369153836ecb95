import { type ReactNode, useMemo, useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { getShownName } from '@/domain/text';
import { useAtom } from '@/state/persistedAtom';
import { lastKnownEndTimestampOfStoryAtom, lastViewedItemTimestampOfStoryAtom } from '@/state/storyViews';
import { Spinner } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { useAddPost } from '../useAddPost';
import { STORY_AVATAR_SIZE, StoryAvatar } from './StoryAvatar';
import { StoryModal, type StoryModalHandle } from './StoryModal';
import { findFirstUnseen, type Story, sortStories } from './sortStories';
import type { Stories } from './useStories';

interface StoryListProps {
  stories: Stories;
  /** Also of players whom nobody has to follow. */
  showSuggested?: boolean;
  /** Says so while there is nothing to see. */
  enableEmptyState?: boolean;
}

/** The players who have something to tell, in a row. */
export function StoryList({ stories: query, showSuggested = false, enableEmptyState }: StoryListProps) {
  const styles = useStyles();
  const viewer = useRef<StoryModalHandle>(null);
  // Whoever follows a hundred players rarely scrolls to the last: the row is drawn a screen ahead.
  const { width } = useWindowDimensions();
  const [screens, setScreens] = useState(2);
  const drawn = Math.ceil((screens * width) / STORY_AVATAR_SIZE);
  const { onPressAddPost } = useAddPost();
  const [views] = useAtom(lastViewedItemTimestampOfStoryAtom);
  const [lastKnownEndTimestampOfStory] = useAtom(lastKnownEndTimestampOfStoryAtom);
  const { data } = query;
  const stories = useMemo(
    () => sortStories({ query: { data }, lastKnownEndTimestampOfStory, showSuggested }),
    [data, lastKnownEndTimestampOfStory, showSuggested],
  );
  if (!data && query.loading) {
    return (
      <Message>
        <Spinner size="small" />
      </Message>
    );
  }
  if (!data && query.error) return <Message>Error loading stories.</Message>;
  if (!data) return null;

  const followed = stories.filter(({ isSuggested }) => !isSuggested);
  const suggested = stories.filter(({ isSuggested }) => isSuggested);
  const draw = (story: Story) => {
    const firstUnseen = findFirstUnseen(story, views);
    return (
      <StoryAvatar
        key={story.user.id}
        handle={getShownName(story.user.handle, story.user.name)}
        avatarUrl={story.user.avatarUrl}
        hasItems={story.items.length > 0}
        hasNewItems={firstUnseen >= 0}
        isSuggested={story.isSuggested}
        onAddPress={story.isSelf ? onPressAddPost : undefined}
        onPress={() => viewer.current?.open(story.user.id, Math.max(0, firstUnseen))}
      />
    );
  };
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent: { contentOffset } }) =>
          setScreens(Math.max(screens, Math.ceil(contentOffset.x / width) + 2))
        }
      >
        {followed.slice(0, drawn).map(draw)}
        {enableEmptyState && stories.every(({ isSelf }) => isSelf) && (
          <Message>Stories from players you follow will appear here.</Message>
        )}
        {followed.length > 1 && suggested.length > 0 && <View style={styles.separator} />}
        {suggested.slice(0, Math.max(0, drawn - followed.length)).map(draw)}
      </ScrollView>
      <StoryModal ref={viewer} stories={query} showSuggested={showSuggested} />
    </>
  );
}

function Message({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.message}>
      {typeof children === 'string' ? (
        <Text small light>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { gap: 10, paddingHorizontal: 12 },
  message: { height: STORY_AVATAR_SIZE + 28, alignItems: 'center', justifyContent: 'center' },
  separator: {
    width: 1,
    height: STORY_AVATAR_SIZE,
    marginTop: 4,
    backgroundColor: theme.feed.avatar.staleStoryBorder,
  },
}));
