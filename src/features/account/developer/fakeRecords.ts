/*
 * Invents hands, players and sessions for the developer tools and their test. A hand is really
 * played, by a bot at a table of six, and its result is read from the finished game. Players and
 * sessions refer to hands by id only, so the hands are returned beside them and have to be stored
 * along with them. Cards come from a position in ranks and suits that the whole module shares.
 */
import type { Player } from '@/domain/player/types';
import { Bot, Hand } from '@/domain/random-hands';
import type { Expense, Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { dummyPlayers } from '@/state/fixtures';

const GAMES = ["No Limit Hold'em", 'Pot Limit Omaha'];
const VENUES = [
  ...['Bellagio', 'Viage', 'The Wynn', 'Planet Hollywood', 'Ceasars Palace', 'Bicycle, Hollywood'],
  ...['Namur', 'Spa', 'Aria'],
];
const CURRENCIES = ['EUR', 'USD'];
const WORDS = 'river call the turn bluff small pot tired tell fold seat nine value raise thin floor'.split(
  ' ',
);

const DAY = 24 * 60 * 60 * 1000;

/** From 0 to `most`, both included. */
const upTo = (most: number) => Math.floor(Math.random() * (most + 1));
/**
 * The list must not be empty: the index runs from 0 to its last place, and the exclamation mark
 * hides a missing value from the type checker.
 */
const oneOf = <Value>(values: readonly Value[]): Value => values[upTo(values.length - 1)]!;
const times = <Value>(count: number, make: () => Value): Value[] => Array.from({ length: count }, make);
const between = (from: number, to: number) => new Date(from + Math.random() * (to - from)).toISOString();
const lastYear = () => [sources.now() - 365 * DAY, sources.now()] as const;

function write(mostWords: number) {
  // One word is certain, so there is a first letter to capitalise. A limit of 15 gives 1 to 16
  // words.
  const text = times(1 + upTo(mostWords), () => oneOf(WORDS)).join(' ');
  return text[0]!.toUpperCase() + text.slice(1);
}

/** A hand in the form of the app's first years. */
export interface FakeHand {
  id: string;
  hand: Hand['exportable'];
  table: string;
  sb: number;
  bb: number;
  location: string;
  game: string;
  limit: string;
  currency: string;
  heroSeat: number;
  note: string;
  timestamp: string;
  holeCards: number;
  heroProfit: number;
  heroCards: string[];
  heroHandName: string;
  playerIds: string[];
}

const RANKS = 'AKQJT98765432';
const SUITS = 'shcd';
/**
 * Both positions live on between calls and between hands, so each card depends on the one before
 * it.
 */
let rank = 0;
let suit = 0;
/** Two in a row never share a rank or a suit. */
function randomCard(): string {
  // No step is a multiple of 13 here, or of 4 for the suit, so both change every time. From 0 and
  // 0, steps of 5 and 1 lead to 9h.
  rank = (rank + oneOf([5, 8])) % RANKS.length;
  suit = (suit + oneOf([1, 2, 3])) % SUITS.length;
  return RANKS[rank]! + SUITS[suit];
}

function playOut(game: Hand): void {
  const bot = new Bot(game);
  game.do('START');
  // Each round either deals as many cards as the game asks for or lets the bot act. If the game
  // wants neither, the function returns, as the loop would otherwise never end.
  while (!game.state.finished) {
    const { options } = game.state;
    if (options.isDealer) game.do('DEAL', times(options.cards, randomCard));
    else if (options.canPlay) bot.play();
    else return;
  }
}

export function fakeHand(from: number, to: number): FakeHand {
  const [sb, bb] = [2, 5];
  const holeCards = oneOf([2, 4]);
  const game = new Hand({
    ...{ sb, bb, holeCards, limit: 'no' },
    players: times(6, () => ({
      id: sources.newId(),
      startStack: 200,
      cards: times(holeCards, randomCard),
    })),
  });
  playOut(game);
  // Read after the hand is over, because profit and hand name are taken from its final state. Any
  // of the seats can be the hero's.
  const { players } = game.state;
  const heroSeat = upTo(players.length - 1);
  const hero = players[heroSeat]!;
  return {
    ...{ id: sources.newId(), hand: game.exportable, table: 'Full ring', sb, bb, holeCards, heroSeat },
    location: oneOf(VENUES),
    game: oneOf(GAMES),
    limit: 'No limit',
    currency: oneOf(CURRENCIES),
    note: write(15),
    timestamp: between(from, to),
    heroProfit: hero.profit,
    heroCards: hero.cards ?? [],
    heroHandName: hero.handName,
    playerIds: players.map(({ id = '' }) => id),
  };
}

export const randomHands = (count = 1): FakeHand[] => times(count, () => fakeHand(...lastYear()));

/** Each comes with the one hand that they were in. */
export function randomPlayers(max = 10): { players: Player[]; hands: FakeHand[] } {
  // From none to max hands, and one player is made for each, so both lists have the same length.
  const hands = randomHands(upTo(max));
  const players = hands.map(({ id }) => ({
    id: sources.newId(),
    name: oneOf(dummyPlayers).name,
    avatar: String(1 + upTo(40)),
    note: write(75),
    hands: [id],
    tags: [],
  }));
  return { players, hands };
}

interface FakeSessionOptions {
  includeHands?: boolean;
  includePlayers?: boolean;
}

/** Its result and its breaks stand where older versions had them: the migrations take them from there. */
export function fakeSession({ includeHands, includePlayers }: FakeSessionOptions = {}) {
  const opponents = includePlayers ? randomPlayers(1) : { players: [], hands: [] };
  const own = includeHands ? randomHands(2) : [];
  // So that none ends in the future.
  const start = Date.parse(between(sources.now() - 730 * DAY, sources.now() - 3 * DAY));
  // The start lies at least three days back and a session lasts at most three days, so the latest
  // possible end is now.
  const end = Date.parse(between(start, start + 3 * DAY));
  // Times fall between start and end, and an amount may be 0.
  const expense = (category: Expense['category'], most: number): Expense => ({
    ...{ id: sources.newId(), category, amount: upTo(most), timestamp: between(start, end) },
  });
  // Drawn before the session is built, because the rank is drawn from 0 up to this number and so
  // cannot exceed it.
  const nrOfTournamentPlayers = upTo(180);
  const session: Session = {
    version: 3,
    id: sources.newId(),
    start: new Date(start).toISOString(),
    end: new Date(end).toISOString(),
    environment: oneOf(['Live', 'Online']),
    type: oneOf(['Tournament', 'Cashgame']),
    game: oneOf(GAMES),
    stake: oneOf(['1/2', '5/10', '10/20']),
    location: oneOf(VENUES),
    currency: oneOf(CURRENCIES),
    nrOfTournamentPlayers,
    tournamentRank: upTo(nrOfTournamentPlayers),
    tableSize: 2 + upTo(7),
    cashout: upTo(6000),
    breakMinutes: upTo(15),
    expenses: [
      expense('rebuy', 5000),
      ...times(upTo(4), () => expense(oneOf(['rebuy', 'tip', 'food', 'travel']), 100)),
    ],
    hands: own.map(({ id }) => id),
    note: write(75),
    keywords: '',
    bounties: [],
    players: opponents.players.map(({ id }) => id),
  };
  // Own hands go first, in the order of session.hands, then the opponents' hands.
  return { session, hands: [...own, ...opponents.hands], players: opponents.players };
}

/**
 * Called without options, fakeSession adds neither hands nor players, so these sessions refer to
 * no other records and can be stored alone.
 */
export const generateRandomSessions = (count: number): Session[] => times(count, () => fakeSession().session);
