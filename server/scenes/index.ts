import type { Context } from '../context.ts';
import { twoFriends } from './twoFriends.ts';

/** Each sets up players and records on an empty server. */
const scenes: Record<string, (context: Context) => Promise<void>> = { twoFriends };

export async function playScene(name: string, context: Context): Promise<void> {
  const scene = scenes[name];
  if (!scene) throw new Error(`There is no scene "${name}". Known: ${Object.keys(scenes).join(', ')}.`);
  // A store that was kept already has its players.
  if (!context.sql.get`SELECT 1 FROM users`) await scene(context);
}
