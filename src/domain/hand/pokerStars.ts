/*
 * Writes a recorded hand as the lines of a PokerStars hand history. The export first checks the
 * suits of the hero, the seats and the dealt board, and throws before any text exists. It then
 * settles seat numbers, names, blinds and pot once, and writes street after street. The history
 * stores what a seat has put in on a street in total, while calls and raises are written as steps,
 * so a running account is kept within each street.
 */
import { formatDate } from '../time/index.ts';
import { getFlop, getRiver, getTurn, splitCardStringByCards } from './cards.ts';
import { getSeatedPositions, hasPositionFolded } from './positions.ts';
import { getCardsForPosition, getTotalPotSizeForActions } from './pots.ts';
import {
  hasAmount,
  hasPosition,
  hasSeenFlop,
  hasSeenRiver,
  hasSeenShowdown,
  hasSeenTurn,
  isPosition,
  type PlayerAction,
  type Street,
  splitActionsByStreet,
} from './streets.ts';
import type { Hand, HandAction, HandHistory, Position } from './types.ts';

interface PokerStarsOptions {
  heroName?: string;
  tableName?: string;
  handId?: string;
  /** With the names typed into the seats instead of their positions. */
  includePlayerNames?: boolean;
}

const GAMES: Record<string, string> = {
  '': "Hold'em No Limit",
  NLHE: "Hold'em No Limit",
  NLH: "Hold'em No Limit",
  PLH: "Hold'em Pot Limit",
  PLO: 'Omaha Pot Limit',
  'Omaha Hi/Lo': 'Omaha Hi/Lo Pot Limit',
};

/**
 * A game that the table doesn't list is written under its own name, so PLO5 stays PLO5.
 */
const formatGameType = (game = '') => GAMES[game] ?? game;

/** At most two decimals, none of them a last zero. */
const formatPSAmount = (amount: number) => String(Number(amount.toFixed(2)));

const formatCards = (cards: string) => splitCardStringByCards(cards).join(' ');

/** The format names every suit. */
function validateCards(cards: string | undefined, label: string) {
  // Only a final x counts, in either case: Kx is refused, while xh, with its rank unknown, passes.
  const unknown = splitCardStringByCards(cards).find((card) => /x$/i.test(card));
  if (!unknown) return;
  // The message is a fixed code that callers can compare; the readable sentence travels in the
  // cause.
  throw new Error('UNKNOWN_SUIT', {
    cause: `Cannot export hand: ${label} contains unknown suit (${unknown}). All cards must have valid suits (c, d, h, s).`,
  });
}

/** What the board holds of the streets that were dealt: the editor may know more of it. */
function getDealtBoard({ board = '', actions }: HandHistory): string {
  if (!hasSeenFlop(actions)) return '';
  // Two characters make a card, so the flop keeps 6, the turn 8 and the river 10. A hand that
  // ended on the turn cuts Qc7c2d9s3h to Qc7c2d9s, and the river card is neither checked nor
  // written.
  return board.slice(0, 2 * (3 + Number(hasSeenTurn(actions)) + Number(hasSeenRiver(actions))));
}

function getBlinds({ stake, history }: Hand): { small: number; big: number } {
  const parts = (stake ?? '').split('/');
  // Unless there are exactly two parts, both blinds are 0 here; a part that isn't a number becomes
  // 0 too.
  const [small = 0, big = 0] = parts.length === 2 ? parts.map((part) => Number.parseFloat(part) || 0) : [];
  if (small && big) return { small, big };
  const { preflop } = splitActionsByStreet(history.actions);
  const posted = (type: string, position: Position) => {
    // The first match is the post; a later raise by the big blind comes after it.
    const post = preflop.find((action) => action.type === type && isPosition(action, position));
    return post && hasAmount(post) ? post.amount : undefined;
  };
  // Each blind falls back by itself to what the stake said if no post is found. A stake of 0/2
  // with posts of 5 and 10 gives 5/10.
  return { small: posted('BET', 'SB') ?? small, big: posted('RAISE', 'BB') ?? big };
}

/**
 * The order matters: the index of a position here is the place of its post among the preflop
 * actions.
 */
const BLINDS = ['SB', 'BB'];

/**
 * A later raise by the big blind before the flop matches as well, so callers also check the
 * action's place.
 */
