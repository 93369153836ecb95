import { getBigBlindForStake, getSmallBlindForStake } from '../session/stake.ts';
import { getPositionsForNbOfSeats } from './positions.ts';
import type { Hand, HandAction, SeatInfo } from './types.ts';

const SMALLEST_TABLE = 3;
const LARGEST_TABLE = 11;

/** The nearest table at which a hand can be recorded. */
export const fitTableSize = (seats: number): number =>
  Math.min(LARGEST_TABLE, Math.max(SMALLEST_TABLE, Math.round(seats) || SMALLEST_TABLE));

type Facts = Pick<
  Hand,
  'id' | 'timestamp' | 'stake' | 'game' | 'sessionId' | 'location' | 'currency' | 'mttName'
> & {
  tableSize: number;
  effectiveStackSize: number;
  /** The big blind pays one more for all. */
  hasAnte: boolean;
};

/** A hand with its blinds posted. Who sat at the same table in the last one still does. */
export function startHand(facts: Facts, lastHand?: Hand): Hand {
  const { tableSize, effectiveStackSize, hasAnte, ...hand } = facts;
  const bigBlind = getBigBlindForStake(hand.stake);
  const nbOfSeats = fitTableSize(tableSize);
  const last = lastHand?.history;
  const ante: HandAction[] = hasAnte && bigBlind ? [{ type: 'ANTE', position: 'BB', amount: bigBlind }] : [];
  const hero = last?.heroPosition ?? '';
  return {
    ...hand,
    version: 3,
    note: '',
    history: {
      nbOfSeats,
      buttonSeatIndex: 0,
      heroPosition: getPositionsForNbOfSeats(nbOfSeats).includes(hero) ? hero : 'BTN',
      effectiveStackSize,
      seatInfo: last?.nbOfSeats === nbOfSeats ? keepPlayers(last.seatInfo) : {},
      actions: [
        ...ante,
        { type: 'BET', position: 'SB', amount: getSmallBlindForStake(hand.stake) },
        { type: 'RAISE', position: 'BB', amount: bigBlind },
      ],
    },
  };
}

const keepPlayers = (seatInfo: Record<string, SeatInfo>) =>
  Object.fromEntries(
    Object.entries(seatInfo).flatMap(([position, { linkedPlayerId }]) =>
      linkedPlayerId ? [[position, { linkedPlayerId }]] : [],
    ),
  );
