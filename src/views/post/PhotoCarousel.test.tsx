import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { PhotoCarousel } from './PhotoCarousel';

test('of several videos each can be removed', async () => {
  const removed: string[] = [];
  const draw = (...uris: string[]) => (
    <PhotoCarousel uris={uris} onRemoveUri={(uri) => void removed.push(uri)} />
  );
  const { rerender } = render(draw('flop.mp4', 'river.mp4'));
  const remove = () => userEvent.click(screen.getByRole('button', { name: 'Remove' }));
  await remove();
  rerender(draw('river.mp4'));
  await remove();
  expect(removed).toEqual(['flop.mp4', 'river.mp4']);
  rerender(draw());
  expect(screen.queryByRole('button')).toBeNull();
});
