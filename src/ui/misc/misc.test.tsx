import { act, render, screen } from '@testing-library/react';
import { BlurrableTextInput, withRenderQueue } from '.';

test('queued components appear one by one, also when one leaves while it has its turn', () => {
  jest.useFakeTimers();
  const Timer = withRenderQueue(({ name }: { name: string }) => <i>{name}</i>);
  const all = (names: string[]) => names.map((name) => <Timer key={name} name={name} />);
  const { rerender, container } = render(all(['a', 'b', 'c']));
  const after = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return container.textContent;
  };
  expect([after(0), after(50), after(50)]).toEqual(['a', 'ab', 'abc']);
  rerender(all([]));
  rerender(all(['d']));
  expect(after(600)).toBe('d');
  jest.useRealTimers();
});

test('a field that is taken away is left, with what its handler knows by then', () => {
  const left: string[] = [];
  const field = (text: string) => <BlurrableTextInput value={text} onBlur={() => left.push(text)} />;
  const { rerender, unmount } = render(field('old'));
  rerender(field('new'));
  expect(screen.getByDisplayValue('new')).toBeTruthy();
  unmount();
  expect(left).toEqual(['new']);
});
