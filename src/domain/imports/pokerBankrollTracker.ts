import { subMinutes } from 'date-fns/subMinutes';
import {
  mapOldBreakMinutesToBreakEvents,
  mapTournamentCashoutToBustoutEvent,
  migrateCashoutForSession,
  migrateV2ToV3,
} from '../migrations/index.ts';
import type { Bankroll, BankrollTransaction } from '../money/types.ts';
import type { Bounty, Expense, LegacyStaking, Session } from '../session/types.ts';
import { sources } from '../sources.ts';
import { toISO } from '../time/index.ts';
import { type Row, readRows } from './csv.ts';
import { createExpense, joinGame, keepValid } from './sessions.ts';
import type { ImportResult } from './types.ts';
import {
  getCurrencyForCurrencyCode,
  getRequiredISO,
  minutesAfter,
  readAmount,
  readDecimal,
  readWhole,
  share,
} from './values.ts';

/** The file's first line. A spreadsheet program leaves the quotes out and adds a separator for each column. */
const MARKER = /^"?---PBT Bankroll Export---"?[,;\t|]*\s*/;
const TABLES: Record<string, number> = { 'Heads-Up': 2, 'Short-Handed': 6, 'Full-Ring': 9 };

/** The bankroll that the row belongs to. */
const getTag = ({ tags }: Row) => tags || 'Default Bankroll';
const isTransaction = ({ variant }: Row) => variant === 'Deposit/Payout';

export function parsePokerBankrollTracker(text: string): ImportResult {
  const rows = readRows(text.replace(MARKER, ''));
  const transactions = rows.filter(isTransaction);
  const readable = transactions.filter(({ grossprofit }) => /^\s*[+-]?\.?\d/.test(grossprofit ?? ''));
  const bankrolls = getBankrolls(rows, readable);
  const played = rows.filter((row) => !isTransaction(row));
  const { sessions, sessionsFailed } = keepValid(
    played.map((row) => convertSession(row, bankrolls.get(getTag(row))!)),
  );
  return {
    bankrolls: [...bankrolls.values()],
    sessions,
    sessionsFailed: sessionsFailed + transactions.length - readable.length,
  };
}

/** One for each tag, in the currency whose sessions need no exchange. */
function getBankrolls(rows: readonly Row[], transactions: readonly Row[]): Map<string, Bankroll> {
  const currencies = new Map<string, string>();
  for (const row of rows) {
    const tag = getTag(row);
    if (row.exchangerate === '1' && !currencies.has(tag)) currencies.set(tag, row.currency ?? '');
  }
  const bankrolls = new Map<string, Bankroll>();
  for (const name of new Set(rows.map(getTag))) {
    bankrolls.set(name, {
      id: sources.newId(),
      name,
      currency: getCurrencyForCurrencyCode(currencies.get(name) ?? 'USD'),
      initialAmount: 0,
      isDefaultBankroll: false,
      transactions: [],
    });
  }
  for (const row of transactions) bankrolls.get(getTag(row))!.transactions.push(toTransaction(row));
  return bankrolls;
}

function toTransaction({ grossprofit, starttime }: Row): BankrollTransaction {
  const amount = readAmount(grossprofit);
  return {
    id: sources.newId(),
    amount: Math.abs(amount),
    date: getRequiredISO(starttime),
    type: amount < 0 ? 'WITHDRAWAL' : 'DEPOSIT',
  };
}

/** Nothing for a row that can't be read. */
function convertSession(row: Row, bankroll: Bankroll): Session | undefined {
  if (row.variant !== 'Tournament' && row.variant !== 'Cash Game') return;
  try {
    const start = getRequiredISO(row.starttime);
    const session = migrateV2ToV3({
      version: 2,
      id: sources.newId(),
      type: row.variant === 'Tournament' ? 'Tournament' : 'Cashgame',
      environment: 'Live',
      keywords: row.tags,
      location: row.location || undefined,
      note: row.sessionnote,
      mttName: row.mttname || undefined,
      ante: readWhole(row.ante) || undefined,
      start,
      end: getEnd(row),
      limit: row.limit,
      game: row.game ?? '',
      stake: getStake(row),
      currency: row.currency || 'USD',
      tableSize: TABLES[row.tablesize ?? ''] ?? 0,
      cashout: readAmount(row.cashout),
      expenses: getExpenses(row, start),
      bounties: getBounties(row, start),
      breakMinutes: 0,
      hands: [],
      players: [],
      nrOfTournamentPlayers: readWhole(row.player) || undefined,
      tournamentRank: readWhole(row.place) || undefined,
      handsPerHourOverride: readWhole(row.handsperhour) || undefined,
      PBT: getStaking(row),
    });
    return {
      ...[
        mapTournamentCashoutToBustoutEvent,
        mapOldBreakMinutesToBreakEvents,
        migrateCashoutForSession,
      ].reduce((current, migrate) => migrate(current), session),
      game: joinGame(row.limit, row.game),
      bankrollId: bankroll.id,
      exchangeRateOverride: readDecimal(row.exchangerate) || 1,
      exchangeRateOverrideCurrency: bankroll.currency,
    };
  } catch {
    return undefined;
  }
}

/** Breaks are taken out of the time played, and recorded nowhere else. */
const getEnd = ({ endtime, breakminutes }: Row) =>
  endtime ? toISO(subMinutes(getRequiredISO(endtime), Math.trunc(readDecimal(breakminutes)))) : undefined;

function getStake({ smallblind, bigblind, '3rdblind': third }: Row): string {
  const blinds = [readAmount(smallblind) || 1, readAmount(bigblind) || 2, readAmount(third)];
  return blinds.filter((blind) => blind !== 0).join('/');
}

function getStakeMode({
  staking,
  stakingplayer,
  sharesincomings,
  sharesoutgoings,
}: Row): LegacyStaking['stakeMode'] {
  if (staking === 'yes') return stakingplayer ? 'bought' : 'sold';
  return readWhole(sharesincomings) || readWhole(sharesoutgoings) ? 'sold' : 'no-staking';
}

function getStaking(row: Row): LegacyStaking {
  const stakeMode = getStakeMode(row);
  const received = readAmount(row.sharesincomings) || undefined;
  const paid = readAmount(row.sharesoutgoings) || undefined;
  return {
    exchangeRateOverride: readDecimal(row.exchangerate) || 1,
    chipGraph: JSON.parse(row.chipgraph ?? ''),
    updateTimes: JSON.parse(row.chipgraph ?? ''),
    stakeMode,
    stakeIn: stakeMode === 'bought' ? paid : received,
    stakeOut: stakeMode === 'bought' ? received : paid,
  };
}

function getExpenses(row: Row, start: string): Expense[] {
  const at = (minutes: number) => minutesAfter(start, minutes);
  const rebuys = share(readAmount(row.rebuycosts), readDecimal(row.rebuys));
  return [
    createExpense('rebuy', readAmount(row.buyin), start),
    ...rebuys.map((cost) => createExpense('rebuy', cost, at(1))),
    createExpense('addon', readAmount(row.addoncosts), at(2)),
    createExpense('varia', readAmount(row.expenses), at(3)),
    createExpense('varia', readAmount(row.expensesfromstack), at(4), true),
  ].filter(({ amount }) => amount > 0);
}

function getBounties({ bounties }: Row, timestamp: string): Bounty[] {
  const amount = readAmount(bounties);
  return amount > 0 ? [{ timestamp, amount }] : [];
}
