import { isDeepStrictEqual } from 'node:util';
import { findCommonText } from '../../src/domain/text/index.ts';
import type { Context } from '../context.ts';
import type { SettingsForSync, SyncSettings } from '../schema.ts';
import { publishSessions } from './publishing.ts';
import { findApplied, type Run, startRun } from './records.ts';
import { baseAfterReset, findTaken, type Reset, withoutBegun, withoutTaken } from './resets.ts';
import { isUntouched, join, readSettings } from './settingsJoining.ts';

const KEPT_VERSIONS = 100;

/** Stores what the device changed, and answers the settings when they aren't those that it has. */
export function exchangeSettings(
  context: Context,
  user: string,
  { seen, revision, emptied, resetAt, revived }: Run & Reset & { revived: string[] },
  input: SettingsForSync | null | undefined,
): SyncSettings | null {
  const { sql, deviceId } = context;
  const row = sql.get`SELECT id, revision, data FROM records WHERE user_id = ${user} AND kind = 'settings'`;
  const stored: SyncSettings | null = row ? JSON.parse(String(row.data)) : null;
  const isNews = Number(row?.revision) > seen;
  // A device that sends none still has what a revived session had booked.
  const sent = input ?? (stored && isNews && revived.length ? findBase(context, user, { seen }) : undefined);
  if (!sent) return isNews ? stored : null;

  let settings = sent as SyncSettings;
  if (stored && stored.settingsId !== sent.settingsId) {
    settings = joinNewcomers(context, user, { sent: settings, stored });
    if (isDeepStrictEqual(settings, stored)) return stored;
  } else if (stored && (isNews || revived.length)) {
    const known = findBase(context, user, { seen, changedAt: sent.lastUpdatedAt });
    const versions = { base: withoutBookings(known, revived), sent: settings, stored };
    settings = emptied
      ? joinReset(context, user, versions, { seen, emptied, resetAt })
      : joinChanged(versions);
  }
  const data = JSON.stringify(settings);
  sql.run`INSERT OR REPLACE INTO records (user_id, kind, id, revision, last_updated_at, fields, data)
    VALUES (${user}, 'settings', ${settings.settingsId}, ${revision}, ${settings.lastUpdatedAt}, '{}', ${data})`;
  sql.run`INSERT INTO settings_versions VALUES (${user}, ${revision}, ${deviceId}, ${JSON.stringify(sent)}, ${data})`;
  forgetVersions(context, user);
  return isDeepStrictEqual(settings, sent) ? null : settings;
}

interface Versions {
  /** What the device had before it changed them. */
  base?: Partial<SettingsForSync>;
  sent: SyncSettings;
  stored: SyncSettings;
}

/** The device had begun settings of its own before somebody signed in there. */
function joinNewcomers(context: Context, user: string, { sent, stored }: Versions): SyncSettings {
  const base = findNewcomersBase(context, user, sent);
  const all = join({ base, earlier: stored, later: sent }) as SyncSettings;
  const joined = keepPlayed(context, user, sent, all);
  return withDefaultOf(isUnused(context, user, stored) ? sent : stored, joined);
}

/** The default bankroll of that side stays the default, if it is kept. */
function withDefaultOf(side: SyncSettings, joined: SyncSettings): SyncSettings {
  const own = side.bankrollsState?.bankrolls?.find((each) => each.isDefaultBankroll);
  const bankrolls = joined.bankrollsState?.bankrolls ?? [];
  if (!bankrolls.some(({ id }) => id === own?.id)) return joined;
  const chosen = bankrolls.map((each) => ({ ...each, isDefaultBankroll: each.id === own?.id }));
  return { ...joined, bankrollsState: { ...joined.bankrollsState, bankrolls: chosen } };
}

/** The bankroll that an account begins with is nobody's choice while it is neither used nor named. */
function isUnused({ sql }: Context, user: string, { bankrollsState }: SyncSettings): boolean {
  const [begun, ...others] = bankrollsState?.bankrolls ?? [];
  if (!begun || others.length || begun.name !== 'Main Bankroll' || !isUntouched(begun)) return false;
  // Sessions from before there were bankrolls count as played from the default one.
  return !sql.get`SELECT 1 FROM records WHERE user_id = ${user} AND kind = 'sessions'
    AND deleted_at IS NULL AND coalesce(data ->> 'bankrollId', ${begun.id}) = ${begun.id} LIMIT 1`;
}

