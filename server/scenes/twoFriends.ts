import type { Context } from '../context.ts';
import { createAccount } from '../features/identity.ts';

/** Ann and Bob, who have accounts and nothing else. */
export async function twoFriends(context: Context) {
  await createAccount(context, {
    email: 'ann@example.org',
    password: 'secret',
    handle: 'ann',
    name: 'Ann Archer',
  });
  await createAccount(context, {
    email: 'bob@example.org',
    password: 'secret',
    handle: 'bob',
    name: 'Bob Baker',
  });
}
