import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from '../text';
import { dark, light, ThemeContext } from '../theme';
import { darken } from '../theme/darken';
import { Button, type ButtonType, SafeTouchable, Touchable } from '.';

test('a second press counts only when more than 250 ms have passed since the last that did', () => {
  jest.useFakeTimers();
  const accepted: number[] = [];
  const start = performance.now();
  render(
    <SafeTouchable onPress={() => accepted.push(performance.now() - start)}>
      <Text>Post</Text>
    </SafeTouchable>,
  );
  for (const pause of [0, 100, 150, 1, 250, 1]) {
    jest.advanceTimersByTime(pause);
    fireEvent.click(screen.getByRole('button'));
  }
  expect(accepted).toEqual([0, 251, 502]);
});

test('a finger that lifts after a long press clicks nothing that opened below it', () => {
  jest.useFakeTimers();
  const onLongPress = jest.fn();
  render(<Touchable accessibilityRole="button" onPress={jest.fn()} onLongPress={onLongPress} />);
  const button = screen.getByRole('button');
  const hold = (ms: number) => {
    const touches = [{ identifier: 0, target: button, clientX: 5, clientY: 5 }];
    fireEvent.touchStart(button, { touches, changedTouches: touches });
    act(() => jest.advanceTimersByTime(ms));
    return { makesClick: fireEvent.touchEnd(button, { touches: [], changedTouches: touches }) };
  };
  expect([hold(100), hold(700), hold(100)].map(({ makesClick }) => makesClick)).toEqual([true, false, true]);
  expect(onLongPress).toHaveBeenCalledTimes(1);
});

test.each<[ButtonType, string, string]>([
  ['primary', 'rgb(80, 33, 233)', 'rgb(80, 33, 233)'],
  ['secondaryLight', 'rgb(231, 231, 231)', 'rgb(38, 38, 38)'],
  ['secondary', 'rgb(215, 218, 224)', 'rgb(38, 38, 38)'],
  ['cancel', 'rgb(215, 215, 219)', 'rgb(38, 38, 38)'],
  ['destructive', 'rgb(183, 2, 24)', 'rgb(136, 15, 49)'],
])('a pressed %s button is %s, in the dark theme %s', (type, inLight, inDark) => {
  expect([light, dark].map((theme) => darken(theme.button[type].background, 5))).toEqual([inLight, inDark]);
});

test('a busy button still takes presses, a disabled one none', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Button text="Save" loading onPress={onPress} />);
  expect(screen.queryByText('Save')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  rerender(<Button text="Save" disabled onPress={onPress} />);
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a nested provider fixes the theme of what it holds', () => {
  render(
    <ThemeContext value={dark}>
      <Text>dark</Text>
      <ThemeContext value={light}>
        <Text>light</Text>
      </ThemeContext>
    </ThemeContext>,
  );
  const colors = ['dark', 'light'].map((text) => getComputedStyle(screen.getByText(text)).color);
  expect(colors).toEqual(['rgb(228, 228, 231)', 'rgb(0, 0, 0)']);
});
