import { act, renderHook } from '@testing-library/react';
import { setAppState } from '@/platform/app-state/double';
import { useAutosavedText } from './useAutosavedText';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test('what was typed is kept when the player leaves the app or the screen, and only if it is new', () => {
  const kept: string[] = [];
  const { result, unmount } = renderHook(() =>
    useAutosavedText('Seat 4 is loose', (text) => void kept.push(text)),
  );
  const type = (text: string) => act(() => result.current.setText(text));
  const leaveTheApp = () => {
    act(() => setAppState('background'));
    act(() => setAppState('active'));
  };
  leaveTheApp();
  expect(kept).toEqual([]);

  type('Seat 4 is loose, seat 5 tight\n');
  leaveTheApp();
  leaveTheApp();
  expect(kept).toEqual(['Seat 4 is loose, seat 5 tight']);

  type('Forget it');
  unmount();
  expect(kept).toHaveLength(2);
});
