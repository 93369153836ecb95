import { ApolloClient, ApolloLink, gql, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react';
import { createCache } from '@/api/cache';
import { useFollowUser, useUnfollowUser } from './useFollow';

test('a follow shows wherever the user is held, and counts once however often it is answered', async () => {
  const cache = createCache();
  const found = gql`fragment Found on UserSearchResult { id isFollowedByMe }`;
  const told = gql`fragment Told on User { id isFollowedByMe followerCount }`;
  const bob = { id: 'bob', isFollowedByMe: false };
  cache.writeFragment({ fragment: found, data: { __typename: 'UserSearchResult', ...bob } });
  cache.writeFragment({ fragment: told, data: { __typename: 'User', ...bob, followerCount: 7 } });
  const read = () => [
    cache.readFragment<typeof bob>({ id: 'UserSearchResult:bob', fragment: found })?.isFollowedByMe,
    cache.readFragment<{ followerCount: number }>({ id: 'User:bob', fragment: told })?.followerCount,
  ];

  const link = new ApolloLink(
    () =>
      new Observable((observer) => {
        observer.next({ data: { followUser: true, unfollowUser: true } });
        observer.complete();
      }),
  );
  const client = new ApolloClient({ link, cache });
  const { result } = renderHook(() => ({ follow: useFollowUser()[0], unfollow: useUnfollowUser()[0] }), {
    wrapper: (props) => <ApolloProvider client={client} {...props} />,
  });
  const variables = { input: { id: 'bob' } };
  await act(() => Promise.all([1, 2].map(() => result.current.follow({ variables }))));
  expect(read()).toEqual([true, 8]);
  await act(() => Promise.all([1, 2].map(() => result.current.unfollow({ variables }))));
  expect(read()).toEqual([false, 7]);
});
