import { act, renderHook } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { sources } from '@/domain/sources';
import { setAppState } from '@/platform/app-state/double';
import { store } from './store';
import { useToday } from './useToday';

test('the day changes at midnight, and when the phone wakes up days later', () => {
  jest.useFakeTimers();
  let time = new Date(2025, 2, 29, 23, 59).getTime();
  sources.now = () => time;
  const { result } = renderHook(useToday, {
    wrapper: ({ children }: { children: ReactNode }) => createElement(Provider, { store, children }),
  });
  const pass = (minutes: number) =>
    act(() => {
      time += minutes * 60_000;
      jest.advanceTimersByTime(minutes * 60_000);
    });
  expect(result.current).toBe('2025-03-29');
  pass(2);
  expect(result.current).toBe('2025-03-30');
  pass(24 * 60);
  expect(result.current).toBe('2025-03-31');

  act(() => setAppState('background'));
  time = new Date(2025, 3, 5, 9).getTime();
  act(() => setAppState('active'));
  expect(result.current).toBe('2025-04-05');
  jest.useRealTimers();
});
