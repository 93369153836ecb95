// For invented hands alone: the pots of the players' own are shared out in domain/hand/pots.ts.
import { calculateRecursiveWinners, rank } from './records.ts';
import type { Seat, SeatView, WinnerShare } from './types.ts';

const share = (seats: readonly Seat[], amount: number): WinnerShare[] =>
  seats.map((seat) => ({ seat, won: amount / seats.length }));

/** What a seat with this stack can win of what all have put in. */
export const getPotForStack = (players: readonly SeatView[], stack: number): number =>
  players.reduce((total, { invested }) => total + Math.min(stack, invested), 0);

/** Hidden cards win only when nobody shows any. */
export function shareOutPot(
  players: readonly SeatView[],
  board: readonly string[],
  holeCards: number,
): WinnerShare[] {
  const total = getPotForStack(players, Number.POSITIVE_INFINITY);
  const contenders = players.flatMap((player, seat) =>
    player.involved ? [{ seat, player, cards: player.cards ?? [] }] : [],
  );
  const shown = contenders.filter(({ cards }) => cards.length === holeCards);
  const seatsOf = (some: typeof contenders) => some.map(({ seat }) => seat);
  if (shown.length < 2) return share(seatsOf(shown.length ? shown : contenders), total);
  if (!shown.some(({ player }) => player.allin)) {
    const [best] = rank(
      shown.map(({ cards }) => cards),
      board,
    );
    return share(
      best!.indices.map((at) => shown[at]!.seat),
      total,
    );
  }

  const capped = shown
    .map((contender) => ({ ...contender, cap: getPotForStack(players, contender.player.startStack) }))
    .sort((a, b) => a.cap - b.cap);
  const winners = calculateRecursiveWinners(capped, board);
  const shares = winners.flatMap((seats, at) => share(seats, capped[at]!.cap - (capped[at - 1]?.cap ?? 0)));
  // What no shown hand can reach belongs to the hidden ones that put it in, or was left by players who folded.
  const last = capped.at(-1)!;
  const hidden = contenders.filter(
    (contender) => !shown.includes(contender) && contender.player.invested > last.player.startStack,
  );
  shares.push(...share(hidden.length ? seatsOf(hidden) : winners.at(-1)!, total - last.cap));

  return [...players.keys()]
    .map((seat) => ({
      seat,
      won: shares.reduce((sum, one) => (one.seat === seat ? sum + one.won : sum), 0),
    }))
    .filter(({ won }) => won > 0);
}
