import type { Hand, HandAction, HandHistory, Position } from './types.ts';

type Given = Partial<Omit<Hand, 'history'>> &
  Partial<Omit<HandHistory, 'actions'>> & {
    /** "SB BET 1, BB RAISE 2, BTN FOLD, FLOP" */
    actions?: string;
    /** By position: "AhKd". */
    cards?: Record<Position, string>;
  };

/** For tests: a hand of blinds 1 and 2 with the button on the last seat. */
export function aHand({
  actions = '',
  cards = {},
  nbOfSeats = 3,
  buttonSeatIndex = nbOfSeats - 1,
  heroPosition = 'BTN',
  effectiveStackSize,
  seatInfo = Object.fromEntries(Object.entries(cards).map(([position, held]) => [position, { cards: held }])),
  board,
  ...hand
}: Given = {}): Hand {
  return {
    version: 3,
    id: 'hand',
    stake: '1/2',
    game: "No Limit Hold'em",
    note: '',
    timestamp: 0,
    ...hand,
    history: {
      nbOfSeats,
      buttonSeatIndex,
      heroPosition,
      effectiveStackSize,
      seatInfo,
      board,
      actions: parseActions(actions),
    },
  };
}

export const parseActions = (text: string): HandAction[] =>
  text
    .split(/,\s*/)
    .filter(Boolean)
    .map((action) => {
      const [position, type, amount] = action.split(' ');
      if (!type) return { type: position } as HandAction;
      return { type, position, ...(amount && { amount: Number(amount) }) } as HandAction;
    });
