import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { SettingsItem } from '../rows';
import { useFocusOnFault } from '.';

function Form() {
  const [isRefused, setRefused] = useState(false);
  const focusOnFault = useFocusOnFault();
  const save = () => {
    setRefused(true);
    focusOnFault();
  };
  return (
    <>
      <SettingsItem type="input" label="Name" />
      <SettingsItem type="input" label="Buy-in" errorMessage={isRefused ? 'Needed' : undefined} />
      <SettingsItem type="input" label="Rank" errorMessage={isRefused ? 'Not a number' : undefined} />
      <SettingsItem type="button" label="Save" onPress={save} />
    </>
  );
}

test('a refused form goes on in its first faulty field, and tells what is wrong', async () => {
  render(<Form />);
  expect(screen.queryByRole('alert')).toBeNull();
  await userEvent.click(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(document.activeElement).toBe(screen.getByRole('textbox', { name: 'Buy-in' })));
  expect(screen.getAllByRole('alert').map(({ textContent }) => textContent)).toEqual([
    'Needed',
    'Not a number',
  ]);
});
