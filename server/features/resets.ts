import type { Context } from '../context.ts';
import type { SyncRecord } from '../schema.ts';
import type { Run } from './records.ts';

/**
 * A reset takes all money and notes of the account. Where it lies between what the device knew and what is stored,
 * and a backup was restored or all was reset again after it, it took nothing of what is there since.
 */
export interface Reset {
  isReset?: boolean;
  /** Whose settings a reset has emptied, though the other ones are of after it. */
  emptied?: 'sent' | 'stored';
}

/** To be asked before the run's players are stored: among them the device tells of its resets and restores. */
export function findReset({ sql }: Context, user: string, { seen }: Run, players: SyncRecord[]): Reset {
  const find = (id: string) => {
    const known = sql.get`SELECT revision, last_updated_at FROM records
      WHERE user_id = ${user} AND kind = 'players' AND id = ${id}`;
    const stored = Number(known?.last_updated_at ?? 0);
    const sent = players.find((player) => player.id === id)?.lastUpdatedAt ?? 0;
    // After a lost answer the same one comes once more.
    return { here: sent === stored ? 0 : sent, elsewhere: Number(known?.revision) > seen ? stored : 0 };
  };
  const [reset, restored] = [find('reset'), find('restored')];
  if (reset.elsewhere && reset.elsewhere < restored.here) return { emptied: 'stored' };
  if (reset.here && reset.here < Math.max(reset.elsewhere, restored.elsewhere)) return { emptied: 'sent' };
  return { isReset: reset.here > 0 };
}
