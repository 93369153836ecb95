/*
 * Writes a hand as lines of text in two passes over its actions. The first adds up the payments of
 * each street, so that the second can name the pot before new cards. The second follows the board
 * and the turn to find who acts; a SKIP counts as a turn, though it leaves no line.
 */
import { getPositionsForNbOfSeats } from '../hand/positions.ts';
import type { EngineAction, HandMeta } from './types.ts';

/** The hand's history to read; what has no words of its own is written as its record. */
export function toText({
  exportable: { actions, meta },
}: {
  exportable: { actions: readonly EngineAction[]; meta: Pick<HandMeta, 'players'> };
}): string {
  const nbOfSeats = meta.players.length;
  const names = nbOfSeats > 2 ? getPositionsForNbOfSeats(nbOfSeats) : ['BTN', 'BB'];
  const pots = [0];
  for (const { type, payment = 0 } of actions) {
    if (type === 'DEAL') pots.push(0);
    else pots[pots.length - 1]! += payment;
  }
  const getPot = (streets: number) => pots.slice(0, streets).reduce((total, pot) => total + pot, 0);

  let board = 0;
  let turn = -1;
  return actions
    .map((action) => {
      const { type, payment, total, cards = [] } = action;
      if (type === 'DEAL') {
        turn = -1;
        board += cards.length;
        const dealt = {
          3: `The flop comes ${cards.join(' ')}.`,
          4: `The turn is the ${cards[0]}.`,
          5: `The river is the ${cards[0]}.`,
        }[board];
        // A board of 3 counts one street, of 4 two, of 5 three: payments of 5 and 8 on the first
        // two streets give "Pot 13." before the turn card. Any other size is written as its
        // record.
        return dealt ? `\nPot ${getPot(board - 2)}.\n${dealt}\n` : JSON.stringify(action);
      }
      turn++;
      const name = names[turn % nbOfSeats];
      const allin = action.allin ? ' (allin)' : '';
      switch (type) {
        case 'POST_ANTE':
          return `${name} posts ante ${total}${allin}.`;
        case 'POST_SB':
          return `${name} posts sb ${total}${allin}.`;
        case 'POST_BB':
          return `${name} posts bb ${total}${allin}.\n`;
        case 'CALL':
          return `${name} calls (${payment})${allin}.`;
        case 'RAISE':
          return `${name} raises to ${total}${allin}.`;
        case 'BET':
          return `${name} bets ${total}${allin}.`;
        case 'CHECK':
          return `${name} checks.`;
        case 'FOLD':
          return `${name} folds.`;
        case 'SKIP':
          // The filter below drops empty texts, while line breaks inside a text stay.
          return '';
        default:
          return JSON.stringify(action);
      }
    })
    .filter(Boolean)
    .join('\n');
}
