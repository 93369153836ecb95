/*
 * Builds sessions for the scenes and fills Ann's history with them. The small builders entry,
 * expense and session give each record a random id, while cashGame and tournament take their
 * numbers from a roll function passed in by historyScene. That function has one running state, so
 * adding, removing or moving a single roll changes all later sessions. The finished list is handed
 * over in one bring call.
 */
import { randomUUID } from 'node:crypto';
import { aSession } from '../../src/domain/session/aSession.ts';
import type { Expense, Session, SessionEvent } from '../../src/domain/session/types.ts';
import { toISO } from '../../src/domain/time/index.ts';
import type { Context } from '../context.ts';
import { bring, DAY, HOUR, MINUTE } from './actor.ts';
import { ANN } from './players.ts';

/**
 * Takes the union member with this type, minus the three fields that entry fills in itself.
 */
type EntryOf<Type extends SessionEvent['type']> = Omit<
  Extract<SessionEvent, { type: Type }>,
  'id' | 'type' | 'timestamp'
>;

/**
 * The cast is needed because TypeScript can't match a generic spread to one union member. The
 * fields are still checked through EntryOf.
 */
export const entry = <Type extends SessionEvent['type']>(type: Type, time: number, fields: EntryOf<Type>) =>
  ({ id: randomUUID(), type, timestamp: toISO(time), ...fields }) as unknown as SessionEvent;

export const expense = (
  category: Expense['category'],
  amount: number,
  time: number,
  fields: Partial<Expense> = {},
): Expense => ({
  id: randomUUID(),
  category,
  amount,
  timestamp: toISO(time),
  ...fields,
});

/**
 * The start is kept as an ISO string, createdAt as the plain number.
 */
export const session = (start: number, fields: Partial<Session>): Session =>
  aSession({ id: randomUUID(), environment: 'Live', start: toISO(start), createdAt: start, ...fields });

/** The same numbers at every start, so that tests and screenshots can be compared. */
function dice(seed: number) {
  // For a whole seed from 1 to 2,147,483,646 the state never becomes 0 and each result lies
  // strictly between 0 and 1, so indexes made from it stay in range.
  let state = seed;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

const rooms = [
  { location: 'Harbour Hall, Rotterdam', currency: 'EUR', stakes: ['1/2', '2/5'] },
  { location: 'Canal Street Club, Ghent', currency: 'EUR', stakes: ['1/2', '1/3'] },
  { location: 'Riverside Card Room, Pittsburgh', currency: 'USD', stakes: ['1/3', '2/5'] },
];
const tournaments: [buyin: number, name: string][] = [
  [60, 'Evening Special'],
  [110, 'Club Deepstack'],
  [150, 'Evening Classic'],
  [220, 'Late Night Special'],
  [330, 'Grand Deepstack'],
];
const notes = [
  'Good table, two loose players on my right.',
  'Tired after midnight. Leave earlier next time.',
  'Folded the river twice without a reason.',
  '',
  '',
  '',
];

function cashGame(start: number, roll: () => number): Session {
  // Overall 50% Ghent, 35% Rotterdam and 15% Pittsburgh. The second roll is only used up when the
  // first is 0.5 or more.
  const room = rooms[roll() < 0.5 ? 1 : roll() < 0.7 ? 0 : 2]!;
  const stake = room.stakes[roll() < 0.75 ? 0 : 1]!;
  // A hundred times the second number: 1/2 gives 200, 2/5 gives 500.
  const buyin = 100 * Number(stake.split('/')[1]);
  const hours = 2 + roll() * 5;
  // Rounds to whole five minutes: 3.51 hours are 42.12 steps, so 42, which is 3 hours 30.
  const end = start + Math.round((hours * HOUR) / (5 * MINUTE)) * 5 * MINUTE;
  const isRebuy = roll() < 0.3;
  const expenses = [expense('rebuy', buyin, start)];
  if (isRebuy) expenses.push(expense('rebuy', buyin, start + HOUR, { text: 'Set under set.' }));
  if (roll() < 0.5) expenses.push(expense('food', 10 + Math.round(roll() * 15), start + 2 * HOUR));
  if (roll() < 0.4) expenses.push(expense('tip', 5, end - 10 * MINUTE, { fromStack: true }));
  // Between 0.1 and 2.2 times all buy-ins, in steps of 5. The first buy-in also has the category
  // rebuy, so two of 200 and a roll of 0.5 give 400 * 1.15 = 460.
  const cashout =
    5 *
    Math.round(
      (buyin * expenses.filter(({ category }) => category === 'rebuy').length * (0.1 + roll() * 2.1)) / 5,
    );
  const events = [entry('CASHOUT', end, { amount: cashout })];
  if (hours > 4) events.push(entry('BREAK', start + 2 * HOUR, { minutes: 30 }));
  return session(start, {
    location: room.location,
    currency: room.currency,
    stake,
    game: roll() < 0.85 ? "No Limit Hold'em" : 'Pot Limit Omaha',
    tableSize: 9,
    end: toISO(end),
    expenses,
    events,
    note: notes[Math.floor(roll() * notes.length)],
    keywords: roll() < 0.3 ? 'friends' : undefined,
  });
}

function tournament(start: number, roll: () => number): Session {
  const [buyin, mttName] = tournaments[Math.floor(roll() * tournaments.length)]!;
  const players = 40 + Math.floor(roll() * 160);
  // The power favours good places: among 100 players a roll of 0.5 gives place 36, not 51.
  const place = 1 + Math.floor(roll() ** 1.5 * players);
  const paid = Math.ceil(players * 0.13);
  const entries = roll() < 0.35 ? 2 : 1;
  // The winner of a small field takes a quarter of the prize money, the last paid place twice the buy-in.
  const share = place > paid ? 0 : 0.25 / place ** 1.1;
  // A share of 0 stays 0. With 100 players at 110, place 13 computes to about 147 and is lifted to
  // twice the buy-in, 220.
  const amountCashed = share && 10 * Math.round(Math.max(2 * buyin, players * buyin * 0.9 * share) / 10);
  // The last place leaves after 2 hours, and better places stay up to almost 9.
  const end = start + Math.round((2 + 7 * (1 - place / players)) * 12) * 5 * MINUTE;
  const room = rooms[roll() < 0.6 ? 1 : 0]!;
  return session(start, {
    type: 'Tournament',
    mttName,
    isBounty: false,
    startingStack: 25_000,
    location: room.location,
    currency: room.currency,
    stake: '',
    tableSize: roll() < 0.5 ? 8 : 9,
    end: toISO(end),
    nrOfTournamentPlayers: players,
    tournamentRank: place,
    expenses: Array.from({ length: entries }, (_, index) => expense('rebuy', buyin, start + index * HOUR)),
    events: [entry('BUSTED', end, { amountCashed, finishedPlace: place })],
  });
}

/** Ann's evenings, eight months of them: two in three at cash games. */
export function historyScene(context: Context, days = 240) {
  const roll = dice(20);
  // Midnight in the server's own time zone, as a number.
  const today = new Date(context.now()).setHours(0, 0, 0, 0);
  const sessions: Session[] = [];
  // Steps back 2 to 6 days at a time and stops before yesterday, so no session is still running.
  for (let day = days; day > 1; day -= 2 + Math.floor(roll() * 5)) {
    const start = today - day * DAY + 19 * HOUR + 15 * MINUTE * Math.floor(roll() * 6);
    sessions.push(roll() < 0.66 ? cashGame(start, roll) : tournament(start, roll));
  }
  bring(context, ANN, { sessions });
}
