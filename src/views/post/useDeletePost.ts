import type { Reference, StoreObject } from '@apollo/client';
import type { ModifierDetails } from '@apollo/client/cache';
import { useDeletePostMutation } from '@/api/operations';

type Item = Reference | StoreObject;

/** A deleted post leaves every list that is held, and whoever reads it is told. */
export const useDeletePost = () =>
  useDeletePostMutation({
    update(cache, _answer, { variables }) {
      const id = cache.identify({ __typename: 'Post', id: variables?.input.postId });
      const isGone = (post?: Reference | null) => post?.__ref === id;
      const leave = (items: readonly Item[], { readField }: ModifierDetails) =>
        items.filter((item) => !isGone(readField<Reference>('post', item)));
      cache.modify({
        fields: {
          feed: leave,
          publicFeed: leave,
          profileFeed: leave,
          packageFeed: leave,
          post: (post: Reference | null) => (isGone(post) ? null : post),
        },
      });
    },
  });
