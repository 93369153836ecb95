/*
 * Plays a three-handed hand through the drawn table and checks which cards can be seen and which
 * seats are drawn again. One history serves both tests: a helper turns a position in it into a
 * fresh table element, and rerendering with a later position moves the hand on. Draws are counted
 * through a mock that still renders the real seat.
 */
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { getTableStateProps } from '@/domain/hand';
import { aHand } from '@/domain/hand/aHand';
import { PlayerSeat } from './PlayerSeat';
import { type PokerTableProps, StaticSizePokerTable } from './StaticSizePokerTable';

jest.mock('./PlayerSeat', () => {
  const { PlayerSeat: drawn } = jest.requireActual('./PlayerSeat');
  return { PlayerSeat: jest.fn(drawn) };
});

const { history } = aHand({
  actions:
    'SB BET 1, BB RAISE 2, BTN CALL 2, SB CALL 2, BB CHECK, FLOP, SB ALLIN 98, BB FOLD, BTN CALL 98, TURN, RIVER, SHOWDOWN, SB SHOW',
  cards: { BTN: 'AhKx', SB: 'QhQd', BB: 'JhJd' },
  board: '2c3c',
  effectiveStackSize: 200,
});

/** As the editor does it: all is made anew for every action. */
const tableAt = (index: number, props: Partial<PokerTableProps> = {}) => {
  // The index counts the actions already played: 7 stands after the all-in, with the flop dealt,
  // and 13 after the last action, where the small blind has shown.
  const { dealtCommunityCards: board, ...table } = getTableStateProps(history, index, []);
  return (
    <StaticSizePokerTable
      width={276}
      height={400}
      board={board}
      {...table}
      onPlayerClicked={() => {}}
      {...props}
    />
  );
};
const seat = (name: RegExp) => within(screen.getByRole('button', { name }));
const cardsOf = (name: RegExp) =>
  seat(name)
    .queryAllByRole('img')
    .map((card) => card.getAttribute('aria-label'));

test('others hide their cards until they show them, and what is unknown stays so', () => {
  const { rerender } = render(tableAt(7, { hideNonHeroHoleCards: true }));
  expect(cardsOf(/HERO/)).toEqual(['Ah', 'Kx']);
  expect(cardsOf(/SB/)).toEqual(['Hidden card', 'Hidden card']);
  expect(within(screen.getByLabelText('Board')).getAllByRole('img')).toHaveLength(3);
  expect(screen.getByLabelText('?x')).toBeTruthy();

  rerender(tableAt(13, { hideNonHeroHoleCards: true }));
  expect(cardsOf(/SB/)).toEqual(['Qh', 'Qd']);
  // The big blind has folded, so there are no cards to find; a query that throws on no match would
  // fail here.
  expect(cardsOf(/BB/)).toEqual([]);
});

test('an action draws anew only the seats that it changes, and a press does what it does by then', async () => {
  const press = jest.fn();
  const { rerender } = render(tableAt(3));
  // Forgets the first render, which draws every seat.
  jest.mocked(PlayerSeat).mockClear();
  // The small blind calls, and the big blind is next.
  rerender(tableAt(4, { onPlayerClicked: press }));
  expect(jest.mocked(PlayerSeat).mock.calls.map(([{ player }]) => player.position)).toEqual(['SB', 'BB']);

  // The hero's seat was not drawn again, yet its press must reach the handler that came with the
  // last render.
  await userEvent.click(screen.getByRole('button', { name: /HERO/ }));
  expect(press.mock.calls).toEqual([[2]]);
});
