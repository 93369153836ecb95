/*
 * Writes a hand as plain text, in a long form with date, place, stacks and enriched cards, or a
 * short one for posts. Both exports go through write, which cuts the actions if asked, splits them
 * by street and gathers blocks of lines from the game down to the cards shown. A running pot is
 * carried from street to street, so the blocks must be built in playing order. The blocks are
 * joined with blank lines at the end.
 */
import { formatStackSize, formatStake, getSymbolForCurrency } from '../money/index.ts';
import { formatDate } from '../time/index.ts';
import { sumChips } from './amounts.ts';
import { enrichCardString } from './cards.ts';
import { getPositionsForNbOfSeats } from './positions.ts';
import {
  getAntePotSize,
  getCardsForPosition,
  getInitialPotSize,
  getPotSizeIncreaseForActionsOnSingleStreet,
} from './pots.ts';
import {
  areActionsForStreetFinal,
  hasAmount,
  hasPosition,
  type PlayerAction,
  splitActionsByStreet,
} from './streets.ts';
import type { Hand, HandHistory, Position } from './types.ts';

interface HandTextOptions {
  /** Only so many of the first actions; 0 stands for all. */
  replayCounter?: number;
  /** With the names typed into the seats. */
  includePlayerNames?: boolean;
}

/** The hand to read or to analyse. The same hand always gives the same text. */
export const exportToText = (hand: Hand, options?: HandTextOptions): string => write(hand, true, options);

/** The same, shorter, for a post. */
export const exportToPostText = (hand: Hand, options?: HandTextOptions): string =>
  write(hand, false, options);

export function getPositionName(
  position: Position,
  includePlayerNames: boolean,
  { seatInfo }: HandHistory,
): string {
  const name = includePlayerNames && seatInfo[position]?.playerName;
  return name ? `${position} (${name})` : position;
}

/**
 * The number counts the board cards visible by then, not the newly dealt ones. The title in
 * capitals must equal the dealer's marker.
 */
const DEALT_STREETS = [
  ['flop', 'Flop', 3],
  ['turn', 'Turn', 4],
  ['river', 'River', 5],
] as const;

function write(
  hand: Hand,
  isWhole: boolean,
  { replayCounter, includePlayerNames = false }: HandTextOptions = {},
): string {
  const { history } = hand;
  const { board = '', heroPosition, seatInfo, effectiveStackSize } = history;
  // slice(0, 0) would take nothing, so 0 becomes undefined, which takes all.
  const actions = history.actions.slice(0, replayCounter || undefined);
  const streets = splitActionsByStreet(actions);
  // Judged by the cut actions: a replay that stops mid-street is open even if the whole hand was
  // finished.
  const isFinal = areActionsForStreetFinal({ ...history, actions });
  const seats = getPositionsForNbOfSeats(history.nbOfSeats);

  const name = (position: Position) => getPositionName(position, includePlayerNames, history);
  const symbol = hand.currency ? getSymbolForCurrency(hand.currency) : '';
  const money = (value: number) => symbol + formatStackSize(value);
  const cards = (text: string) => (isWhole ? (enrichCardString(text) ?? '') : text);
  // An amount is the position's total on the street: a raise from 2 to 6 reads 6, not 4.
  const line = (action: PlayerAction) => {
    const amount = hasAmount(action) ? ` ${money(action.amount)}` : '';
    return `${name(action.position)} ${action.type.toLowerCase()}${amount}`;
  };

  const game = `${hand.stake ? `${formatStake(hand.stake)} ` : ''}${hand.game ?? 'Unknown Game'}`;
  const blocks: string[][] = isWhole
    ? [
        ['Recorded with Stackory'],
        [
          formatDate(hand.timestamp, 'MMM d, yyyy h:mm a'),
          `${game} at ${hand.location ?? 'Unknown Location'}`,
        ],
        seats.map((position) => {
          const stack = seatInfo[position]?.startingStack ?? effectiveStackSize ?? 100;
          return `${name(position)} starts with ${money(stack)}.`;
        }),
      ]
    : [[game]];

  const heroCards = getCardsForPosition(hand, heroPosition);
  blocks.push([`Hero is ${heroPosition} ${heroCards ? `with ${cards(heroCards)}` : '(Cards Unknown)'}.`]);

  // The limit counts the fold itself, and for the blinds the posted one too. SB BET 1, SB FOLD
  // makes two actions and is left out; with a call in between there are three, and the fold is
  // written.
  const preflop = streets.preflop.filter(hasPosition);
  // Who folds without having put in more than a blind is not worth a line.
  const isSilentFold = ({ type, position }: PlayerAction) =>
    type === 'FOLD' &&
    preflop.filter((action) => action.position === position).length <=
      (position === 'SB' || position === 'BB' ? 2 : 1);
  blocks.push([
    `Preflop (${money(getInitialPotSize(actions))}):`,
    ...preflop
      .slice(2)
      .filter((action) => !isSilentFold(action))
      .map(line),
  ]);

  let pot = sumChips([
    getAntePotSize(actions),
    getPotSizeIncreaseForActionsOnSingleStreet(streets.preflop, isFinal),
  ]);
  // Each title shows the pot before that street's bets, so the increase is added after the block
  // is pushed. With 14 from preflop and two bets of 94 on the flop, the turn opens at 202.
  for (const [street, title, nbOfCards] of DEALT_STREETS) {
    // The marker decides, not the bets: after an all-in the later streets still get a block with
    // their board, just without action lines.
    if (!actions.some(({ type }) => type === title.toUpperCase())) continue;
    const played = streets[street].filter(hasPosition);
    blocks.push([
      `${title} (${money(pot)}): ${cards(board.slice(0, 2 * nbOfCards))}`,
      ...played.filter(({ type }) => type !== 'SHOW' && type !== 'MUCK').map(line),
    ]);
    pot = sumChips([pot, getPotSizeIncreaseForActionsOnSingleStreet(streets[street], isFinal)]);
  }
  blocks.push([`Total pot: ${money(pot)}`]);

  // Asks the uncut hand, so replayCounter has no bearing on who is listed.
  blocks.push(
    seats
      .filter((position) => getCardsForPosition(hand, position))
      .map((position) => {
        const hero = position === heroPosition ? ' (hero)' : '';
        return `${name(position)}${hero} shows ${cards(getCardsForPosition(hand, position)!)}`;
      }),
  );

  // A block without lines, as when no cards are recorded, is dropped here. The last replace
  // shortens longer runs of line breaks within a block.
  return blocks
    .map((lines) => lines.join('\n').trim())
    .filter(Boolean)
    .join('\n\n')
    .replace(/\n{2,}/g, '\n\n');
}
