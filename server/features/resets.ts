import type { Context } from '../context.ts';
import type { SyncRecord } from '../schema.ts';
import { findApplied, type Run } from './records.ts';

/** A reset takes all money and notes that the account had then. One side has heard of it, the other one hasn't. */
export interface Reset {
  /** Whose settings it has emptied. */
  emptied?: 'sent' | 'stored';
  /** When that was, unless a backup was restored or all was reset again after it: it took nothing of those. */
  resetAt?: number;
}

/** To be asked before the run's players are stored: among them the device tells of its resets and restores. */
export function findReset(context: Context, user: string, run: Run, players: SyncRecord[]): Reset {
  const applied = findApplied(context, user, run);
  const find = (id: string) => {
    const known = context.sql.get`SELECT revision, last_updated_at FROM records
      WHERE user_id = ${user} AND kind = 'players' AND id = ${id}`;
    const stored = Number(known?.last_updated_at ?? 0);
    const sent = players.find((player) => player.id === id)?.lastUpdatedAt ?? 0;
    // After a lost answer the same one comes once more.
    return { here: sent === stored ? 0 : sent, elsewhere: Number(known?.revision) > applied ? stored : 0 };
  };
  const [reset, restored] = [find('reset'), find('restored')];
  if (reset.elsewhere && reset.elsewhere < restored.here) return { emptied: 'stored' };
  if (reset.here && reset.here < Math.max(reset.elsewhere, restored.elsewhere)) return { emptied: 'sent' };
  if (reset.here) return { emptied: 'sent', resetAt: reset.here };
  return reset.elsewhere ? { emptied: 'stored', resetAt: reset.elsewhere } : {};
}
