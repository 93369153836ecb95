import { act, renderHook } from '@testing-library/react';
import { setAppState } from '@/platform/app-state/double';
import { findNetwork } from '@/platform/network/double';
import { useRetryEffect } from './useRetryEffect';

test('a network that comes and goes, and a player who does, bring one try in a while', () => {
  jest.useFakeTimers();
  const causes: string[] = [];
  const { unmount } = renderHook(() => useRetryEffect((cause) => causes.push(cause)));
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  findNetwork();
  expect(causes).toEqual(['network return']);
  for (let second = 0; second < 4; second++) {
    setAppState('background');
    setAppState('active');
    findNetwork();
    pass(1);
  }
  expect(causes).toHaveLength(1);
  pass(1);
  expect(causes).toHaveLength(2);
  pass(60);
  expect(causes).toHaveLength(2);

  setAppState('background');
  expect(causes).toHaveLength(2);
  setAppState('active');
  expect(causes.at(-1)).toBe('background return');
  unmount();
  jest.useRealTimers();
});
