import { Image } from 'expo-image';
import { useEffect, useMemo } from 'react';
import { useAuthContext } from '@/api/auth';
import { useStoriesQuery } from '@/api/operations';
import { getBlockedUserIds } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { isDrawn } from '@/views/post';
import type { Story } from './sortStories';

/** The same question everywhere: the cache keeps one answer to it. */
export const storiesVariables = { input: { limit: 100, includeSuggested: true } };

/** What others and the player told in the last days, without what would only be an empty page. */
export function useStories() {
  const { user } = useAuthContext();
  const blocked = useAppSelector(getBlockedUserIds);
  const { data, loading, error, refetch } = useStoriesQuery({ variables: storiesVariables, skip: !user });
  const shown = useMemo(
    () =>
      data && {
        stories: data.stories.filter((story) => !blocked.includes(story.user.id)).map(withoutEmptyPages),
      },
    [data, blocked],
  );
  useImagePrefetchForStories(shown?.stories);
  return { data: shown, loading, error, refetch };
}
export type Stories = ReturnType<typeof useStories>;

const withoutEmptyPages = (story: Story): Story =>
  story.items.every(({ item }) => isDrawn(item))
    ? story
    : { ...story, items: story.items.filter(({ item }) => isDrawn(item)) };

/** A picture is there when its turn comes. */
function useImagePrefetchForStories(stories: readonly Story[] | undefined) {
  useEffect(() => {
    const uris = (stories ?? [])
      .flatMap(({ items }) => items)
      .flatMap(({ item }) =>
        item.__typename === 'PostItem' ? item.post.imgUris : (item.session.events[0]?.imgUris ?? []),
      )
      .filter(Boolean);
    if (uris.length) Image.prefetch(uris).catch(() => undefined);
  }, [stories]);
}