/** Another device has changed them since this one was last in step. */
function joinChanged({ base, sent, stored }: Versions): SyncSettings {
  const [earlier, later] = [sent, stored].sort((a, b) => a.lastUpdatedAt - b.lastUpdatedAt);
  return join({ base, earlier, later }) as SyncSettings;
}

/** One side was reset. The other one still has what that took, if it took anything. */
function joinReset(
  context: Context,
  user: string,
  { base, ...versions }: Versions,
  { seen, emptied, resetAt }: Reset & { seen: number; emptied: 'sent' | 'stored' },
): SyncSettings {
  const anew = versions[emptied];
  if (!resetAt) {
    const joined = joinChanged({ ...versions, base: baseAfterReset(base, anew) });
    return keepPlayed(context, user, anew, joined);
  }
  const taken = emptied === 'sent' ? findTaken(context, user, { seen, resetAt, base }) : base;
  const other = emptied === 'sent' ? 'stored' : 'sent';
  const left = withoutTaken(versions[other], { base: taken, emptied: anew });
  return withoutBegun(joinChanged({ ...versions, [other]: left, base: taken }));
}

/**
 * Keeps the last ones, and what each device had at its last run: one that lay unused for months goes on from there.
 */
function forgetVersions({ sql }: Context, user: string) {
  sql.run`DELETE FROM settings_versions WHERE user_id = ${user} AND revision <= (
      SELECT revision FROM settings_versions WHERE user_id = ${user}
      ORDER BY revision DESC LIMIT 1 OFFSET ${KEPT_VERSIONS})
    AND revision NOT IN (
      SELECT coalesce(
        (SELECT max(revision) FROM settings_versions WHERE user_id = ${user} AND revision <= known.revision), 0)
      FROM (
        SELECT max(revision) AS revision FROM sync_runs WHERE user_id = ${user} AND device_id <> '' GROUP BY device_id
        UNION SELECT max(seen) FROM sync_runs WHERE user_id = ${user} AND device_id <> '' GROUP BY device_id
      ) AS known)`;
}

/** Sessions that one device deleted, with what they had booked at venues, and that live on by a later change elsewhere. */
export function findRevived(
  { sql }: Context,
  user: string,
  versions: { id?: unknown; data?: unknown }[],
): string[] {
  const deleted = versions.flatMap(({ id, data }) =>
    JSON.parse(String(data)).takesBookings ? String(id) : [],
  );
  return deleted.filter(
    (id) => sql.get`SELECT 1 FROM records
      WHERE user_id = ${user} AND kind = 'sessions' AND id = ${id} AND deleted_at IS NULL`,
  );
}

/** So that these bookings count as added where they still are, not as removed where they are not. */
function withoutBookings(
  base: SettingsForSync | undefined,
  sessionIds: string[],
): SettingsForSync | undefined {
  const balances = base?.casinoBalancesState?.balances;
  if (!balances || !sessionIds.length) return base;
  const revived = new Set(sessionIds);
  const left = balances.map((balance) => ({
    ...balance,
    transactions: balance.transactions?.filter(({ sessionId }) => !revived.has(sessionId ?? '')),
  }));
  return { ...base, casinoBalancesState: { balances: left } };
}

/** What a run was answered that arrives once more. */
export function findAnsweredSettings(
  { sql }: Context,
  user: string,
  { seen, revision }: Run,
  sent: SettingsForSync | null | undefined,
): SyncSettings | null {
  const row = sql.get`SELECT revision, stored FROM settings_versions
    WHERE user_id = ${user} AND revision <= ${revision} ORDER BY revision DESC LIMIT 1`;
  if (!row || (!sent && Number(row.revision) <= seen)) return null;
  const stored: SyncSettings = JSON.parse(String(row.stored));
  return isDeepStrictEqual(stored, sent) ? null : stored;
}

/**
 * What the device had when it changed its settings: those that were stored at the last run whose answer it applied, or
 * what it sent from there. Only a phone and one that was restored from its backup go on from the same run: what was
 * not sent before the backup comes from both.
 */
