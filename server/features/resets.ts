import { marks } from '../../src/domain/player/marks.ts';
import type { Context } from '../context.ts';
import type { SettingsForSync, SyncRecord, SyncSettings } from '../schema.ts';
import { findApplied, type Run } from './records.ts';
import { isUntouched, join, readSettings } from './settingsJoining.ts';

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
  const [reset, restored] = [find(marks.reset), find(marks.restored)];
  if (reset.elsewhere && reset.elsewhere < restored.here) return { emptied: 'stored' };
  if (reset.here && reset.here < Math.max(reset.elsewhere, restored.elsewhere)) return { emptied: 'sent' };
  if (reset.here) return { emptied: 'sent', resetAt: reset.here };
  return reset.elsewhere ? { emptied: 'stored', resetAt: reset.elsewhere } : {};
}

/** Nobody has removed what a reset took: where the other side has it, it was entered after that. */
export function baseAfterReset(
  base: Partial<SettingsForSync> | undefined,
  anew: SettingsForSync,
): Partial<SettingsForSync> {
  const known = new Map(base?.bankrollsState?.bankrolls?.map((bankroll) => [bankroll.id, bankroll]));
  const bankrolls = anew.bankrollsState?.bankrolls?.flatMap(
    (bankroll) => known.get(bankroll.id) ?? (isUntouched(bankroll) ? bankroll : []),
  );
  return { ...base, bankrollsState: { bankrolls }, notepad: undefined, weekStreaks: [] };
}

/**
 * For a reset that the server hears of only now: what was stored then, with what the device had sent itself and got no
 * answer to. A reset leaves venues and presets.
 */
export function findTaken(
  { sql }: Context,
  user: string,
  { seen, resetAt, base }: { seen: number; resetAt: number; base?: Partial<SettingsForSync> },
): Partial<SettingsForSync> {
  const [before, then] = [0, resetAt].map((time) => {
    const known = sql.get`SELECT stored FROM settings_versions AS versions JOIN sync_runs USING (revision)
      WHERE versions.user_id = ${user} AND (revision <= ${seen}
        OR max(synced_at, sent ->> 'lastUpdatedAt', stored ->> 'lastUpdatedAt') <= ${time})
      ORDER BY revision DESC LIMIT 1`;
    return known && readSettings(known.stored);
  });
  if (!base || !then) return base ?? {};
  const { casinoBalancesState, presetsState } = base;
  const taken = join({ base: before, earlier: base, later: then }) as SettingsForSync;
  return { ...taken, casinoBalancesState, presetsState };
}

/**
 * Of the bankrolls that a reset took, only money is left that was entered apart from it. It stays in its own bankroll,
 * from which its device may take it out before it hears of the reset.
 */
export function withoutTaken(
  settings: SyncSettings,
  { base, emptied }: { base?: Partial<SettingsForSync>; emptied: SyncSettings },
): SyncSettings {
  const listOf = (version?: Partial<SettingsForSync>) => version?.bankrollsState?.bankrolls ?? [];
  const before = new Map(listOf(base).map((bankroll) => [bankroll.id, bankroll]));
  const left = new Set(listOf(emptied).map(({ id }) => id));
  const bankrolls = listOf(settings).flatMap((bankroll) => {
    const taken = before.get(bankroll.id);
    if (!taken || left.has(bankroll.id)) return bankroll;
    const known = new Set(taken.transactions?.map(({ id }) => id));
    const transactions = bankroll.transactions?.filter(({ id }) => !known.has(id)) ?? [];
    if (!transactions.length) return [];
    return { ...bankroll, isDefaultBankroll: false, initialAmount: 0, transactions };
  });
  return { ...settings, bankrollsState: { ...settings.bankrollsState, bankrolls } };
}

/** The bankroll that a reset began gives way to the one of its name that is in use. */
export function withoutBegun(settings: SyncSettings): SyncSettings {
  const bankrolls = settings.bankrollsState?.bankrolls ?? [];
  const begun = bankrolls.find(isUntouched);
  const used = bankrolls.find(
    (one) => one !== begun && one.name === begun?.name && one.currency === begun?.currency,
  );
  if (!used) return settings;
  const left = bankrolls.flatMap((one) => {
    if (one === begun) return [];
    return one === used ? { ...one, isDefaultBankroll: true } : one;
  });
  return { ...settings, bankrollsState: { ...settings.bankrollsState, bankrolls: left } };
}
