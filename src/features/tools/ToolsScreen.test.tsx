import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { navigation, renderInApp } from '../../../test/render';
import { ToolsScreen } from './ToolsScreen';

test('favorites come first, and the others keep their order', async () => {
  renderInApp(<ToolsScreen />);
  const listed = () =>
    screen.getAllByRole('switch').map((star) => star.getAttribute('aria-label')?.slice(10));
  const first = ['Explore Stackory', 'Hand Replayer', 'Staking', 'Casino balances', 'Deal/ICM Calculator'];
  const ranges = ['Hand Ranges', 'Equity vs hand'];
  const last = ['Player Notes', 'Join our Discord'];
  expect(listed()).toEqual([...first, ...ranges, 'Notepad', 'CSV Export', 'PDF Export', ...last]);

  await userEvent.click(screen.getByRole('switch', { name: 'Favorite: PDF Export' }));
  await userEvent.click(screen.getByRole('switch', { name: 'Favorite: Notepad' }));
  expect(listed()).toEqual(['Notepad', 'PDF Export', ...first, ...ranges, 'CSV Export', ...last]);

  await userEvent.click(screen.getByText('Casino balances'));
  expect(navigation.navigate).toHaveBeenCalledWith('CasinoBalances');
});
