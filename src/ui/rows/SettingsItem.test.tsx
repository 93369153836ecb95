/*
 * Renders `SettingsItem` as a user would meet it and pins which part of a row answers a press,
 * what a field shows and how the password toggle works.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { SettingsItem } from '.';

// The click on the label finds no handler, since a switch row has no press of its own. The switch
// then reports the opposite of `value`, here true for false.
test('a switch row reacts on the switch alone, which tells its new position', async () => {
  const onPress = jest.fn();
  render(<SettingsItem type="switch" label="Sounds" value={false} onPress={onPress} />);
  await userEvent.click(screen.getByText('Sounds'));
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.click(screen.getByRole('switch', { name: 'Sounds' }));
  expect(onPress).toHaveBeenCalledWith(true);
});

// `disabled` isn't handed to the row's own touchable.
test('a disabled row still answers presses', async () => {
  const onPress = jest.fn();
  render(<SettingsItem label="Venue" disabled onPress={onPress} />);
  await userEvent.click(screen.getByRole('button', { name: 'Venue' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// The 5 is no string, so the field starts empty and keeps its own text.
test('a field whose value is a number keeps what was typed', async () => {
  const onValueChange = jest.fn();
  render(<SettingsItem type="input" label="Table" value={5} onValueChange={onValueChange} />);
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Table' });
  expect(field.value).toBe('');
  await userEvent.type(field, '12');
  expect([field.value, onValueChange.mock.lastCall]).toEqual(['12', ['12']]);
});

test('a password is hidden until its toggle is pressed', async () => {
  render(<SettingsItem type="password" label="Password" value="secret" />);
  // A function, so that each check reads the input's type afresh after a press.
  const type = () => screen.getByDisplayValue<HTMLInputElement>('secret').type;
  expect(type()).toBe('password');
  await userEvent.click(screen.getByRole('button', { name: 'Show password' }));
  expect(type()).toBe('text');
  await userEvent.click(screen.getByRole('button', { name: 'Hide password' }));
  expect(type()).toBe('password');
});
