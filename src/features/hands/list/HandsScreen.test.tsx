import { act, fireEvent, screen } from '@testing-library/react';
import { aHand } from '@/domain/hand/aHand';
import { deleteHand, saveHand } from '@/state/hands';
import { getHandFilters, setHandFilters } from '@/state/sessions';
import { store } from '@/state/store';
import { navigation, renderScreen } from '../../../../test/render';
import { HandsScreen } from './HandsScreen';

const hand = (id: string, heroPosition: string, timestamp: number) => aHand({ id, heroPosition, timestamp });
const titles = () => screen.queryAllByText(/ in /).map(({ textContent }) => textContent);

test('a hand is picked from those given, as long as it is there', () => {
  const given = [hand('old', 'SB', 1), hand('new', 'BB', 3), hand('gone', 'BTN', 2)];
  for (const each of [...given, hand('other', 'BTN', 4)]) store.dispatch(saveHand(each));
  // Left from an earlier visit.
  store.dispatch(setHandFilters([{ type: 'result', result: 'win' }]));
  const onSelectHand = jest.fn();
  renderScreen(HandsScreen, { hands: given, onSelectHand });
  expect(getHandFilters(store.getState())).toEqual([]);
  expect(titles()).toEqual(['Unknown hand in BB', 'Unknown hand in BTN', 'Unknown hand in SB']);
  act(() => void store.dispatch(deleteHand('gone')));
  expect(titles()).toEqual(['Unknown hand in BB', 'Unknown hand in SB']);

  const row = screen.getByText('Unknown hand in SB');
  // A double tap, however busy the machine is.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now());
  fireEvent.click(row);
  fireEvent.click(row);
  clock.mockRestore();
  expect(onSelectHand.mock.calls.map(([{ id }]) => id)).toEqual(['old']);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
