/*
 * Plays through the equity screen with fake timers: cards are picked for the board and a third
 * player, and the percentages are read after each calculation. The helpers press, pick and then
 * move the clock themselves, so the steps of the test must stay in order, each building on the
 * cards and figures left by the one before.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { pressBack } from '@/platform/back-press/double';
import { renderInApp } from '../../../../test/render';
import { EquityVsHandScreen } from './EquityVsHandScreen';

beforeEach(() => jest.useFakeTimers());

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const press = (name: string | RegExp) =>
  act(async () => fireEvent.click(screen.getByRole('button', { name })));
const pick = async (place: RegExp, cards: string) => {
  await press(place);
  for (const card of cards.split(' ')) {
    await act(async () => fireEvent.click(screen.getByLabelText(card, { selector: '[role=checkbox]' })));
  }
  await act(async () => fireEvent.click(screen.getByText('Done')));
  await wait(300);
};
/**
 * Two waits, as a timer that starts only once the first step has rendered needs time of its own.
 */
const calculate = async () => {
  await press('Calculate');
  await wait(750);
  await wait(300);
};
const figures = () => screen.queryAllByText(/%$/).map((figure) => figure.textContent);

test('used cards can not be taken, and figures stay until others are worked out', async () => {
  renderInApp(<EquityVsHandScreen />);
  // Th is refused, 2s goes in and out again with its second press, and 5s would be the sixth card.
  await pick(/^Board/, 'Kd Th 7c 2s 2s 2h 3h 4s 5s');
  expect(screen.getByLabelText('Board Kd 7c 2h 3h 4s')).toBeTruthy();
  // Neither the back button nor the backdrop ends a calculation, which still runs after 749 ms.
  await press('Calculate');
  pressBack();
  fireEvent.click(screen.getByTestId('backdrop'));
  await wait(749);
  expect([screen.queryByText('Calculating...') !== null, figures()]).toEqual([true, []]);
  await wait(1);
  await wait(300);
  expect([screen.queryByText('Calculating...'), figures()]).toEqual([null, ['100%']]);

  await press('Add player');
  await calculate();
  expect(figures()).toEqual(['100%']);
  await pick(/^Player 3/, 'Qs Qd');
  await pick(/^Board/, 'Kd 7c');
  await calculate();
  expect(screen.getByText('Something went wrong...')).toBeTruthy();
  expect(figures()).toEqual(['100%']);
  await act(async () => fireEvent.click(screen.getByText('Ok')));
  await wait(300);
  // Four sixes with an ace beat whatever the players hold, so three of them share the pot: 100 / 3
  // = 33.33.
  await pick(/^Board/, '6d 6c 6s 6h Ad');
  await calculate();
  expect(figures()).toEqual(['33.33%', '33.33%', '33.33%']);
});
