import type { ApolloCache, Reference } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import {
  FeedDocument,
  type PostFragmentFragment as Post,
  type PostInputType,
  PublicFeedDocument,
  StoriesDocument,
  useCreatePostMutation,
  useEditPostMutation,
} from '@/api/operations';
import { sources } from '@/domain/sources';
import { FEED_LIMIT } from '@/views/post';
import { storiesVariables } from '../stories/useStories';

/** On top of both feeds, as far as they were loaded. */
function showFirst(cache: ApolloCache, { id }: Post) {
  const __ref = cache.identify({ __typename: 'Post', id })!;
  const item = { __typename: 'PostItem', type: 'POST', referenceId: id, post: { __ref } };
  const add = (items: unknown) => [
    item,
    ...(items as { post?: Reference }[]).filter(({ post }) => post?.__ref !== __ref),
  ];
  cache.modify({ fields: { feed: add, publicFeed: add } });
}

const firstPage = { input: { offset: 0, limit: FEED_LIMIT } };
const showingPosts = [
  { query: StoriesDocument, variables: storiesVariables },
  { query: FeedDocument, variables: firstPage },
  { query: PublicFeedDocument, variables: firstPage },
];

/** Whoever has no profile yet has a story all the same. */
const ownStory = { input: { limit: 1, includeSuggested: false } };

/** The server's clock may differ from the phone's. */
const CLOCK_DIFFERENCE = 5 * 60_000;

/** The first try to send a post. */
export interface FirstTry {
  text: string;
  at: number;
  /** Posts with these very words that were there before it. */
  known: readonly string[];
}

/** Sends a new post, and fails when it didn't arrive. A form that was left and opened again goes on with its first try. */
export function useCreatePost(begun?: FirstTry) {
  const client = useApolloClient();
  const [createPost] = useCreatePostMutation({
    update: (cache, { data }) => data && showFirst(cache, data.createPost),
    refetchQueries: showingPosts,
  });
  const [tries] = useState(() => ({ first: begun }));

  const findKnown = (text: string) =>
    Object.values(
      client.cache.extract() as Record<string, { __typename?: string; id?: string; text?: string }>,
    )
      .filter((record) => record.__typename === 'Post' && record.text === text)
      .map(({ id = '' }) => id);

  /** An earlier try may have arrived, and only its answer got lost. */
  async function findSent({ text, imgUris }: PostInputType, { at, known }: FirstTry) {
    const { data } = await client.query({
      query: StoriesDocument,
      variables: ownStory,
      fetchPolicy: 'network-only',
    });
    return data?.stories
      .find(({ isSelf }) => isSelf)
      ?.items.flatMap(({ item }) => (item.__typename === 'PostItem' ? [item.post] : []))
      .find(
        (post) =>
          !known.includes(post.id) &&
          post.createdAt > at - CLOCK_DIFFERENCE &&
          post.text === text &&
          String(post.imgUris) === String(imgUris),
      );
  }
  const send = async (input: PostInputType) => {
    const { text } = input;
    if (tries.first?.text === text) {
      const sent = await findSent(input, tries.first);
      if (sent) return showFirst(client.cache, sent);
    } else tries.first = { text, at: sources.now(), known: findKnown(text) };
    await createPost({ variables: { input } });
  };
  return { send, tries };
}

/** All screens draw the one record that the answer changes. */
export const useEditPost = useEditPostMutation;
