import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { renderInApp } from '../../../../test/render';
import { BigBlindCalculatorScreen } from './BigBlindCalculatorScreen';
import { DealCalculator } from './DealCalculator';

/** What stands there once the keys were pressed in the field. */
const type = async (name: string, keys: string) => {
  const field = screen.getByRole<HTMLInputElement>('textbox', { name });
  await userEvent.click(field);
  await userEvent.keyboard(keys);
  return field.value;
};

test('big blinds follow each key, whatever was deleted before', async () => {
  renderInApp(<BigBlindCalculatorScreen />);
  const figures = () =>
    ['BBs', 'M-value'].map((name) => screen.getByText(name).parentElement?.nextElementSibling?.textContent);
  expect(figures()).toEqual(['100', '66.7']);
  expect(await type('Big blind', '1,5')).toBe('1,5');
  expect(figures()).toEqual(['133', '80.0']);
  expect(await type('Big blind', '{End}{Backspace}{Backspace}{Backspace}')).toBe('0');
  expect(figures()).toEqual(['-', '200.0']);
  expect(await type('Big blind', '{End}100')).toBe('100');
  await type('Chip stack', '250');
  expect(figures()).toEqual(['3', '2.5']);
});

test('a deal of up to seven follows each key, a larger one waits for a press', async () => {
  renderInApp(<DealCalculator />);
  const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));
  const shares = () => screen.getAllByText(/^\d+(\.\d\d)?$/).map((share) => share.textContent);
  expect(shares()).toEqual(['38.39', '32.75', '28.86']);
  await press('Remove player');
  await type('Stack 1', '4000');
  await type('Stack 2', '2000');
  await type('Payout 1', '60');
  expect(await type('Payout 2', '9{Backspace}40')).toBe('40');
  expect(shares()).toEqual(['53.33', '46.67']);

  for (let row = 3; row <= 8; row++) await press('Add player');
  await type('Stack 8', '6000');
  expect(shares()).toEqual(['53.33', '46.67', '0.00', '0.00', '0.00', '0.00', '0.00', '0']);
  await press('Calculate');
  // Half of the chips: first with 1/2, second with 1/3 · 3/4 + 1/6 · 3/5.
  expect(shares()).toEqual(expect.arrayContaining(['44.00']));
  await press('Remove player');
  expect(shares()).toEqual(['53.33', '46.67', '0.00', '0.00', '0.00', '0.00', '0.00']);
  expect(screen.queryByRole('button', { name: 'Calculate' })).toBeNull();
});
