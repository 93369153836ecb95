import type { Session } from '@/domain/session/types';
import { topLevelReducer } from '../rootReducer';
import type { RootState } from '../types';
import { Rows } from './rows';

const session = (id: string, note = '') => ({ id, note }) as Session;
const ids = 'abcdefgh'.split('').map((id) => session(id));

function treeOf(sessions: Session[]): RootState {
  const tree = topLevelReducer(undefined, { type: '' });
  return { ...tree, sessions: { ...tree.sessions, sessions } };
}

const [a, b, c, d, e, f, g, h] = ids as [
  Session,
  Session,
  Session,
  Session,
  Session,
  Session,
  Session,
  Session,
];

test.each([
  ['an edit', [a, b, session('c', 'new'), d, e, f, g, h], ['c']],
  ['a new one at the end', [...ids, session('i')], ['i']],
  ['an import in front', [session('x'), session('y'), ...ids], ['x', 'y']],
  ['a removal', [a, b, c, e, f, g, h], ['d']],
  ['one that moves to the end', [a, b, d, e, f, g, h, session('c', 'new')], ['c']],
  [
    'a sync: returned ones first, sent ones marked, deleted ones gone',
    [session('g', 'new'), session('x'), a, c, session('d', 'sent'), e, f, h],
    ['g', 'x', 'b', 'd'],
  ],
])('saving %s writes what changed alone', (_, next, changed) => {
  const rows = new Rows();
  rows.save(treeOf(ids));
  const changes = rows.save(treeOf(next));
  expect([...changes.keys()].sort()).toEqual(changed.map((id) => `sessions/${id}`).sort());
});

test('whatever happens to a list, its rows make the same list again', () => {
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  const disk = new Map<string, string>();
  const rows = new Rows();
  let list: Session[] = [];
  for (let step = 0; step < 2000; step++) {
    list = [...list];
    const at = random(list.length + 1);
    const count = random(4);
    const removed = list.splice(at, count);
    // Edits, moves, new ones, and now and then two with one id.
    const added = removed.map((record) => (random(3) ? session(record.id, `${step}`) : record));
    if (random(3) === 0) added.push(session(`${random(60)}`, `${step}`));
    list.splice(random(2) ? at : random(list.length + 1), 0, ...added.slice(random(8) === 0 ? 1 : 0));

    for (const [key, text] of rows.save(treeOf(list))) {
      if (text === undefined) disk.delete(key);
      else disk.set(key, text);
    }
    if (step % 50 === 0) rows.read([...disk]);
    const stored = new Rows().read([...disk]) as unknown as RootState;
    expect(stored.sessions.sessions).toEqual(list);
  }
  expect(list.length).toBeGreaterThan(20);
});
