import { screen } from '@testing-library/react';
import { renderInApp } from '../../../../test/render';
import { ProfileHeaderBar } from './ProfileHeaderBar';
import type { User } from './usePublicProfile';

const mockOwn: { data?: object } = {};
jest.mock('@/api/profile', () => ({ useProfile: () => mockOwn }));
jest.mock('@/api/auth', () => ({ useAuthContext: () => ({ user: { uid: 'uid-of-ann' } }) }));

test.each([
  ['one’s own', 'ann', 'Share profile'],
  ['somebody else’s', 'bob', 'Options'],
  ['perhaps one’s own', undefined, 'Share profile'],
])('%s profile offers to block only others', (_whose, ownId, name) => {
  mockOwn.data = ownId ? { profile: { id: ownId } } : undefined;
  renderInApp(<ProfileHeaderBar user={{ id: 'ann' } as User} animatedStyle={{}} onUnfollow={jest.fn()} />);
  screen.getByRole('button', { name });
});
