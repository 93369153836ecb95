import { type Row, readRows } from './csv.ts';
import { convertToUnvalidatedSession, type ImportableSessionObject } from './customSheet.ts';
import { keepValid } from './sessions.ts';
import type { ImportResult } from './types.ts';

export const parsePokerManager = (text: string): ImportResult => ({
  bankrolls: [],
  ...keepValid(
    readRows(text).map((row) => convertToUnvalidatedSession(recordToImportableSessionObject(row))),
  ),
});

const recordToImportableSessionObject = (row: Row): ImportableSessionObject => ({
  currency_code: 'USD',
  location: row.Location,
  stake: row.Blinds,
  table_size: '9',
  game: row.Game ?? '',
  type: row['Cashgame/Tournament'] === 'Cashgame' ? 'c' : 't',
  is_online: row.Online === 'No' ? '' : 'x',
  start: row['Start Date'],
  end: row['End Date'],
  buyin_amount: row.Buyin,
  cashout: row['Cashed Out'],
  total_break_minutes: row['Time Paused'],
});
