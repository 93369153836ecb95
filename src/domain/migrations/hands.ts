import { getCardString } from '../hand/cards.ts';
import { getPositionsForNbOfSeatsAndButton } from '../hand/positions.ts';
import { CURRENT_EXTENDED_HAND_INFO_VERSION, extendHandInfo } from '../hand/summary.ts';
import type { Hand, HandAction, Position } from '../hand/types.ts';
import type { Player } from '../player/types.ts';
import { sources } from '../sources.ts';
import { fromISO } from '../time/index.ts';
import { convertTableSize, joinGame } from './sessions.ts';
import type { HandV1, HandV2, LegacyHandAction } from './types.ts';

export const migrateHands = (hands: readonly (HandV1 | HandV2)[]): HandV2[] =>
  hands.map((hand) => ({ ...hand, version: 2, table: convertTableSize(hand.table) }));

/** Brings a hand of any version up to date; a current one stays the same object. */
export function migrateHandOfAnyVersion(
  hand: Hand | HandV1 | HandV2,
  players: readonly Player[],
): Hand | undefined {
  if (hand.version === 3) {
    return hand.extendedData?._v === CURRENT_EXTENDED_HAND_INFO_VERSION ? hand : extendHandInfo(hand);
  }
  return migrateHandToV3(hand.version === 2 ? hand : migrateHands([hand])[0]!, players);
}

export const mightBeAllinMove = (action: LegacyHandAction): boolean =>
  Boolean(action.allin) && action.total !== undefined;

/** Nothing for a table of two: a hand has three positions or more. */
export function migrateHandToV3(hand: HandV2, players: readonly Player[] = []): Hand | undefined {
  if (hand.table === 2) return undefined;
  const positions = getPositionsForNbOfSeatsAndButton(hand.table, hand.table - 1);
  const seats = hand.hand.meta.players;
  const stacks = seats.map(({ startStack }) => startStack).filter((stack) => typeof stack === 'number');
  const nameOf = (id: string | null | undefined) => players.find((player) => player.id === id)?.name;

  return extendHandInfo({
    version: 3,
    id: hand.id,
    stake: `${hand.sb}/${hand.bb}`,
    location: hand.location,
    game: joinGame(hand),
    currency: hand.currency,
    note: hand.note,
    timestamp: fromISO(hand.timestamp).getTime(),
    history: {
      nbOfSeats: hand.table,
      buttonSeatIndex: hand.table - 1,
      heroPosition: positions[hand.heroSeat]!,
      effectiveStackSize: stacks.length ? Math.min(...stacks) : undefined,
      seatInfo: Object.fromEntries(
        seats.map(({ cards, startStack }, seat) => [
          positions[seat],
          {
            cards: getCardString(...(cards ?? [])),
            startingStack: startStack ?? undefined,
            linkedPlayerId: hand.playerIds[seat] ?? undefined,
            playerName: nameOf(hand.playerIds[seat]),
          },
        ]),
      ),
      ...readActions(hand.hand.actions, positions),
    },
    deletedAt: hand.deletedAt,
    lastUpdatedAt: sources.now(),
    lastSyncedAt: hand.lastSyncedAt,
  });
}

const STREETS = ['FLOP', 'TURN', 'RIVER'] as const;

/** What each kind of action is called now. The small blind opens the betting, the big blind raises it. */
const TYPES = {
  POST_ANTE: 'ANTE',
  POST_SB: 'BET',
  POST_BB: 'RAISE',
  STRADDLE: 'STRADDLE',
  BET: 'BET',
  RAISE: 'RAISE',
  CALL: 'CALL',
} as const;

/** Old actions name no seat: they go around the table from the small blind, anew on every street. */
function readActions(
  old: readonly LegacyHandAction[],
  positions: readonly Position[],
): { board: string; actions: HandAction[] } {
  const actions: HandAction[] = [];
  let board = '';
  let streetStart = 0;
  let streets = 0;
  old.forEach((action, index) => {
    const { type, total: amount = 0 } = action;
    const position = positions[(index - streetStart) % positions.length]!;
    if (mightBeAllinMove(action)) {
      actions.push({ type: 'ALLIN', amount, position });
    } else if (type === 'DEAL') {
      board += getCardString(...(action.cards ?? []));
      const street = STREETS[streets];
      if (street) actions.push({ type: street });
      streets += 1;
      streetStart = index + 1;
    } else if (type === 'FOLD' || type === 'CHECK') {
      actions.push({ type, position });
    } else if (type in TYPES) {
      actions.push({ type: TYPES[type as keyof typeof TYPES], amount, position });
    }
  });
  return { board, actions };
}
