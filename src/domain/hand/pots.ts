/*
 * Works out from the actions of a hand what each player paid, which pots that makes and who is
 * paid from them. Actions are split by street, the highest amount per street gives a player's
 * investment, and `getPots` cuts those totals into layers at every all-in.
 * `getPotSizesAndContestants` and `getWinnings` both build on these layers, so what is displayed
 * and what is paid follow the same division. Everything is derived anew on each call, and the hand
 * is left unchanged.
 */
import { sumChips } from './amounts.ts';
import {
  getContenders,
  getInvolvedPositions,
  getSeatedPositions,
  isPositionAllIn,
  type PlayedHand,
} from './positions.ts';
import {
  getHighestAmount,
  hasAmount,
  isPosition,
  STREETS,
  type Street,
  splitActionsByStreet,
} from './streets.ts';
import { getBestHand, type MadeHand } from './strength.ts';
import type { HandAction, Position } from './types.ts';

type PerStreet<Value> = Record<'antes' | Street, Value>;

/**
 * The keys are written out so that the compiler complains here when a street is added to the type.
 */
const mapStreets = <From, To>(streets: PerStreet<From>, change: (value: From) => To): PerStreet<To> => ({
  antes: change(streets.antes),
  preflop: change(streets.preflop),
  flop: change(streets.flop),
  turn: change(streets.turn),
  river: change(streets.river),
});

export const getActionsPerStreetForPosition = (
  hand: PlayedHand,
  position: Position,
): PerStreet<HandAction[]> =>
  mapStreets(splitActionsByStreet(hand.history.actions), (actions) =>
    actions.filter((action) => isPosition(action, position)),
  );

/**
 * Takes the highest amount, not the sum, because amounts are levels: BET 1 and then CALL 6 on one
 * street cost 6, not 7. An ante has its own slot and comes on top. A street without payment gives
 * 0.
 */
export const getAmountInvestedPerStreetForPosition = (
  hand: PlayedHand,
  position: Position,
): PerStreet<number> => mapStreets(getActionsPerStreetForPosition(hand, position), getHighestAmount);

export const getAmountInvestedForPosition = (hand: PlayedHand, position: Position): number =>
  sumChips(Object.values(getAmountInvestedPerStreetForPosition(hand, position)));

/**
 * Adds amounts as they stand, so it suits only actions that don't build on each other, such as
 * antes and blinds.
 */
const sumAmounts = (actions: readonly HandAction[]) =>
  sumChips(actions.filter(hasAmount).map(({ amount }) => amount));

export const getAntePotSize = (actions: readonly HandAction[]): number =>
  sumAmounts(actions.filter(({ type }) => type === 'ANTE'));

/** Antes, blinds and straddles. */
export function getInitialPotSize(actions: readonly HandAction[]): number {
  // `find` stops at the first match, which keeps later bets of the small blind out: after BET 1
  // preflop, a BET 4 on the flop isn't counted. The big blind is recorded as a RAISE. Either may
  // be absent and is then dropped from the sum.
  const smallBlind = actions.find((action) => action.type === 'BET' && action.position === 'SB');
  const bigBlind = actions.find((action) => action.type === 'RAISE' && action.position === 'BB');
  const rest = actions.filter(({ type }) => type === 'ANTE' || type === 'STRADDLE');
  return sumAmounts([...rest, ...[smallBlind, bigBlind].filter((action) => action !== undefined)]);
}

/** The uncalled part of the highest bet counts only without the flag. A player alone on the street keeps all. */
export function getPotSizeIncreaseForActionsOnSingleStreet(
  actions: readonly HandAction[],
  removeUncalled: boolean,
): number {
  // One level per player; a later, higher amount replaces the earlier one.
  const levels = new Map<Position, number>();
  for (const action of actions) {
    if (hasAmount(action)) {
      levels.set(action.position, Math.max(action.amount, levels.get(action.position) ?? 0));
    }
  }
  // The defaults cover short lists: no bets give 0, and a single level is its own second, so
  // nothing is removed. Levels of 2 and 1 remove 1; two players level at the top remove nothing.
  const [highest = 0, second = highest] = [...levels.values()].sort((a, b) => b - a);
  return sumChips([...levels.values(), removeUncalled ? second - highest : 0]);
}

/**
 * Antes are added once for the whole hand, as the streets come without them. BB ANTE 2, SB BET 1,
 * BB RAISE 2 make 5, or 4 with the flag.
 */
export function getTotalPotSizeForActions(actions: readonly HandAction[], removeUncalled: boolean): number {
  const streets = splitActionsByStreet(actions);
  return sumChips([
    getAntePotSize(actions),
    ...STREETS.map((street) => getPotSizeIncreaseForActionsOnSingleStreet(streets[street], removeUncalled)),
  ]);
}

export const getCardsForPosition = (hand: PlayedHand, position: Position): string | undefined =>
  hand.history.seatInfo[position]?.cards;

export function getStartingStackForPosition(hand: PlayedHand, position: Position): number {
  // For an all-in player the chips paid are the stack, whatever was recorded.
  if (isPositionAllIn(hand, position)) return getAmountInvestedForPosition(hand, position);
  const { seatInfo, effectiveStackSize } = hand.history;
  return seatInfo[position]?.startingStack ?? effectiveStackSize ?? 1000;
}

