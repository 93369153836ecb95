import { cleanup, fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { Hand } from '@/domain/hand/types';
import type { ParamsOf } from '@/navigation';
import { getDefaultBankroll } from '@/state/bankrolls';
import { store } from '@/state/store';
import { navigation, renderScreen } from '../../../../test/render';
import { CreateHandScreen } from './CreateHandScreen';

/** The hand that the editor gets. */
function start(params: ParamsOf<'CreateHand'>): Hand {
  renderScreen(CreateHandScreen, params);
  fireEvent.click(screen.getByRole('button', { name: 'Start recording hand' }));
  cleanup();
  return navigation.navigate.mock.lastCall[1].params.params.hand;
}

test('a hand begins as the session is played, or as the last one was', () => {
  const cashGame = { sessionId: 'tonight', stake: '1/2', tableSize: 2, currency: 'EUR', effStackSize: 300 };
  expect(start(cashGame)).toMatchObject({
    sessionId: 'tonight',
    stake: '1/2',
    currency: 'EUR',
    history: { nbOfSeats: 3, effectiveStackSize: 300 },
  });
  expect(start(undefined)).toMatchObject({ stake: '1/2', currency: 'EUR', history: { nbOfSeats: 3 } });
});

test('after a tournament, whose chips are no money, hands are in the usual currency again', () => {
  expect(start({ currency: '', stake: '100/200' })).toMatchObject({
    currency: '',
    history: { effectiveStackSize: 20_000 },
  });
  expect(start(undefined).currency).toBe(getDefaultBankroll(store.getState()).currency);
});

test.each([
  ['1500.50', 1500],
  ['1,500', 1500],
  ['150,50', 150],
  ['0', 0],
])('an effective stack typed as %s is %s', async (typed, stack) => {
  renderScreen(CreateHandScreen, { stake: '1/2' });
  await userEvent.type(screen.getByRole('textbox', { name: 'Effective Stack' }), typed);
  fireEvent.click(screen.getByRole('button', { name: 'Start recording hand' }));
  const { hand } = navigation.navigate.mock.lastCall[1].params.params;
  expect(hand.history.effectiveStackSize).toBe(stack);
});
