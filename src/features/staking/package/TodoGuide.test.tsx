import { fireEvent, render, screen } from '@testing-library/react';
import { TodoGuide } from './TodoGuide';

const names = ['Create', 'Share', 'Sell', 'Play'];
const guide = (done: string) => (
  <TodoGuide
    id="p1"
    title="Guide"
    steps={names.map((title) => ({
      title,
      completed: done.includes(title),
      description: `How to ${title}`,
      CTA: { text: 'Do it' },
    }))}
  />
);
const shown = () => screen.queryByText(/^How to/)?.textContent;
const press = (text: string | RegExp) => fireEvent.click(screen.getByText(text));

test('the guide explains the next step or the one that is pressed, and collapses once all is done', () => {
  const { rerender, unmount } = render(guide('Create'));
  expect(shown()).toBe('How to Share');
  press('Play');
  rerender(guide('Create'));
  expect(shown()).toBe('How to Play');
  press('Create');
  expect(shown()).toBe('How to Play');
  rerender(guide('Create Share'));
  expect(shown()).toBe('How to Sell');

  press(/^Guide/);
  unmount();
  const next = render(guide('Create Share'));
  expect(shown()).toBeUndefined();
  press(/^Guide/);
  expect(shown()).toBe('How to Sell');
  next.rerender(guide('Create Share Sell Play'));
  expect(screen.queryByText('Play')).toBeNull();
  press(/^Guide/);
  expect(screen.getByText('Play')).toBeTruthy();
});