export interface Pot {
  potSize: number;
  /** Who can win it, in seat order. */
  contestants: Position[];
}

/** The main pot first, then a side pot above every all-in. */
function getPots(hand: PlayedHand): (Pot & { isReturned: boolean })[] {
  // The two lists differ at the showdown: a player who mucked is still involved but may no longer
  // be a contender.
  const involved = getInvolvedPositions(hand);
  const contenders = getContenders(hand);
  // Folded players stay in this list, because their chips remain in the pots.
  const seats = getSeatedPositions(hand.history).map((position) => {
    const { antes, ...streets } = getAmountInvestedPerStreetForPosition(hand, position);
    return { position, hasPaidAnte: antes > 0, bets: sumChips(Object.values(streets)) };
  });
  const caps = seats.filter(({ position }) => isPositionAllIn(hand, position)).map(({ bets }) => bets);
  const pots: ReturnType<typeof getPots> = [];
  let below = 0;
  // The infinite cap collects what lies above the highest all-in, or everything when there is
  // none. Two equal caps leave an empty layer between them, which adds no pot.
  for (const cap of [...caps.sort((a, b) => a - b), Number.POSITIVE_INFINITY]) {
    // Antes are nobody's bet: they belong to the main pot and are never returned as uncalled.
    const antes = pots.length ? 0 : getAntePotSize(hand.history.actions);
    // Paying the ante is enough to take part in the main pot, even without a bet.
    const payers = seats.filter(({ bets, hasPaidAnte }) => bets > below || (antes > 0 && hasPaidAnte));
    // Each payer adds the slice of the bet between the two caps. With bets of 50, 100 and 100, the
    // layer up to 50 holds 150 and the next one 50 + 50 = 100.
    const potSize = sumChips([
      antes,
      ...payers.map(({ bets }) => Math.min(bets, cap) - Math.min(bets, below)),
    ]);
    const rivals = payers.map(({ position }) => position).filter((position) => involved.includes(position));
    // Who is alone in a pot has it before the showdown, and may muck there.
    const contestants =
      rivals.length === 1 ? rivals : rivals.filter((position) => contenders.includes(position));
    const under = pots.at(-1);
    // Players who gave up the pot that they alone could win leave it to the others.
    if (under && !contestants.length) under.potSize = sumChips([under.potSize, potSize]);
    else if (potSize > 0) pots.push({ potSize, contestants, isReturned: payers.length === 1 });
    below = cap;
  }
  return pots;
}

/** Without the chips still in front of the players: these come off the last pot first. */
export function getPotSizesAndContestants(
  hand: PlayedHand,
  { amountInFronOfPlayers = 0 }: { amountInFronOfPlayers?: number } = {},
): Pot[] {
  // Carries what is still to be taken from one pot to the next, so the reversed order matters: the
  // last pot has to be visited first.
  let inFront = amountInFronOfPlayers;
  return getPots(hand)
    .reverse()
    .map(({ potSize, contestants }) => {
      // Never takes more than the pot holds; the remainder falls on the pot before it.
      const taken = Math.min(potSize, inFront);
      inFront = sumChips([inFront, -taken]);
      return { potSize: sumChips([potSize, -taken]), contestants };
    })
    .filter(({ potSize }) => potSize > 0)
    .reverse();
}

/**
 * One entry per winner and pot, so a position can occur several times.
 */
interface Winning {
  position: Position;
  amount: number;
  /** Own chips that nobody matched. */
  isReturned: boolean;
}

/** What every pot pays to whom. Who has no recorded cards wins nothing, but for the last one left. */
export function getWinnings(hand: PlayedHand): Winning[] {
  const contenders = getContenders(hand);
  const last = contenders.length === 1 ? contenders[0] : undefined;
  const made = new Map<Position, MadeHand>();
  // Goes through the involved players, not the contenders, since someone who mucked can still hold
  // a side pot alone.
  for (const position of getInvolvedPositions(hand)) {
    const cards = getCardsForPosition(hand, position);
    if (cards !== undefined) made.set(position, getBestHand(cards, hand.history.board));
  }
  return getPots(hand).flatMap(({ potSize, contestants, isReturned }) => {
    // The last contender needs no cards. A pot that this player doesn't contest, such as the
    // returned 40 of a bigger all-in, is decided by the recorded cards below.
    if (last && contestants.includes(last)) return [{ position: last, amount: potSize, isReturned }];
    const strengthOf = (position: Position) => made.get(position)!.strength;
    const shown = contestants.filter((position) => made.has(position));
    // With no recorded cards this is -Infinity, no winner is found and the pot pays nobody.
    const best = Math.max(...shown.map(strengthOf));
    const winners = shown.filter((position) => strengthOf(position) === best);
    return winners
      .filter((position) => made.get(position)!.cards)
      .map((position) => ({ position, amount: potSize / winners.length, isReturned }));
  });
}

export const getAmountWonByPosition = (hand: PlayedHand, position: Position): number =>
  getWinnings(hand)
    .filter((winning) => winning.position === position)
    .reduce((total, { amount }) => total + amount, 0);
