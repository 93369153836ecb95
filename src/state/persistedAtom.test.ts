import { disks } from '@/platform/record-store/double';
import { createPersistedAtom } from './persistedAtom';

const disk = () => disks.get('interface-values')!;
const settle = () => new Promise((done) => setTimeout(done));

test('a change made before the stored value is known is made to that one', async () => {
  disk().set('seen', '{"ann":1}');
  const seen = createPersistedAtom<Record<string, number>>('seen', {});
  seen.set((all) => ({ ...all, bob: 2 }));
  expect(seen.get()).toEqual({ bob: 2 });
  await settle();
  expect(seen.get()).toEqual({ ann: 1, bob: 2 });
  expect(JSON.parse(disk().get('seen')!)).toEqual({ ann: 1, bob: 2 });
});

test('text that cannot be read leaves the initial value', async () => {
  disk().set('broken', '{');
  const broken = createPersistedAtom('broken', 0);
  const listener = jest.fn();
  broken.subscribe(listener);
  await settle();
  expect(broken.get()).toBe(0);
  broken.set(3);
  expect([listener.mock.calls.length, disk().get('broken')]).toEqual([1, '3']);
});
