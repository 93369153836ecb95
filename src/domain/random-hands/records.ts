/*
 * Cuts the flat list of a hand's actions into streets and seats, ranks cards against each other,
 * and words a single action. Nothing here keeps state: a street begins after a DEAL, and a seat is
 * read from an action's place within its street. The winners from each contender on are found by
 * ranking ever shorter lists.
 */
import { getBestHand } from '../hand/strength.ts';
import type { EngineAction, Seat } from './types.ts';

export function perStreet(actions: readonly EngineAction[]): EngineAction[][] {
  if (!actions.length) return [];
  const streets: EngineAction[][] = [[]];
  for (const action of actions) {
    // The DEAL itself is dropped: it only opens the next list, so places within a street count
    // turns alone.
    if (action.type === 'DEAL') streets.push([]);
    else streets.at(-1)!.push(action);
  }
  return streets;
}

/**
 * Of three seats, seat 1 gets turns 1, 4 and 7. A SKIP left out would shift the later turns of
 * that street.
 */
export const forSeat = (street: readonly EngineAction[], seat: Seat, nbOfSeats: number): EngineAction[] =>
  street.filter((_, turn) => turn % nbOfSeats === seat);

export const perStreetForSeat = (
  actions: readonly EngineAction[],
  seat: Seat,
  nbOfSeats: number,
): EngineAction[][] => perStreet(actions).map((street) => forSeat(street, seat, nbOfSeats));

/** Hands of equal strength, by their places in the list. */
export interface RankGroup {
  indices: number[];
  description: string;
}

/** Strongest first. */
export function rank(hands: readonly (readonly string[])[] = [], board: readonly string[] = []): RankGroup[] {
  const made = hands.map((cards) => getBestHand(cards.join(''), board.join('')));
  const strengths = [...new Set(made.map(({ strength }) => strength))].sort((a, b) => b - a);
  return strengths.map((strength) => {
    const indices = [...made.keys()].filter((at) => made[at]!.strength === strength);
    return { indices, description: made[indices[0]!]!.name };
  });
}

/** By place, who wins among the contenders from there on. */
export const calculateRecursiveWinners = (
  contenders: readonly { seat: Seat; cards: readonly string[] }[],
  board: readonly string[],
): Seat[][] =>
  contenders.map((_, from) => {
    // With contenders sorted by what they can win, smallest first, each entry names the winners of
    // one layer of the pot.
    const rivals = contenders.slice(from);
    const best = rank(
      rivals.map(({ cards }) => cards),
      board,
    )[0]!;
    return best.indices.map((at) => rivals[at]!.seat);
  });

export function formatAction(action: EngineAction | undefined): string | undefined {
  if (!action) return undefined;
  const { type, payment, total = 0, allin, allinDebt = 0 } = action;
  // A total of 100 with a debt of 40 reads "All in €60".
  if (allin) return `All in €${total - allinDebt}`;
  const labels: Partial<Record<typeof type, string>> = {
    POST_SB: `Post SB €${payment}`,
    POST_BB: `Post BB €${payment}`,
    POST_ANTE: `Post ante €${payment}`,
    CHECK: 'Check',
    CALL: `Calls €${total}`,
    RAISE: `Raise €${total}`,
    BET: `Bet €${total}`,
  };
  return labels[type];
}
