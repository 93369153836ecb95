import { createUnsent } from './unsent';

test('what two sign-outs without a network kept goes out in its order', async () => {
  const files = new Map<string, string>();
  const { keep, send } = createUnsent({
    read: async (name: string) => files.get(name),
    write: async (name: string, text: string) => void files.set(name, text),
    remove: async (name: string) => void files.delete(name),
  } as never);
  for (const newLastSyncedAt of [1, 2]) await keep('ann', { newLastSyncedAt } as never);
  const sent: number[] = [];
  await send('ann', async (input) => sent.push(input.newLastSyncedAt));
  expect([sent, files.size]).toEqual([[1, 2], 0]);
});
