import { callInApp } from '../../../test/render';
import type { TweetRoot } from './tweetRoot';
import { useTweetMenu } from './useTweetMenu';

const mockProfiles: Record<string, object> = {
  ann: { id: 'ann', handle: 'ann' },
  nameless: { id: 'nameless', handle: null },
  admin: { id: 'e00000000000000000000005', handle: 'ivy' },
};
let mockViewer: string | undefined;
jest.mock('@/api/profile', () => ({
  useProfile: () => ({ data: mockViewer && { profile: mockProfiles[mockViewer] } }),
}));

const by = (playerId: string) => ({ originalObject: { playerId } as never });
const post = (author: string): TweetRoot => ({ type: 'Post', id: '1', ...by(author) });
const update = (author: string): TweetRoot => ({
  type: 'SessionUpdate',
  sessionId: '1',
  targetId: '2',
  sessionName: '',
  ...by(author),
});

const other = ['Report', 'Show less'];
const edit = () => undefined;
test.each<[viewer: string | undefined, root: TweetRoot, handle: string, menu: string[]]>([
  [undefined, post('ann'), 'ann', other],
  [undefined, post('nameless'), '', other],
  ['nameless', post('other'), '', other],
  ['nameless', post('nameless'), '', ['Edit', 'Delete']],
  ['ann', post('ann'), 'ann', ['Edit', 'Delete']],
  ['ann', update('ann'), 'ann', []],
  ['ann', update('bob'), 'bob', other],
  ['admin', post('ann'), 'ann', [...other, 'View analytics', 'Delete', 'Hide from discover']],
  ['admin', update('ann'), 'ann', [...other, 'View analytics', 'Hide from discover']],
])('%s has a menu for %j', (viewer, root, handle, menu) => {
  mockViewer = viewer;
  const onEdit = root.type === 'Post' ? edit : undefined;
  const options = callInApp(() => useTweetMenu({ root, author: { handle }, onEdit }));
  expect(options.map(({ text }) => text)).toEqual(menu);
});
