import { act, render } from '@testing-library/react';
import { setAppState } from '@/platform/app-state/double';
import { useReturnFromBackgroundOrFocus } from './hooks';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));

const onReturn = jest.fn();
function Screen() {
  useReturnFromBackgroundOrFocus(onReturn);
  return null;
}

test('a screen hears of each return to it, from outside the app and from another screen', () => {
  const { rerender } = render(<Screen />);
  const focus = (isFocused: boolean) => {
    mockIsFocused = isFocused;
    rerender(<Screen />);
  };
  const expectReturns = (times: number) => expect(onReturn).toHaveBeenCalledTimes(times);
  expectReturns(0);
  act(() => setAppState('background'));
  act(() => setAppState('active'));
  expectReturns(1);
  focus(false);
  act(() => setAppState('background'));
  act(() => setAppState('active'));
  expectReturns(1);
  focus(true);
  expectReturns(2);
});
