import type { Session } from '../session/types.ts';
import { type Row, readRows } from './csv.ts';
import { createExpense, createSession, joinGame, keepValid } from './sessions.ts';
import type { ImportResult } from './types.ts';
import { cleanStake, getRequiredISO, hoursAfter, readAmount } from './values.ts';

export const parseBink = (text: string): ImportResult => ({
  bankrolls: [],
  ...keepValid(readRows(text).map(mapRecord)),
});

function mapRecord(row: Row): Session {
  const start = getRequiredISO(row.Date, { format: 'MM/dd/yyyy' });
  const kind = row['Cash/Tourney'] || 'Cash';
  return createSession({
    type: kind === 'Cash' ? 'Cashgame' : 'Tournament',
    environment: row['Live/online'] === 'Online' ? 'Online' : 'Live',
    start,
    end: hoursAfter(start, row.Duration),
    game: joinGame(row['Limit Type'], row['Game Type']),
    stake: cleanStake(row.Stakes || '5/10'),
    currency: 'USD',
    location: row.Location,
    note: row.Comment,
    cashedOut: readAmount(row.Cashout),
    expenses: [createExpense('rebuy', readAmount(row.Buyin), start)],
  });
}
