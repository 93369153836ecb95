import { topLevelReducer } from '../rootReducer';
import type { RootState } from '../types';
import {
  createBankroll,
  editBankroll,
  getBankrolls,
  getDefaultBankroll,
  getSelectedBankroll,
  getSelectedBankrollId,
  setDefaultBankroll,
  setSelectedBankrollId,
} from '.';

const fresh = topLevelReducer(undefined, { type: 'START' });
const reduce = (state: RootState, ...actions: { type: string }[]) =>
  actions.reduce<RootState>(topLevelReducer, state);
const two = reduce(fresh, createBankroll('Online', 'EUR', 50, 'online'));
const main = getBankrolls(fresh)[0]!;

test('there is always one default bankroll, and it stays', () => {
  expect(main).toMatchObject({ name: 'Main Bankroll', currency: 'USD', isDefaultBankroll: true });
  expect(reduce(two, { type: 'DELETE_BANKROLL', bankrollId: main.id } as never).bankrolls).toBe(
    two.bankrolls,
  );
  const moved = reduce(two, setDefaultBankroll('online'), setDefaultBankroll('unknown'));
  expect(getBankrolls(moved).map(({ isDefaultBankroll }) => isDefaultBankroll)).toEqual([false, true]);

  const none = getBankrolls(two).map((bankroll) => ({ ...bankroll, isDefaultBankroll: false }));
  const mended = reduce({ ...two, bankrolls: { bankrolls: none } }, { type: 'ANYTHING' });
  expect(getDefaultBankroll(mended).id).toBe(main.id);
});

test('who signs out goes on with a bankroll that the account doesn’t know', () => {
  expect(getDefaultBankroll(reduce(fresh, { type: 'LOGOUT' })).id).not.toBe(main.id);
});

test('an edit replaces what it names, empty text and 0 included', () => {
  const edited = reduce(two, editBankroll('online', { name: '', initialAmount: 0 }));
  expect(getBankrolls(edited)[1]).toMatchObject({ name: '', initialAmount: 0, currency: 'EUR' });
});

test('an id can be taken only once', () => {
  expect(() => reduce(two, createBankroll('Again', 'EUR', 0, 'online'))).toThrow(
    'Trying to add a new bankroll with existing is: online',
  );
});

test('a selection that names no bankroll shows the first', () => {
  expect(getSelectedBankroll(reduce(two, setSelectedBankrollId('online'))).name).toBe('Online');
  expect(getSelectedBankroll(reduce(two, setSelectedBankrollId('gone'))).id).toBe(main.id);
  const empty = { ...fresh, bankrolls: { bankrolls: [] } };
  expect(getSelectedBankrollId(empty)).toBeUndefined();
  expect(getDefaultBankroll(empty)).toMatchObject({ name: 'Main Bankroll', currency: 'USD' });
});
