import type { Bankroll } from '../money/types.ts';
import type { Session } from '../session/types.ts';
import { sources } from '../sources.ts';
import { type Row, readRows } from './csv.ts';
import { createExpense, createSession, joinGame, keepValid } from './sessions.ts';
import type { ImportResult } from './types.ts';
import {
  cleanStake,
  getCurrencyForCurrencyCode,
  getRequiredISO,
  minutesAfter,
  readAmount,
  readDecimal,
  readWhole,
} from './values.ts';

const format = 'MM/dd/yyyy HH:mm:ss';

/** One name may stand for a bankroll in each of several currencies. */
const getKey = (row: Row) => `${row.Bankroll ?? ''}\n${row['Currency Code']}`;

export function parsePokerAnalytics6(text: string): ImportResult {
  const rows = readRows(text);
  const bankrolls = new Map<string, Bankroll>();
  for (const row of rows) {
    const currency = getCurrencyForCurrencyCode(row['Currency Code']);
    if (bankrolls.has(getKey(row))) continue;
    bankrolls.set(getKey(row), {
      id: sources.newId(),
      name: row.Bankroll ?? '',
      currency,
      initialAmount: 0,
      isDefaultBankroll: false,
      transactions: [],
    });
  }
  return {
    bankrolls: [...bankrolls.values()],
    ...keepValid(rows.map((row) => mapRecord(row, bankrolls.get(getKey(row))!))),
  };
}

function mapRecord(row: Row, { id: bankrollId, currency }: Bankroll): Session {
  const isCash = row.Type === 'Cash Game';
  const start = getRequiredISO(row['Start Date'], { format });
  const end = getRequiredISO(row['End Date'], { format });
  const { buyin, cashedOut } = getAmounts(row, isCash);
  const first = (!isCash && readAmount(row['Entry fee'])) || buyin;
  const tip = readAmount(row.Tips);
  const rest = buyin - first;
  return createSession({
    type: isCash ? 'Cashgame' : 'Tournament',
    environment: row.Live === '1' ? 'Live' : 'Online',
    start,
    end,
    game: joinGame(row.Limit, row.Game),
    stake: cleanStake(row.Blinds || '5/10'),
    ante: readDecimal(row.Ante) || undefined,
    currency,
    bankrollId,
    tableSize: readWhole(row['Table Size']) || 9,
    location: row.Location,
    note: row.Comment,
    tournamentRank: readWhole(row.Position) || undefined,
    cashedOut,
    expenses: [
      createExpense('rebuy', first, start),
      ...(tip ? [createExpense('tip', tip, end, true)] : []),
      ...(rest ? [createExpense('rebuy', rest, minutesAfter(start, 1))] : []),
    ],
  });
}

/** Of online cash games the file may tell no more than the result. */
function getAmounts(row: Row, isCash: boolean): { buyin: number; cashedOut: number } {
  const buyin = readAmount(row.Buyin);
  const cashedOut = readAmount(row['Cashed Out']);
  const net = readAmount(row.Net);
  if (!isCash || row.Live !== '0' || buyin || cashedOut) return { buyin, cashedOut };
  return net < 0 ? { buyin: -net, cashedOut: 0 } : { buyin: 0, cashedOut: net };
}
