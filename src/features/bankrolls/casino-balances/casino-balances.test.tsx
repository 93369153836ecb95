import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { CasinoBalanceTransaction } from '@/domain/money/types';
import { createCasinoBalanceForVenue, getCasinoBalances } from '@/state/casino-balances';
import { store } from '@/state/store';
import { navigation, renderInApp, renderScreen } from '../../../../test/render';
import { CasinoBalancesScreen } from './CasinoBalancesScreen';
import { CreateCasinoBalanceTransaction } from './CreateCasinoBalanceTransaction';

const balance = () => getCasinoBalances(store.getState())[0]!;
const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));

/** Fills in the form that the screen has opened, or one for an edit. */
async function save(amount: string, transactionToEdit?: CasinoBalanceTransaction) {
  const params = transactionToEdit
    ? { balanceId: balance().id, venue: 'Aria', transactionToEdit }
    : navigation.navigate.mock.lastCall[1];
  const form = renderScreen(CreateCasinoBalanceTransaction, params);
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Amount' });
  await userEvent.clear(field);
  if (amount) await userEvent.type(field, amount);
  await userEvent.type(screen.getAllByRole('textbox').at(-1)!, '!');
  await userEvent.dblClick(screen.getByRole('button', { name: transactionToEdit ? 'Update' : 'Add' }));
  form.unmount();
}

test('a venue’s balance follows what the player books by hand', async () => {
  store.dispatch(createCasinoBalanceForVenue('Aria', 'EUR'));
  renderInApp(<CasinoBalancesScreen />);
  const shows = (figure: string, ...rows: string[]) => {
    expect(screen.getByText(figure)).toBeTruthy();
    const amounts = screen.queryAllByText(/^[+-]?[\d,.]+€$/).map(({ textContent }) => textContent);
    // The list lays its rows out in an order of its own.
    expect(amounts.sort()).toEqual(rows.sort());
  };
  const book = async (action: string, amount: string) => {
    await press(action);
    await save(amount);
  };
  shows('€0');
  await book('Change balance', '100.1');
  await book('Deposit', '0.2');
  shows('€100.3', '+0.20€', '100.10€');
  await book('Withdraw', '500');
  shows('€0', '-100.30€', '+0.20€', '100.10€');

  await save('40', balance().transactions[0]);
  await save('', balance().transactions[1]);
  shows('€60.1', '-40€', '+0€', '100.10€');
  expect(balance().transactions.map(({ description }) => description)).toEqual(['!!', '!!', '!']);
});
