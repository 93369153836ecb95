import { createBreakEvent } from '../session/events.ts';
import type { Session } from '../session/types.ts';
import { readCells } from './csv.ts';
import { createExpense, createSession, joinGame, keepValid } from './sessions.ts';
import type { FoundSessions } from './types.ts';
import { getRequiredISO, isStake, readCopiedAmount, readWhole } from './values.ts';

/** The app mails its history as text, the cash games and the tournaments each under their heading. */
export function parsePokerIncomeExport(text: string): FoundSessions {
  const lines = text.replace(/\r\n?/g, '\n');
  return keepValid([
    ...readSection(lines, 'Cash Games').map(toCashSession),
    ...readSection(lines, 'Tourneys').map(toTournament),
  ]);
}

/** The rows below the names of the columns, up to the next empty line. */
function readSection(text: string, heading: string): string[][] {
  const start = new RegExp(`${heading}[^\\S\\n]*\\n\\s*\\n`).exec(text);
  if (!start) return [];
  const parts = text.slice(start.index + start[0].length).split(/\n\s*\n/);
  // An empty line between quotes belongs to a note.
  let quotes = 0;
  const end = parts.findIndex((part) => {
    quotes += part.split('"').length - 1;
    return quotes % 2 === 0;
  });
  return readCells(parts.slice(0, end + 1 || undefined).join('\n\n'), ',').slice(1);
}

function toCashSession(fields: string[]): Session | undefined {
  const stake = fields[17];
  return isStake(stake) ? toSession(fields, { type: 'Cashgame', stake }) : undefined;
}

function toTournament(fields: string[]): Session {
  if (fields.length < 16) throw new Error('A tournament is cut off.');
  return toSession(fields, {
    type: 'Tournament',
    stake: '5/10',
    tournamentRank: readWhole(fields[20]) || undefined,
    nrOfTournamentPlayers: readWhole(fields[18]) || undefined,
  });
}

function toSession(fields: string[], kind: Pick<Session, 'type' | 'stake'> & Partial<Session>): Session {
  const start = toDate(fields[0]);
  const minutes = readWhole(fields[3]);
  const game = fields[5] ?? '';
  return createSession({
    ...kind,
    start,
    end: toDate(fields[1]),
    game: game === 'Texas Holdem' ? "No Limit Hold'em" : joinGame(undefined, game),
    currency: 'USD',
    location: fields[7],
    note: fields[11]?.trim(),
    cashedOut: readCopiedAmount(fields[9]),
    events: minutes > 0 ? [createBreakEvent({ timestamp: start, minutes })] : [],
    expenses: [
      createExpense('rebuy', readCopiedAmount(fields[8]), start),
      createExpense('tip', readCopiedAmount(fields[15]), start),
    ].filter(({ amount }) => amount > 0),
  });
}

/** Phones write the time as their region does, and some put a narrow blank before "PM". */
function toDate(text = ''): string {
  const format = text.includes('/') ? 'M/d/yy h:mm a' : 'dd.MM.yy HH:mm';
  return getRequiredISO(text.replace('\u202f', ' '), { format });
}
