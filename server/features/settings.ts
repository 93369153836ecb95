import { isDeepStrictEqual } from 'node:util';
import { joinMovements, type Movement } from '../../src/domain/money/index.ts';
import { findCommonText, joinTexts } from '../../src/domain/text/index.ts';
import type { Context } from '../context.ts';
import type { SettingsForSync, SyncSettings } from '../schema.ts';
import { publishSessions } from './publishing.ts';
import { copyForOthers, findApplied, type Run, startRun } from './records.ts';
import type { Reset } from './resets.ts';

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
    // The device had begun settings of its own before somebody signed in there.
    const base = findNewcomersBase(context, user, sent);
    settings = keepPlayed(context, user, sent, join({ base, earlier: stored, later: sent }) as SyncSettings);
    if (isDeepStrictEqual(settings, stored)) return stored;
  } else if (stored && (isNews || revived.length)) {
    // Another device has changed them since this one was last in step.
    const known = findBase(context, user, { seen, changedAt: sent.lastUpdatedAt });
    let base: Partial<SettingsForSync> | undefined = withoutBookings(known, revived);
    const versions = { sent: settings, stored };
    if (emptied && resetAt) {
      // The other side still has what was taken.
      if (emptied === 'sent') base = findTaken(context, user, { seen, resetAt, base });
      const other = emptied === 'sent' ? 'stored' : 'sent';
      versions[other] = withoutTaken(versions[other], { base, emptied: versions[emptied] });
    } else if (emptied) {
      base = baseAfterReset(base, versions[emptied]);
    }
    const [earlier, later] = Object.values(versions).sort((a, b) => a.lastUpdatedAt - b.lastUpdatedAt);
    settings = join({ base, earlier, later }) as SyncSettings;
    if (resetAt) settings = withoutBegun(settings);
    else if (emptied) settings = keepPlayed(context, user, versions[emptied], settings);
  }
  const data = JSON.stringify(settings);
  sql.run`INSERT OR REPLACE INTO records (user_id, kind, id, revision, last_updated_at, fields, data)
    VALUES (${user}, 'settings', ${settings.settingsId}, ${revision}, ${settings.lastUpdatedAt}, '{}', ${data})`;
  sql.run`INSERT INTO settings_versions VALUES (${user}, ${revision}, ${deviceId}, ${JSON.stringify(sent)}, ${data})`;
  forgetVersions(context, user);
  return isDeepStrictEqual(settings, sent) ? null : settings;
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
  const left = balances.map((balance) => ({
    ...balance,
    transactions: balance.transactions?.filter(({ sessionId }) => !sessionIds.includes(sessionId ?? '')),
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
 * A device that signs in brings settings with an id of their own. Its choices never replace stored ones, but the
 * money, the notes and the weeks that were played before count as added, so that they join the account.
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

/** Nobody has removed what a reset took: where the other side has it, it was entered after that. */
function baseAfterReset(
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
function findTaken(
  { sql }: Context,
  user: string,
  { seen, resetAt, base }: { seen: number; resetAt: number; base?: Partial<SettingsForSync> },
): Partial<SettingsForSync> {
  const [before, then] = [0, resetAt].map((time) => {
    const known = sql.get`SELECT stored FROM settings_versions
      WHERE user_id = ${user}
        AND (revision <= ${seen} OR max(sent ->> 'lastUpdatedAt', stored ->> 'lastUpdatedAt') <= ${time})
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
function withoutTaken(
  settings: SyncSettings,
  { base, emptied }: { base?: Partial<SettingsForSync>; emptied: SyncSettings },
): SyncSettings {
  const listOf = (version?: Partial<SettingsForSync>) => version?.bankrollsState?.bankrolls ?? [];
  const bankrolls = listOf(settings).flatMap((bankroll) => {
    const find = (version?: Partial<SettingsForSync>) => listOf(version).find(({ id }) => id === bankroll.id);
    const taken = find(base);
    if (!taken || find(emptied)) return bankroll;
    const known = new Set(taken.transactions?.map(({ id }) => id));
    const transactions = bankroll.transactions?.filter(({ id }) => !known.has(id)) ?? [];
    if (!transactions.length) return [];
    return { ...bankroll, isDefaultBankroll: false, initialAmount: 0, transactions };
  });
  return { ...settings, bankrollsState: { ...settings.bankrollsState, bankrolls } };
}

/** The bankroll that a reset began gives way to the one of its name that is in use. */
function withoutBegun(settings: SyncSettings): SyncSettings {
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

/** A new installation begins with one. Its name and currency may have been chosen since. */
const isUntouched = ({ isDefaultBankroll, initialAmount, transactions }: Bankroll) =>
  isDefaultBankroll && !initialAmount && !transactions?.length;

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
  copyForOthers(context, user, 'sessions', revision);
  publishSessions(context, user, revision);
  const presets = presetsState?.presets?.map((preset) =>
    preset.bankrollId === own.id ? { ...preset, bankrollId: namesake.id } : preset,
  );
  return { ...settings, presetsState: presetsState && { ...presetsState, presets } };
}

/** One who has written nothing yet sends no text at all. */
const readSettings = (data: unknown): SettingsForSync => ({ notepad: '', ...JSON.parse(String(data)) });

type Fields = Record<string, unknown>;
const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

interface Versions<Value> {
  base: Value;
  earlier: Value;
  later: Value;
}

/**
 * Joins what two devices made of `base`, apart from each other. All bankrolls and casino balances stand in the
 * settings, so neither may undo the other's entries; only where both changed one value does the later win.
 */
function join({ base, earlier, later }: Versions<unknown>, name = ''): unknown {
  if (isDeepStrictEqual(later, base)) return earlier;
  if (isDeepStrictEqual(earlier, base)) return later;
  if (Array.isArray(earlier) && Array.isArray(later)) {
    const [common, added] = joinLists({ base: Array.isArray(base) ? base : [], earlier, later });
    // Each may have removed what the other kept. There is always a bankroll, which both must know.
    if (name === 'bankrolls' && !common.length && !added.length) return later;
    const joined = [...common, ...added];
    // Balances are worked out from the newest movement backwards; all other lists grow at their end.
    if (name === 'transactions') {
      const entries = new Map(joined.map((entry) => [keyOf(entry), entry]));
      const pick = (list: unknown[]) => list.flatMap((entry) => entries.get(keyOf(entry)) ?? []);
      return joinMovements({ earlier: pick(earlier) as Movement[], later: pick(later) as Movement[] });
    }
    return name === 'balances' ? moveAlong(base as Balance[] | undefined, joined as Balance[]) : joined;
  }
  if (name === 'notepad') {
    const texts = { earlier: String(earlier ?? ''), later: String(later ?? '') };
    return joinTexts({ base: base as string | undefined, ...texts });
  }
  if (!isFields(earlier) || !isFields(later)) return later;
  const before = isFields(base) ? base : {};
  const names = Object.keys({ ...earlier, ...later });
  return Object.fromEntries(
    names.map((each) => [
      each,
      join({ base: before[each], earlier: earlier[each], later: later[each] }, each),
    ]),
  );
}

type Bankroll = NonNullable<NonNullable<SyncSettings['bankrollsState']>['bankrolls']>[number];
type Balance = NonNullable<NonNullable<SyncSettings['casinoBalancesState']>['balances']>[number];

/**
 * Money that one device moved to another venue, with its session, leaves the old one. It takes along what the other
 * device corrected there.
 */
function moveAlong(base: Balance[] = [], joined: Balance[]): Balance[] {
  const list = (balances: Balance[]) =>
    balances.flatMap(({ id, transactions }) =>
      (transactions ?? []).map((booked) => ({ place: `${id} ${booked.id}`, booked })),
    );
  const before = new Map(list(base).map(({ place, booked }) => [place, booked]));
  const pick = (isOld: boolean) =>
    new Map(
      list(joined)
        .filter(({ place }) => before.has(place) === isOld)
        .map((entry) => [entry.booked.id, entry]),
    );
  const [old, moved] = [pick(true), pick(false)];
  return joined.map((balance) => ({
    ...balance,
    transactions: balance.transactions?.flatMap((booked) => {
      const left = old.get(booked.id);
      if (!left || !moved.has(booked.id)) return booked;
      if (left.booked === booked) return [];
      return join({ base: before.get(left.place), earlier: left.booked, later: booked }) as typeof booked;
    }),
  }));
}

const keyOf = (entry: unknown) => (isFields(entry) && entry.id) || JSON.stringify(entry);

/** Another bankroll became the default one: that brings back none that was deleted elsewhere. */
const contentOf = (entry: unknown) => (isFields(entry) ? { ...entry, isDefaultBankroll: undefined } : entry);

/** What both have, and what only one of them has and the other didn't remove. */
function joinLists({ base, earlier, later }: Versions<unknown[]>): [unknown[], unknown[]] {
  const find = (list: unknown[], entry: unknown) => list.find((each) => keyOf(each) === keyOf(entry));
  const missing = (list: unknown[], from: unknown[]) =>
    list.filter(
      (entry) => !find(from, entry) && !isDeepStrictEqual(contentOf(find(base, entry)), contentOf(entry)),
    );
  const common = later
    .filter((entry) => find(earlier, entry))
    .map((entry) => join({ base: find(base, entry), earlier: find(earlier, entry), later: entry }));
  return [common, [...missing(earlier, later), ...missing(later, earlier)]];
}
