import { act, renderHook } from '@testing-library/react';
import { FireworksProvider, useFireworks } from '.';

test('a second call changes nothing until the fireworks are over', () => {
  jest.useFakeTimers();
  const { result } = renderHook(useFireworks, { wrapper: FireworksProvider });
  const isSkyLit = () => document.querySelector('[aria-hidden]') !== null;
  const after = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return isSkyLit();
  };
  act(() => result.current.showFireworks());
  expect(after(100)).toBe(false);
  act(() => result.current.showFireworks());
  expect([after(199), after(1), after(2499), after(1), after(500)]).toEqual([
    false,
    true,
    true,
    false,
    false,
  ]);
  act(() => result.current.showFireworks({ delayInMs: 0 }));
  expect(after(0)).toBe(true);
});
