import { CombinedGraphQLErrors } from '@apollo/client';
import { createLeftBehind } from './leftBehind';

/** What waits for Ann, and a server that refuses some of it. */
async function keep(...times: number[]) {
  const files = new Map<string, string>();
  const leftBehind = createLeftBehind({
    read: async (name: string) => files.get(name),
    write: async (name: string, text: string) => void files.set(name, text),
    remove: async (name: string) => void files.delete(name),
  } as never);
  for (const newLastSyncedAt of times) await leftBehind.keep('ann', { newLastSyncedAt } as never, 5);
  const taken: unknown[] = [];
  const send = (...refused: number[]) =>
    leftBehind.send('ann', async (input, appliedAt) => {
      if (refused.includes(input.newLastSyncedAt)) throw new CombinedGraphQLErrors({ errors: [] });
      taken.push([input, appliedAt]);
    });
  return { ...leftBehind, send, files, taken };
}
const sent = (...times: number[]) => times.map((newLastSyncedAt) => [{ newLastSyncedAt }, 5]);

test('what two sign-outs without a network kept goes out in its order', async () => {
  const { send, taken, files } = await keep(1, 2);
  expect(await send()).toBe(0);
  expect([taken, files.size]).toEqual([sent(1, 2), 0]);
});

test('what the server refuses keeps nothing back, and never follows newer changes', async () => {
  const { send, taken } = await keep(1, 2, 3);
  expect(await send(1, 3)).toBe(1);
  expect(taken).toEqual(sent(2));
  // Nothing newer has reached the server yet.
  await send();
  expect(taken).toEqual(sent(2, 3));

  const other = await keep(1);
  await other.setAside('ann', await other.send(1));
  await other.send();
  // The player's words stay on the device.
  expect([other.taken, [...other.files.keys()]]).toEqual([[], ['refused-ann']]);
  await other.drop('ann');
  expect(other.files.size).toBe(0);
});
