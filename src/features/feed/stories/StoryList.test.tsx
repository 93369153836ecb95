import { fireEvent, screen } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { renderInApp } from '../../../../test/render';
import { StoryList } from './StoryList';
import type { Story } from './sortStories';
import type { Stories } from './useStories';

test('a long row draws whom it shows, and all others as it is scrolled', () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 300, height: 800, scale: 1, fontScale: 1 });
  const story = (id: string, isSuggested: boolean): Story => ({
    __typename: 'Story',
    user: { id, handle: id, name: id, avatarUrl: null } as Story['user'],
    isSelf: false,
    isSuggested,
    items: [{ id, timestamp: 1 } as Story['items'][number]],
  });
  const stories = Array.from({ length: 40 }, (_, at) => story(`player ${at}`, at < 10));
  renderInApp(<StoryList showSuggested stories={{ data: { stories } } as Stories} />);
  const rings = () => screen.getAllByRole('button').map(({ textContent }) => textContent);
  expect(rings().length).toBeLessThan(15);

  let row = screen.getByText(rings()[0]!) as HTMLElement;
  while (getComputedStyle(row).overflowX !== 'auto') row = row.parentElement!;
  fireEvent.scroll(row, { target: { scrollLeft: 2400 } });
  expect(rings()).toHaveLength(40);
  expect(rings().slice(-10).sort()).toEqual(stories.slice(0, 10).map(({ user }) => user.handle));
});
