import type { ApolloCache, Reference, StoreObject } from '@apollo/client';
import type { ModifierDetails } from '@apollo/client/cache';
import { useApolloClient } from '@apollo/client/react';
import { DeletePostDocument, PostDocument } from '@/api/operations';

type Item = Reference | StoreObject;

/** A deleted post leaves every list that is held, and whoever reads it is told. */
export function forgetPost(cache: ApolloCache, postId: string | undefined) {
  const id = cache.identify({ __typename: 'Post', id: postId });
  const isGone = (post?: Reference | null) => post?.__ref === id;
  const leave = (items: readonly Item[], { readField }: ModifierDetails) =>
    items.some((item) => isGone(readField<Reference>('post', item)))
      ? items.filter((item) => !isGone(readField<Reference>('post', item)))
      : items;
  cache.modify({
    fields: {
      feed: leave,
      publicFeed: leave,
      profileFeed: leave,
      packageFeed: leave,
      post: (post: Reference | null) => (isGone(post) ? null : post),
    },
  });
}

/** For a function that deletes a post, and fails when it is still there. */
export function useDeletePost() {
  const client = useApolloClient();
  return async (postId: string): Promise<void> => {
    const input = { postId };
    try {
      await client.mutate({ mutation: DeletePostDocument, variables: { input } });
    } catch (error) {
      // It may have gone all the same: only the answer was lost, or another device was faster.
      const { data } = await client.query({
        query: PostDocument,
        variables: { input },
        fetchPolicy: 'network-only',
      });
      if (data?.post !== null) throw error;
    }
    forgetPost(client.cache, postId);
  };
}
