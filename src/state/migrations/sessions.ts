import { distinct, truthy } from '@/domain/lists';
import { convertTableSize, migrateCashoutForSession, migrateSessionToV3 } from '@/domain/migrations';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { captureException } from '@/platform/crash-reports';
import { log } from '@/platform/log';
import { initialFormsState, isUntouched } from '../forms';
import type { CreateCashgameForm, RootState, SessionsState } from '../types';
import { convertRecords, convertSessions, createStateMigration, type Step, withSlices } from './steps';

const sliceOf = (sessions: Session[]): SessionsState => ({
  sessions,
  sessionsV1: [],
  sessionsV2: [],
  appliedFilters: [],
  handFilters: [],
});

/** The oldest trees have a bare list of sessions, and name the table in the settings. */
export const sessionV1Migration: Step = (tree) => {
  const { sessions, settings } = tree;
  const table = convertTableSize(settings?.table);
  return withSlices(tree, {
    sessions: Array.isArray(sessions) ? sliceOf(sessions) : sessions,
    ...(settings && table !== settings.table && { settings: { ...settings, table } }),
  });
};

let hasReportedBreak = false;
/** One report tells enough: they come by the hundred. */
function reportBreak(error: unknown): void {
  if (!hasReportedBreak) {
    log.error('A break could not be read', error);
    captureException(error);
  }
  hasReportedBreak = true;
}

export const forgetFilters: Step = (tree) => {
  const { appliedFilters, handFilters } = tree.sessions ?? {};
  if (!appliedFilters?.length && !handFilters?.length) return tree;
  return { ...tree, sessions: { ...tree.sessions, appliedFilters: [], handFilters: [] } };
};

/**
 * A last day ends with the day. Any other end was left by a timeframe when the player chose a first day: nobody asked
 * for it, and it hides what was played since.
 */
export const dropLeftEnd: Step = (tree) => {
  const filters = tree.statistics?.appliedFilters ?? [];
  const kept = filters.filter((filter) => filter.type !== 'beforeDate' || (filter.date + 1) % 60_000 === 0);
  if (kept.length === filters.length || filters.some(({ type }) => type === 'timeframe')) return tree;
  return { ...tree, statistics: { appliedFilters: kept } };
};

/** Brings all sessions to the present version. */
export const sessionV2Migration: Step = (tree) => {
  const slice = tree.sessions;
  if (!slice?.sessions) return joinLimitsAndGames(tree);
  const sessions = convertRecords(slice.sessions, (session) => migrateSessionToV3(session, reportBreak));
  const { sessionsV1, sessionsV2, appliedFilters, handFilters } = slice;
  const isSettled = sessionsV1?.length === 0 && sessionsV2?.length === 0 && appliedFilters && handFilters;
  if (sessions === slice.sessions && isSettled) return joinLimitsAndGames(tree);
  const filters = { appliedFilters: appliedFilters ?? [], handFilters: handFilters ?? [] };
  return joinLimitsAndGames({ ...tree, sessions: { ...sliceOf(sessions), ...filters } });
};

function joinLimitsAndGames(tree: RootState & { limits?: unknown }): RootState {
  const { limits, ...rest } = tree;
  if (!Array.isArray(limits) || limits.length === 0) return tree;
  const games = distinct((tree.sessions?.sessions ?? []).map(({ game }) => game)).filter(truthy);
  return { ...rest, games: games.length ? games : ["No Limit Hold'em", 'Pot Limit Omaha'] };
}

/** Fills the forms of new sessions from the last one, once. What the player filled in there stays. */
export const sessionDefaultsMigration: Step = (tree) => {
  const { settings, forms } = tree;
  if (forms?.sessionDefaultsMigrated) return tree;
  const last = tree.sessions.sessions.findLast(({ deletedAt }) => !deletedAt);
  const current = { ...initialFormsState, ...forms, sessionDefaultsMigrated: true };
  if (!last) return { ...tree, forms: current };

  // The oldest form kept its values in the settings.
  const isOldest = [settings.location, settings.stake, settings.buyin].some(truthy);
  const takeLast = (old: Partial<CreateCashgameForm> | undefined): CreateCashgameForm => ({
    currency: last.currency ?? old?.currency,
    location: settings.location ?? old?.location,
    stake: settings.stake ?? old?.stake,
    game: last.game ?? "No Limit Hold'em",
    tableSize: (settings.table as number | undefined) ?? old?.tableSize ?? 9,
    buyin: (settings.buyin as number | undefined) ?? old?.buyin,
    isCompleted: false,
  });
  const fill = (name: 'createCashgame' | 'createTournament') => {
    const form = current[name];
    const initial = initialFormsState[name];
    if (!isOldest && !isUntouched(form, initial)) return form;
    const filled = takeLast(forms?.[name]);
    // The bankroll may have given it another currency since that session.
    return isOldest || form.currency === initial.currency ? filled : { ...filled, currency: form.currency };
  };
  return {
    ...tree,
    forms: {
      createCashgame: fill('createCashgame'),
      createTournament: fill('createTournament'),
      createHand: isOldest ? initialFormsState.createHand : current.createHand,
      sessionDefaultsMigrated: true,
    },
  };
};

/** A record without the time of its last change would never be sent. */
export const lastUpdatedAtMigration: Step = (tree) => {
  const now = sources.now();
  const stamp = <Item extends { lastUpdatedAt?: number }>(record: Item): Item =>
    record.lastUpdatedAt ? record : { ...record, lastUpdatedAt: now };
  return withSlices(convertSessions(tree, stamp), {
    ...(tree.hands && { hands: convertRecords(tree.hands, stamp) }),
    ...(tree.players && { players: convertRecords(tree.players, stamp) }),
  });
};

export const cashgameCashoutMigration = createStateMigration({
  name: 'cashgame_cashout_migration',
  migrate: (tree) => convertSessions(tree, migrateCashoutForSession, 'Error migrating session'),
});

export const migrateStakeToStrings = createStateMigration({
  name: 'migrate_stake_to_strings',
  migrate: (tree) =>
    convertSessions(tree, (session) =>
      typeof session.stake === 'string' ? session : { ...session, stake: String(session.stake ?? '') },
    ),
});
