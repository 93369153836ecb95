import type { Session, SessionKind } from '../session/types.ts';
import { type Row, readRows } from './csv.ts';
import { createExpense, createSession, joinGame, keepValid } from './sessions.ts';
import type { FoundSessions } from './types.ts';
import { getRequiredISO, readCopiedAmount, readStake } from './values.ts';

const format = 'MM-dd-yyyy HH:mm';

export function parsePokerJournalData(text: string): FoundSessions {
  const lines = text.split(/\r\n?|\n/);
  return keepValid([
    ...readBlock(lines, '----CASH GAMES----').map((row) => toSession(row, 'Cashgame')),
    ...readBlock(lines, '----TOURNAMENTS----').map((row) => toSession(row, 'Tournament')),
  ]);
}

/** The rows between a marker and the next one. */
function readBlock(lines: readonly string[], marker: string): Row[] {
  const place = lines.findIndex((line) => line.includes(marker));
  if (place < 0) return [];
  const rest = lines.slice(place + 1);
  const end = rest.findIndex((line) => /----(END )?(CASH GAMES|TOURNAMENTS)----/.test(line));
  return readRows(
    rest
      .slice(0, end < 0 ? undefined : end)
      .join('\n')
      .trim(),
  );
}

function toSession(row: Row, type: SessionKind): Session {
  const isCash = type === 'Cashgame';
  if (row.Location === undefined || (isCash && row.Stakes === undefined)) {
    throw new Error('A column is missing.');
  }
  const start = getRequiredISO(row['Date Start'], { format });
  const amounts = [row['Total Buyin'], row['Total Rebuys'], row['Rebuy Total']].map(readCopiedAmount);
  return createSession({
    type,
    start,
    end: getRequiredISO(row['Date End'], { format }),
    game: joinGame(row['Limit Type'], row.Game),
    stake: (isCash && readStake(row.Stakes ?? '')) || '1/1',
    currency: 'USD',
    location: row.Location.trim(),
    note: '',
    tournamentRank: readCopiedAmount(row['Finished Place']) || undefined,
    nrOfTournamentPlayers: readCopiedAmount(row['Player Count']) || undefined,
    cashedOut: readCopiedAmount(isCash ? row['Cashed Out'] : row['Amount Won']),
    expenses: [
      createExpense(
        'rebuy',
        amounts.reduce((total, amount) => total + amount, 0),
        start,
      ),
    ],
  });
}
