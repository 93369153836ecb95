/*
 * Pulls a real list down under fake timers and checks how long the spinner stays and whether a
 * success signal follows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ScrollView } from 'react-native';
import { signals } from '@/platform/haptics/double';
import { PullToRefresh } from '.';

/**
 * One finger going down by 290; the last event has no touches left, as the finger is up.
 */
const pull = (list: HTMLElement) => {
  const at = (pageY: number) => ({
    touches: [{ identifier: 0, pageY }],
    changedTouches: [{ identifier: 0, pageY }],
  });
  fireEvent.touchStart(list, at(10));
  fireEvent.touchMove(list, at(300));
  fireEvent.touchEnd(list, { ...at(300), touches: [] });
};
const isSpinning = () => screen.queryByRole('progressbar') !== null;

test.each([
  ['succeeds', () => Promise.resolve(), ['success']],
  ['fails', () => Promise.reject(new Error('offline')), []],
])('a refresh that %s at once spins for half a second', async (_, onAsyncRefresh, expected) => {
  jest.useFakeTimers();
  // The array is shared between cases, so it is emptied first.
  signals.length = 0;
  const control = <PullToRefresh onAsyncRefresh={onAsyncRefresh} />;
  render(<ScrollView testID="list" refreshControl={control} />);
  pull(screen.getByTestId('list'));
  // 490 and then 10 more pin the end to 500 ms, with no signal before it.
  await act(() => jest.advanceTimersByTimeAsync(490));
  expect([isSpinning(), signals]).toEqual([true, []]);
  await act(() => jest.advanceTimersByTimeAsync(10));
  expect([isSpinning(), signals]).toEqual([false, expected]);
});
