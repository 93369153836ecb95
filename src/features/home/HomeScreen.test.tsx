/*
 * Presses the theme button on a screen joined to the real store and checks both effects.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { signals } from '@/platform/haptics/double';
import { getDarkMode } from '@/state/settings';
import { store } from '@/state/store';
import { HomeScreen } from './HomeScreen';

test('the button changes the theme and can be felt', async () => {
  render(
    <Provider store={store}>
      <HomeScreen />
    </Provider>,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Dark Mode' }));
  expect(getDarkMode(store.getState())).toBe('dark');
  // Compares the whole list, so a second vibration would fail the test as well.
  expect(signals).toEqual(['soft']);
});
