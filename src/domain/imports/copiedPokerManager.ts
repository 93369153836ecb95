import { createBreakEvent } from '../session/events.ts';
import type { Session } from '../session/types.ts';
import { readCells } from './csv.ts';
import { createExpense, createSession, keepValid } from './sessions.ts';
import type { FoundSessions } from './types.ts';
import { getRequiredISO, isStake, minutesAfter, readCopiedAmount, readWhole } from './values.ts';

/** The cells of a spreadsheet that doesn't tell the currency. */
export const parsePokerManagerData = (text: string, currency = 'USD'): FoundSessions =>
  keepValid(joinRows(readCells(text, '\t').slice(1)).map((fields) => toSession(fields, currency)));

/** A note that isn't in quotes may go on in the lines below. */
function joinRows(lines: readonly string[][]): string[][] {
  const rows: string[][] = [];
  for (const fields of lines) {
    if (fields.length === 12 || fields.length === 13) {
      rows.push([...fields, ''].slice(0, 13));
      continue;
    }
    const last = rows.at(-1);
    if (!last) throw new Error('These are no rows of the spreadsheet.');
    last[12] += `\n${fields.join(',')}`;
  }
  return rows;
}

function toSession(fields: string[], currency: string): Session {
  const [game, buyin, cashedOut, , from, to, location, pause, kind, stake, players, rank, note = ''] = fields;
  const start = toMoment(from);
  const minutes = readWhole(pause);
  return createSession({
    type: kind === 'Cashgame' ? 'Cashgame' : 'Tournament',
    start,
    end: toMoment(to),
    game: `No Limit ${game === 'Texas Holdem' ? "Texas Hold'em" : game}`,
    stake: isStake(stake) ? stake : '1/1',
    currency,
    location,
    note: note.replace(/^"|"$/g, '').trim(),
    tournamentRank: readWhole(rank) || undefined,
    nrOfTournamentPlayers: readWhole(players) || undefined,
    cashedOut: readCopiedAmount(cashedOut),
    events:
      minutes > 0
        ? [createBreakEvent({ timestamp: minutesAfter(start, 1), minutes, _isMigrated: true })]
        : [],
    expenses: [createExpense('rebuy', readCopiedAmount(buyin), start)],
  });
}

/** "Sat Mar 04 20:15:00 GMT+0100 2023" */
function toMoment(text = ''): string {
  const [, ...parts] = text.trim().split(' ');
  const moment = parts.join(' ').replace(/(GMT[+-]\d\d):/, '$1');
  return new Date(getRequiredISO(moment, { format: "MMM dd HH:mm:ss 'GMT'xx yyyy" })).toISOString();
}
