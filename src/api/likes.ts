import type { ApolloCache, ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { log } from '@/platform/log';
import {
  type AddLikeV2MutationVariables,
  type AddPostLikeMutationVariables,
  GetProfileDocument,
  PostDocument,
  PostLikesInfoDocument,
  PublicSessionDocument,
  SessionSocialInfoDocument,
  useAddLikeV2Mutation,
  useAddPostLikeMutation,
  useDeleteLikeV2Mutation,
  useDeletePostLikeMutation,
} from './operations';
import { refreshQueries } from './refreshQueries';
import { possibleTypes } from './schema';

/** One emoji that a user gave to a post, an event of a session, or a comment. */
export interface Like {
  userId: string;
  targetId: string;
  /** The emoji, or a name that stands for one. */
  type: string;
}

const isOtherThan = (like: Like) => (known: Like) =>
  known.userId !== like.userId || known.targetId !== like.targetId || known.type !== like.type;

type Change = <Known extends Like>(likes: readonly Known[], like: Known) => Known[];
const remove: Change = (likes, like) => likes.filter(isOtherThan(like));
const add: Change = (likes, like) => [...remove(likes, like), like];

const getUserId = (cache: ApolloCache) => cache.readQuery({ query: GetProfileDocument })?.profile.id;

/** Every screen that draws the target shows the change at once. */
function changeLikesOf(cache: ApolloCache, kinds: readonly string[], id: string, like: Like, change: Change) {
  for (const __typename of kinds) {
    cache.modify<{ likes: Like[] }>({
      id: cache.identify({ __typename, id }),
      fields: { likes: (likes) => change(likes as readonly Like[], like) },
    });
  }
}

/** What shows a change before the server has answered. A refused one is taken back by the client. */
const onSession = (change: Change) => ({
  update(cache: ApolloCache, _answer: unknown, { variables }: { variables?: AddLikeV2MutationVariables }) {
    const userId = getUserId(cache);
    if (!userId || !variables) return;
    const { sessionId, targetId, type } = variables.input;
    const like = { __typename: 'SessionLike', userId, targetId, type } as const;
    cache.updateQuery(
      { query: SessionSocialInfoDocument, variables: { input: { sessionId } } },
      (data) =>
        data && {
          ...data,
          sessionSocialInfo: {
            ...data.sessionSocialInfo,
            likes: change(data.sessionSocialInfo.likes, like),
          },
        },
    );
    changeLikesOf(cache, [...possibleTypes.SessionEvent, 'PopulatedSessionComment'], targetId, like, change);
  },
});

const onPost = (change: Change) => ({
  update(cache: ApolloCache, _answer: unknown, { variables }: { variables?: AddPostLikeMutationVariables }) {
    const userId = getUserId(cache);
    if (!userId || !variables) return;
    const { postId, targetId, type } = variables.input;
    const like = { __typename: 'PostLike', userId, targetId, type } as const;
    changeLikesOf(cache, ['Post', 'PopulatedPostComment'], targetId, like, change);
    if (change === add) return;
    cache.updateQuery(
      { query: PostLikesInfoDocument, variables: { input: { postId, targetId } } },
      (data) =>
        data && {
          ...data,
          postLikesInfo: {
            ...data.postLikesInfo,
            likes: data.postLikesInfo.likes.filter(isOtherThan(like)),
          },
        },
    );
  },
});

export const useAddLike = () =>
  useAddLikeV2Mutation({ optimisticResponse: { addLikeV2: true }, ...onSession(add) });
export const useDeleteLike = (options?: Parameters<typeof useDeleteLikeV2Mutation>[0]) =>
  useDeleteLikeV2Mutation({ ...options, optimisticResponse: { deleteLikeV2: true }, ...onSession(remove) });
export const useAddPostLike = () =>
  useAddPostLikeMutation({ optimisticResponse: { addPostLike: true }, ...onPost(add) });
export const useDeletePostLike = () =>
  useDeletePostLikeMutation({ optimisticResponse: { deletePostLike: true }, ...onPost(remove) });

/** A post, an event of a session, or a comment on either. */
export type LikeTarget = { targetId: string } & ({ postId: string } | { sessionId: string });

/** Where only the answer was lost, the reaction stands at the server, and elsewhere. */
async function readAgain(client: ApolloClient, target: LikeTarget) {
  const options = { fetchPolicy: 'network-only' } as const;
  try {
    await ('postId' in target
      ? client.query({ query: PostDocument, variables: { input: { postId: target.postId } }, ...options })
      : client.query({
          query: PublicSessionDocument,
          variables: { input: { id: target.sessionId } },
          ...options,
        }));
    await refreshQueries(client, 'PostCommentsInfo', 'SessionCommentsInfo', 'SessionSocialInfo');
  } catch (error) {
    log.info('What was reacted to could not be read again', error);
  }
}

/** Gives the target a reaction, or takes the viewer's own back. */
export function useChangeLike(target: LikeTarget) {
  const client = useApolloClient();
  const [addLike] = useAddLike();
  const [deleteLike] = useDeleteLike();
  const [addPostLike] = useAddPostLike();
  const [deletePostLike] = useDeletePostLike();
  return async (type: string, isNew: boolean): Promise<void> => {
    // Taken back while it is still on its way, a reaction must not arrive last.
    const context = { turn: `${target.targetId} ${type}` };
    try {
      await ('postId' in target
        ? (isNew ? addPostLike : deletePostLike)({ variables: { input: { ...target, type } }, context })
        : (isNew ? addLike : deleteLike)({ variables: { input: { ...target, type } }, context }));
    } catch (error) {
      void readAgain(client, target);
      throw error;
    }
  };
}