function findBase(
  context: Context,
  user: string,
  { seen = 0, changedAt = 0 } = {},
): SettingsForSync | undefined {
  const { sql, deviceId } = context;
  // Older apps that ask for everything don't tell what they have applied.
  const last = sql.get`SELECT max(seen) AS seen FROM sync_runs WHERE user_id = ${user} AND device_id = ${deviceId}`;
  const applied = findApplied(context, user, { seen }) || Number(last!.seen);
  const known = sql.get`SELECT iif(revision <= ${applied}, stored, sent) AS data
    FROM settings_versions AS versions JOIN sync_runs USING (revision)
    WHERE versions.user_id = ${user}
      AND (revision <= ${applied} OR (sent_by = ${deviceId} AND seen IN (${seen}, ${applied}))
        OR (${applied} > 0 AND seen = ${applied} AND sent ->> 'lastUpdatedAt' = ${changedAt}))
    ORDER BY revision DESC LIMIT 1`;
  return known && readSettings(known.data);
}

/**
 * A device that signs in brings settings with an id of their own. By this base its choices replace no stored ones, but
 * the money, the notes and the weeks that were played before count as added, so that they join the account.
 */
function findNewcomersBase(context: Context, user: string, sent: SettingsForSync): SettingsForSync {
  const { sql, deviceId } = context;
  const known = sql.get`SELECT sent_by, sent FROM settings_versions
    WHERE user_id = ${user} AND sent ->> 'settingsId' = ${sent.settingsId}
    ORDER BY sent_by = ${deviceId} DESC, revision DESC LIMIT 1`;
  const earlier = known && readSettings(known.sent);
  // The answer to an earlier attempt was lost. A phone that was restored from another one's backup made none.
  if (earlier && known.sent_by === deviceId) return earlier;
  const bankrolls = sent.bankrollsState?.bankrolls ?? [];
  // Older apps keep the text of the account that they sign out of, and bring it again. One line may be a new one.
  const kept = findBase(context, user)?.notepad;
  const notepad = sent.notepad ?? '';
  const isBroughtAgain = kept?.includes('\n') && findCommonText(kept, notepad) === kept;
  return {
    ...sent,
    bankrollsState: sent.bankrollsState && {
      ...sent.bankrollsState,
      bankrolls: bankrolls.filter(isUntouched),
    },
    // What a device doesn't have at all it hasn't removed either.
    casinoBalancesState: sent.casinoBalancesState && { balances: [] },
    presetsState: sent.presetsState && { presets: [] },
    weekStreaks: sent.weekStreaks && [],
    notepad: isBroughtAgain ? kept : findCommonText(earlier?.notepad ?? '', notepad),
  };
}

/**
 * Sessions that were played on a device before it signed in stay in their bankroll, also where no money was entered
 * into it. Where the account has one of that name and currency, they are played from that one.
 */
function keepPlayed(
  context: Context,
  user: string,
  sent: SettingsForSync,
  settings: SyncSettings,
): SyncSettings {
  const { sql } = context;
  const { bankrollsState, presetsState } = settings;
  const bankrolls = bankrollsState?.bankrolls ?? [];
  const own = sent.bankrollsState?.bankrolls?.find(isUntouched);
  if (!own || bankrolls.some(({ id }) => id === own.id)) return settings;
  const played = sql.get`SELECT 1 FROM records WHERE user_id = ${user} AND kind = 'sessions'
    AND deleted_at IS NULL AND data ->> 'bankrollId' = ${own.id} LIMIT 1`;
  if (!played) return settings;

  const namesake = bankrolls.find(({ name, currency }) => name === own.name && currency === own.currency);
  if (!namesake) {
    const added = { ...own, isDefaultBankroll: false };
    return { ...settings, bankrollsState: { ...bankrollsState, bankrolls: [...bankrolls, added] } };
  }
  const revision = startRun(context, user);
  sql.run`UPDATE records SET revision = ${revision}, data = json_set(data, '$.bankrollId', ${namesake.id})
    WHERE user_id = ${user} AND kind = 'sessions' AND data ->> 'bankrollId' = ${own.id}`;
  publishSessions(context, user, revision);
  const presets = presetsState?.presets?.map((preset) =>
    preset.bankrollId === own.id ? { ...preset, bankrollId: namesake.id } : preset,
  );
  return { ...settings, presetsState: presetsState && { ...presetsState, presets } };
}
