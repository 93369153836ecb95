import type { Session } from '../session/types.ts';
import { toDate, toISO } from '../time/index.ts';
import { type Row, readRows } from './csv.ts';
import { createExpense, createSession, keepValid } from './sessions.ts';
import type { ImportResult } from './types.ts';
import { cleanStake, hoursAfter, readAmount } from './values.ts';

export const parseRegroup = (text: string): ImportResult => ({
  bankrolls: [],
  ...keepValid(readRows(text).map(mapRecord)),
});

function mapRecord(row: Row): Session {
  const date = toDate(row.date ?? '');
  if (Number.isNaN(date.getTime())) throw new Error(`Unable to parse ISO "${row.date ?? ''}".`);
  const start = toISO(date);
  const costs = readAmount(row.totalExpenses);
  return createSession({
    type: row.format === 'CASH' ? 'Cashgame' : 'Tournament',
    start,
    end: hoursAfter(start, row.hours),
    game: row.type ?? '',
    stake: cleanStake(`${row.smallBlind ?? ''}/${row.bigBlind ?? ''}`),
    currency: 'USD',
    location: row.location,
    note: row.notes,
    cashedOut: readAmount(row.cashout),
    expenses: [
      createExpense('rebuy', readAmount(row.buyin), start),
      ...(costs > 0 ? [createExpense('varia', costs, start)] : []),
    ],
  });
}
