import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { later, setScreens } from '@/navigation';
import { navigation, renderInApp } from '../../../test/render';
import { ToolsScreen } from './ToolsScreen';

test('favorites come first, and what has no screen yet is absent', async () => {
  setScreens({ Hands: later, Staking: later, Players: later, CSVExport: later });
  renderInApp(<ToolsScreen />);
  const listed = () =>
    screen.getAllByRole('switch').map((star) => star.getAttribute('aria-label')?.slice(10));
  const others = ['Casino balances', 'Deal/ICM Calculator', 'Hand Ranges', 'Equity vs hand'];
  expect(listed()).toEqual(['Explore Stackory', ...others, 'Notepad', 'PDF Export', 'Join our Discord']);

  await userEvent.click(screen.getByRole('switch', { name: 'Favorite: PDF Export' }));
  await userEvent.click(screen.getByRole('switch', { name: 'Favorite: Notepad' }));
  expect(listed()).toEqual(['Notepad', 'PDF Export', 'Explore Stackory', ...others, 'Join our Discord']);

  await userEvent.click(screen.getByText('Casino balances'));
  expect(navigation.navigate).toHaveBeenCalledWith('CasinoBalances');
});
