import type { Context } from '../context.ts';
import { conversationScene } from './conversations.ts';
import { festivalScene } from './festivals.ts';
import { friendsScene } from './friends.ts';
import { players, twoFriends } from './players.ts';
import { historyScene } from './sessions.ts';
import { stakingScene } from './staking.ts';

type Step = (context: Context) => void | Promise<void>;

/** Each sets up players and records on an empty server, step by step. Times count from its start. */
const scenes: Record<string, Step[]> = {
  twoFriends: [twoFriends],
  longHistory: [players, (context) => historyScene(context, 1000)],
  festival: [players, festivalScene],
  conversations: [players, conversationScene],
  staking: [players, stakingScene],
  fullHouse: [players, historyScene, festivalScene, friendsScene, stakingScene, conversationScene],
};

export async function playScene(name: string, context: Context): Promise<void> {
  const steps = scenes[name];
  if (!steps) throw new Error(`There is no scene "${name}". Known: ${Object.keys(scenes).join(', ')}.`);
  const { sql } = context;
  // Whole or not at all, also when it is stopped half-way or another server begins with the same store.
  sql.run`BEGIN IMMEDIATE`;
  try {
    // A store that was kept already has its players.
    if (!sql.get`SELECT 1 FROM users`) for (const step of steps) await step(context);
    sql.run`COMMIT`;
  } catch (error) {
    sql.run`ROLLBACK`;
    throw error;
  }
}
