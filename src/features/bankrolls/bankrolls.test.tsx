import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentType } from 'react';
import { anExpense, aSession } from '@/domain/session/aSession';
import { sources } from '@/domain/sources';
import { toISO } from '@/domain/time';
import {
  addBankrollTransaction,
  createBankroll,
  editBankroll,
  getBankrollBalances,
  getBankrolls,
  setDefaultBankroll,
} from '@/state/bankrolls';
import { addSession, getSessionById } from '@/state/sessions';
import { store } from '@/state/store';
import { navigation, renderInApp } from '../../../test/render';
import { BankrollDetailsScreen } from './BankrollDetailsScreen';
import { CreateBankrollScreen } from './CreateBankrollScreen';
import { CreateBankrollTransactionScreen } from './CreateBankrollTransactionScreen';

const { goBack } = navigation;

beforeEach(() => {
  sources.now = () => Date.parse('2024-06-01T22:45:10.300Z');
  store.dispatch({ type: 'RESET' });
  store.dispatch({ type: 'RAW_SET_SESSIONS', sessions: [] });
  store.dispatch(createBankroll('Euro trip', 'EUR', 800.5, 'trip'));
  goBack.mockClear();
});

function open(Screen: ComponentType<never>, params: object = {}) {
  const Opened = Screen as ComponentType<{ route: object }>;
  return renderInApp(<Opened route={{ params }} />);
}
const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));
async function type(label: string | RegExp, text: string) {
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: label });
  await userEvent.clear(field);
  if (text) await userEvent.type(field, text);
}
const trip = () => getBankrolls(store.getState()).find(({ id }) => id === 'trip')!;
const balance = (id: string) => getBankrollBalances(store.getState()).get(id);

test.each([
  ['', 0],
  ['1500,5', 1500.5],
  ['-20', -20],
  ['1,234.50', 1234.5],
  ['1.2.3', undefined], // not 1.2
  ['a lot', undefined],
])('a starting balance of "%s" is %s', async (text, amount) => {
  open(CreateBankrollScreen);
  await type('Description', 'Online');
  await type(/^Starting balance/, text);
  await userEvent.dblClick(screen.getByRole('button', { name: 'Save' }));
  const created = getBankrolls(store.getState()).filter(({ name }) => name === 'Online');
  expect(created.map(({ initialAmount }) => initialAmount)).toEqual(amount === undefined ? [] : [amount]);
  expect(goBack).toHaveBeenCalledTimes(created.length);
  expect(screen.queryByRole('alert')?.textContent).toBe(amount === undefined ? 'invalid amount' : undefined);
});

test('a corrected starting balance replaces the old one', async () => {
  open(CreateBankrollScreen, { editBankrollId: 'trip' });
  await type(/^Starting balance/, '900');
  await press('Save');
  expect(trip()).toMatchObject({ name: 'Euro trip', initialAmount: 900 });
});

test('a new currency asks for its rate, which has to be above 0, and converts what was won with it', async () => {
  const won = { events: [{ id: 'c', type: 'CASHOUT' as const, amount: 500, timestamp: '' }] };
  const rate = { exchangeRateOverride: '0.9', exchangeRateOverrideCurrency: 'EUR' };
  store.dispatch(addSession(aSession({ ...won, ...rate, bankrollId: 'trip', expenses: [anExpense(200)] })));
  // Read from the field, which shows 800.13, it would be thousands.
  store.dispatch(editBankroll('trip', { initialAmount: 800.125 }));
  expect(balance('trip')).toBe(800.125 + 270);

  open(CreateBankrollScreen, { editBankrollId: 'trip' });
  expect(screen.queryByRole('textbox', { name: /^Exchange rate/ })).toBeNull();
  await userEvent.click(screen.getByText('EUR'));
  await userEvent.click(await screen.findByText('GBP (£)'));
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Exchange rate (EUR to GBP)' });
  expect(field.value).toBe('0.855');
  for (const refused of ['0', '-1', '0,8']) {
    await type(/^Exchange rate/, refused);
    await press('Save');
    expect(screen.getByRole('alert').textContent).toMatch(/^Please enter/);
  }
  expect(trip().currency).toBe('EUR');

  await type(/^Exchange rate/, '0.8');
  await press('Save');
  expect(trip()).toMatchObject({ name: 'Euro trip', currency: 'GBP', initialAmount: 800.125 });
  expect(balance('trip')).toBeCloseTo(800.125 + 300 * 0.72, 10);
});

test('transactions stand by their moments, with what they did to the balance', () => {
  const dates = [
    ['DEPOSIT', 1234.5, '2024-10-27T02:50:00+02:00'],
    ['WITHDRAWAL', 100, '2024-10-27T02:10:00+01:00'], // 20 minutes later, when the clock had been set back
    ['DEPOSIT', -20, '2024-06-01T10:00:00Z'],
    ['DEPOSIT', 0.5, '2024-06-01T10:00:00Z'],
  ] as const;
  for (const [type, amount, date] of dates) {
    store.dispatch(addBankrollTransaction('trip', { id: String(amount), type, amount, date }));
  }
  open(BankrollDetailsScreen, { bankrollId: 'trip' });
  const amounts = screen.getAllByText(/^[+-][\d,.]+€$/).map(({ textContent }) => textContent);
  expect(amounts).toEqual(['-100€', '+1,234.50€', '-20€', '+0.50€']);
  expect(screen.getByText('€1,915.50')).toBeTruthy();
});

test('a corrected transaction stays what it was, and loses the text that was deleted', async () => {
  const date = '2023-01-05T12:00:00Z';
  const booked = { id: 'tx', type: 'WITHDRAWAL', amount: 100, date, description: 'Rent' } as const;
  store.dispatch(addBankrollTransaction('trip', booked));
  open(CreateBankrollTransactionScreen, { bankrollId: 'trip', type: 'WITHDRAWAL', editTransactionId: 'tx' });
  await type('Amount', '80,25');
  await type('Description', '');
  await userEvent.click(screen.getByRole('button', { name: /Date/ }));
  // The wheel begins now.
  await userEvent.click(await screen.findByRole('button', { name: 'Confirm' }));
  await press('Save');
  expect(trip().transactions).toEqual([
    {
      id: 'tx',
      type: 'WITHDRAWAL',
      amount: 80.25,
      date: toISO('2024-06-01T22:45:10Z'),
      description: undefined,
    },
  ]);
});

test('a deleted bankroll leaves its sessions to the default one, which can not be deleted', async () => {
  store.dispatch(addSession(aSession({ bankrollId: 'trip' })));
  const main = getBankrolls(store.getState())[0]!.id;
  const remove = async () => {
    await press('More options');
    await userEvent.click(await screen.findByRole('button', { name: 'Delete' }));
  };
  store.dispatch(setDefaultBankroll('trip'));
  open(BankrollDetailsScreen, { bankrollId: 'trip' });
  await remove();
  await userEvent.click(await screen.findByRole('button', { name: 'I understand' }));
  expect(trip()).toBeTruthy();

  act(() => void store.dispatch(setDefaultBankroll(main)));
  await remove();
  await screen.findByText('Are you sure you want to delete this bankroll?');
  await press('Delete');
  await waitFor(() => expect(trip()).toBeUndefined());
  expect(getSessionById(store.getState(), 'session')?.bankrollId).toBe(main);
  expect(goBack).toHaveBeenCalledTimes(1);
});
