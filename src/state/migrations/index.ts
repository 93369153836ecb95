import { log } from '@/platform/log';
import type { RootState } from '../types';
import {
  exchangeRateOverrideMigration,
  fromSingleToMultipleBankrollsMigration,
  joinCasinoBalancesMigration,
  migrateHandsToV3Migration,
  migratePackagesToTournamentPercentages,
  migrateStreaksMigration,
} from './records';
import {
  cashgameCashoutMigration,
  dropLeftEnd,
  forgetFilters,
  lastUpdatedAtMigration,
  migrateStakeToStrings,
  sessionDefaultsMigration,
  sessionV1Migration,
  sessionV2Migration,
} from './sessions';
import type { Step } from './steps';

const guarded: [failure: string, step: Step][] = [
  ['SessionV1 migration failed', sessionV1Migration],
  ['SessionV2 migration failed', sessionV2Migration],
  ['session defaults migration failed', sessionDefaultsMigration],
  ['lastUpdatedAt and UUID migration failed', lastUpdatedAtMigration],
];

/** These log and guard themselves. */
const named: Step[] = [
  fromSingleToMultipleBankrollsMigration,
  joinCasinoBalancesMigration,
  exchangeRateOverrideMigration,
  cashgameCashoutMigration,
  migrateStakeToStrings,
  migratePackagesToTournamentPercentages,
  migrateHandsToV3Migration,
  migrateStreaksMigration,
];

/**
 * Brings a tree of any older shape into the present one. Trees carry no version: each step looks whether its
 * work is still to be done, so that a current tree comes back as the very same object.
 */
export function bringUpToDate(tree: RootState): RootState {
  const start = Date.now();
  let current = tree;
  for (const [failure, step] of guarded) {
    try {
      current = step(current);
    } catch (error) {
      log.error(failure, error);
    }
  }
  for (const step of named) current = step(current);
  log.info(`Migration took ${Date.now() - start}ms`);
  return current;
}

/** The same for a stored tree, whose lists start without filters. */
export const migrate = <Tree extends RootState | undefined>(tree: Tree): Tree =>
  tree && (dropLeftEnd(forgetFilters(bringUpToDate(tree))) as Tree);

/** Whether every session came through the migrations. A stored tree that didn't must be left as it is. */
export function areSessionsConverted({ sessions: slice }: Partial<RootState>): boolean {
  if (!slice) return true;
  return Array.isArray(slice.sessions) && slice.sessions.every(({ version }) => version >= 3);
}
