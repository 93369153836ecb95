import { act, fireEvent, render, screen } from '@testing-library/react';
import { Notifier, showInAppNotification, showToast } from '.';

beforeEach(() => jest.useFakeTimers());
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('of several quick calls only the first and the newest are seen', () => {
  render(<Notifier />);
  act(() => {
    for (const title of ['one', 'two', 'three']) showToast({ title });
  });
  expect(screen.getByRole('alert').textContent).toBe('one');
  wait(300);
  expect(screen.getByRole('alert').textContent).toBe('three');
  wait(3299);
  expect(screen.getByRole('alert').textContent).toBe('three');
  wait(1);
  wait(300);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a tap runs what the notice was given, once, and sends it away', () => {
  const onPress = jest.fn();
  render(<Notifier />);
  act(() => showInAppNotification({ message: 'A friend follows you', onPress }));
  expect(screen.getByRole('alert').textContent).toBe('StackoryNowA friend follows you');
  fireEvent.click(screen.getByText('A friend follows you'));
  wait(300);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('alert')).toBeNull();
});
