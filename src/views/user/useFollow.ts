import type { ApolloCache } from '@apollo/client';
import { useFollowUserMutation, useUnfollowUserMutation } from '@/api/operations';

/** The same person is held once as a search found them and once as their profile tells. */
const kinds = ['UserSearchResult', 'User'];

/** Every row and profile of the user shows the change. An answer that comes twice counts once. */
const onAnswer = (isFollowedByMe: boolean) => ({
  update(cache: ApolloCache, _answer: unknown, { variables }: { variables?: { input: { id: string } } }) {
    for (const __typename of kinds) {
      cache.modify<{ isFollowedByMe: boolean; followerCount: number }>({
        id: cache.identify({ __typename, id: variables?.input.id }),
        fields: {
          isFollowedByMe: () => isFollowedByMe,
          followerCount: (count, { readField }) =>
            readField('isFollowedByMe') === isFollowedByMe ? count : count + (isFollowedByMe ? 1 : -1),
        },
      });
    }
  },
});

export const useFollowUser = () => useFollowUserMutation(onAnswer(true));
export const useUnfollowUser = () => useUnfollowUserMutation(onAnswer(false));