const isBlindPost = ({ type, position }: PlayerAction) =>
  (type === 'BET' && position === 'SB') || (type === 'RAISE' && position === 'BB');

/**
 * Expects a position that has folded: if no later street holds the fold, it is taken to be before
 * the flop, without a look.
 */
function determineFoldStreet(actions: readonly HandAction[], position: Position): string {
  const { preflop, flop, turn, river } = splitActionsByStreet(actions);
  const isFold = (action: HandAction) => action.type === 'FOLD' && action.position === position;
  if (river.some(isFold)) return 'on the River';
  if (turn.some(isFold)) return 'on the Turn';
  if (flop.some(isFold)) return 'on the Flop';
  const own = preflop.filter((action) => isPosition(action, position));
  // A seat's first action doesn't count as a bet if it is its blind. A big blind that posts 2 and
  // folds didn't bet; one that raised again in between did.
  const hasBet = own.some((action, at) => hasAmount(action) && !(at === 0 && isBlindPost(action)));
  return hasBet ? 'before Flop' : "before Flop (didn't bet)";
}

const ROLES: Record<Position, string> = { SB: ' (small blind)', BB: ' (big blind)', BTN: ' (button)' };

/** Where the hand names no stack at all. */
const DEFAULT_STACK = 1000;

/** The hand in the text format of the PokerStars poker room, which tools for analysis read. */
export function exportToPokerStarsHandHistory(
  hand: Hand,
  {
    heroName = 'Hero',
    tableName = 'Stackory',
    handId = '000000000001',
    includePlayerNames = false,
  }: PokerStarsOptions = {},
): string {
  const { history } = hand;
  const { actions, heroPosition, seatInfo, nbOfSeats, buttonSeatIndex, effectiveStackSize } = history;
  const board = getDealtBoard(history);
  validateCards(getCardsForPosition(hand, heroPosition), 'Hero cards');
  for (const [position, { cards }] of Object.entries(seatInfo)) validateCards(cards, `${position} cards`);
  validateCards(board, 'Board');

  const seats = getSeatedPositions(history);
  // The button sits at index buttonSeatIndex of the seats. With three seats and the button at
  // index 2, SB at index 0 gets (2 + 0 + 1) % 3 + 1 = 1 and BTN gets 3.
  const seatNumber = (at: number) => ((buttonSeatIndex + at + 1) % nbOfSeats) + 1;
  // The hero goes by heroName even if a name was typed into that seat; an empty name gives way to
  // the position.
  const name = (position: Position) =>
    position === heroPosition ? heroName : (includePlayerNames && seatInfo[position]?.playerName) || position;
  const streets = splitActionsByStreet(actions);
  const blinds = getBlinds(hand);
  const pot = formatPSAmount(getTotalPotSizeForActions(actions, false));

  const writeStreet = (street: Street): string[] => {
    const isPreflop = street === 'preflop';
    // The posts are left out below, so their chips have to be in the account from the start.
    // Without them a small blind of 1 calling 6 would read as calling 6 instead of 5.
    const totals: Record<Position, number> = isPreflop ? { SB: blinds.small, BB: blinds.big } : {};
    let level = isPreflop ? blinds.big : 0;
    const write = (action: PlayerAction): string => {
      if (!hasAmount(action)) return action.type === 'FOLD' ? 'folds' : 'checks';
      const { type, position, amount } = action;
      const stack = seatInfo[position]?.startingStack;
      // A bet within one percent of the seat's recorded stack counts as all-in: 99 of 100 does. An
      // unknown stack, or one of 0, proves nothing, so only the type ALLIN decides then.
      const isAllIn = type === 'ALLIN' || (type !== 'STRADDLE' && stack && amount >= 0.99 * stack);
      // A call is measured from the seat's own chips, a raise from the level to be matched: 30
      // over a bet of 10.5 raises 19.5. Both must be worked out before the account is updated
      // below.
      const calls = `calls ${formatPSAmount(amount - (totals[position] ?? 0))}`;
      const raises = `raises ${formatPSAmount(amount - level)} to ${formatPSAmount(amount)}`;
      const moves = {
        ANTE: '',
        STRADDLE: `posts straddle ${formatPSAmount(amount)}`,
        BET: `bets ${formatPSAmount(amount)}`,
        RAISE: raises,
        CALL: calls,
        ALLIN: amount > level ? raises : calls,
      };
      totals[position] = amount;
      // A short all-in must not lower the level: after 600, an all-in of 250 is written as a call
      // and the level stays at 600.
      if (type !== 'CALL' && (type !== 'ALLIN' || amount > level)) level = amount;
      return moves[type] + (isAllIn ? ' and is all-in' : '');
    };
    // Here write must meet the actions in the order of play, as each one changes the account. The
    // blinds are dropped only at places 0 and 1, since they get lines of their own. With SHOW and
    // MUCK gone too, write can take whatever has no amount and is no fold for a check.
    return streets[street]
      .filter(hasPosition)
      .filter((action, at) => !(isPreflop && at === BLINDS.indexOf(action.position) && isBlindPost(action)))
      .filter(({ type }) => type !== 'SHOW' && type !== 'MUCK')
      .map((action) => `${name(action.position)}: ${write(action)}`);
  };

  const [flop, turn, river] = [getFlop(board), getTurn(board), getRiver(board)];
  const cardsOf = (position: Position) => getCardsForPosition(hand, position);
  const heroCards = cardsOf(heroPosition);
  // A single SHOW is enough for the section, even without the dealer's showdown marker.
  const isShown = hasSeenShowdown(actions) || actions.some(({ type }) => type === 'SHOW');
  const hasFlop = board.length >= 6;

  const writeResult = (position: Position): string => {
    // The fold has to be established first, because determineFoldStreet doesn't report that there
    // was none.
    if (hasPositionFolded(hand, position)) return `folded ${determineFoldStreet(actions, position)}`;
    const cards = cardsOf(position);
    return cards ? `showed [${formatCards(cards)}]` : `collected (${pot})`;
  };

  // Optional parts are spread from arrays, so a missing one leaves no blank line behind.
  return [
    `PokerStars Hand #${handId}: ${formatGameType(hand.game)} (${formatPSAmount(blinds.small)}/${formatPSAmount(blinds.big)}) - ${formatDate(hand.timestamp, 'yyyy/MM/dd HH:mm:ss')} CET`,
    `Table '${tableName}' ${nbOfSeats}-max Seat #${seatNumber(buttonSeatIndex)} is the button`,
    ...seats.map((position, at) => {
      // A stack of 0 counts as unknown, so it also falls through to the effective stack and then
      // to the default.
      const stack = seatInfo[position]?.startingStack || effectiveStackSize || DEFAULT_STACK;
      return `Seat ${seatNumber(at)}: ${name(position)} (${formatPSAmount(stack)} in chips)`;
    }),
    ...streets.antes
      .filter(hasAmount)
      .map(({ position, amount }) => `${name(position)}: posts the ante ${formatPSAmount(amount)}`),
    `${name('SB')}: posts small blind ${formatPSAmount(blinds.small)}`,
    `${name('BB')}: posts big blind ${formatPSAmount(blinds.big)}`,
    '*** HOLE CARDS ***',
    ...(heroCards ? [`Dealt to ${heroName} [${formatCards(heroCards)}]`] : []),
    ...writeStreet('preflop'),
    ...(hasFlop ? [`*** FLOP *** [${formatCards(flop)}]`, ...writeStreet('flop')] : []),
    ...(turn ? [`*** TURN *** [${formatCards(flop)}] [${turn}]`, ...writeStreet('turn')] : []),
    ...(river ? [`*** RIVER *** [${formatCards(flop + turn)}] [${river}]`, ...writeStreet('river')] : []),
    ...(isShown
      ? [
          '*** SHOW DOWN ***',
          ...seats
            .filter((position) => !hasPositionFolded(hand, position) && cardsOf(position))
            .map((position) => `${name(position)}: shows [${formatCards(cardsOf(position)!)}]`),
        ]
      : []),
    '*** SUMMARY ***',
    `Total pot ${pot} | Rake 0`,
    ...(hasFlop ? [`Board [${formatCards(board)}]`] : []),
    ...seats.map((position, at) => {
      const role = ROLES[position] ?? '';
      return `Seat ${seatNumber(at)}: ${name(position)}${role} ${writeResult(position)}`;
    }),
  ].join('\n');
}
