/*
 * Plays the player's part on the import screens: it sets what the doubles of the file picker and
 * the clipboard hold, presses buttons by their names, and then reads the shown text, the recorded
 * requests and the app's own store. The store is one object shared by all tests here, so it is
 * reset before each of them. Where sessions are imported from a file or a copied text, the
 * bankroll balances are compared before and after the migrations run, because a balance kept
 * wrongly at the import could otherwise show only at the next start.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { anExpense, aSession } from '@/domain/session/aSession';
import { clipboard } from '@/platform/clipboard/double';
import { choice } from '@/platform/files/double';
import { requests } from '@/platform/http/double';
import { getBankrollBalances, getBankrolls, getDefaultBankroll } from '@/state/bankrolls';
import { runMigrations } from '@/state/device';
import { addSession, getSessions } from '@/state/sessions';
import { store } from '@/state/store';
import { navigation, renderInApp, renderScreen } from '../../../../test/render';
import { ImportPokerIncomeScreen, ImportPokerManagerScreen } from './copiedTexts';
import { DataImportScreen } from './DataImportScreen';
import { ImportRungoodScreen } from './ImportRungoodScreen';

const sample = (name: string) =>
  readFileSync(join(__dirname, '../../../domain/imports/samples', name), 'utf8');
/**
 * Waits for the button to appear, so a press may directly follow a render or an earlier press.
 */
const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));

/**
 * Keys the balances by name and currency, since the ids of imported bankrolls can't be known here.
 * Two bankrolls alike in both would fall into one key, and the later one would win.
 */
const getBalances = () => {
  const state = store.getState();
  const balances = getBankrollBalances(state);
  return Object.fromEntries(
    getBankrolls(state).map(({ id, name, currency }) => [`${name} ${currency}`, balances.get(id)]),
  );
};

beforeEach(() => act(() => void store.dispatch({ type: 'RESET' })));

/**
 * The double has to hold its file before the press. An Error as content stands for a file that
 * can't be read.
 */
async function choose(content: string | Error) {
  choice.file = { name: 'export.csv', type: 'text/csv', content };
  await press('Choose File');
}

test('balances are right at once, and stay so at the next start', async () => {
  const { id: bankrollId } = getDefaultBankroll(store.getState());
  store.dispatch(addSession(aSession({ bankrollId, expenses: [anExpense(70)] })));
  renderScreen(DataImportScreen, { source: 'PokerBankrollTracker' });
  await choose(sample('poker-bankroll-tracker.csv'));
  await screen.findByText('Failed to parse 2 sessions.');
  // Reading the file stores nothing yet: there is still only the session added above, until the
  // player confirms.
  expect(getSessions(store.getState())).toHaveLength(1);

  await press('Add 3 sessions');
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalled());
  // 1500 paid in, 200 paid out and 140 won; the others hold one session each.
  const balances = {
    'Main Bankroll USD': -70,
    'Home EUR': 1440,
    'Away USD': -90,
    'Default Bankroll USD': 50,
  };
  // Home comes to 1500 - 200 + 140 = 1440. The -70 is the expense of the session that was there
  // before the import, which has to survive it.
  expect(getBalances()).toEqual(balances);
  expect(getDefaultBankroll(store.getState()).name).toBe('Home');
  store.dispatch(runMigrations());
  expect(getBalances()).toEqual(balances);
});

test.each([
  ['that can’t be read', new Error('Gone'), 'Error: Gone'],
  ['with a currency that the app lacks', 'Type,Currency Code\nCash Game,XXX', /"XXX" is not supported/],
  ['without a row', 'Type,Currency Code', 'There are no sessions in it.'],
])('a file %s is refused with its reason, and another can be chosen', async (_, content, reason) => {
  const before = store.getState();
  renderScreen(DataImportScreen, { source: 'PokerAnalytics6' });
  await choose(content);
  await screen.findByText(reason);
  // Compares by identity, not by content: a refused file must not change the state at all, not
  // even into an equal copy.
  expect(store.getState()).toBe(before);
  await choose(sample('poker-analytics-6.csv'));
  await screen.findByRole('button', { name: 'Add 4 sessions' });
  expect(screen.queryByText(reason)).toBeNull();
});

test('a file goes to the import service under the address that is shown', async () => {
  renderInApp(<ImportRungoodScreen />);
  choice.file = { name: '../years.csv', type: 'text/csv', content: 'a,b' };
  await press('Pick file');
  await waitFor(() => expect(requests).toHaveLength(1));
  const form = requests[0]!.options!.body as FormData;
  // The spread keys keep the order in which they were appended, so this checks the order of the
  // fields too.
  expect([...form.keys()]).toEqual(['connectionId', 'source', 'file']);
  expect([form.get('source'), form.get('file')]).toEqual(['rungood', expect.any(File)]);
  // The id in the form has to be the one in the address on the screen, or mail sent there would
  // belong to another connection than the uploaded file.
  expect(screen.getByText(`${form.get('connectionId')}@import.stackory.app`)).toBeTruthy();
});

const income = sample('poker-income.txt');
test.each([
  ['nothing', undefined, 'There is nothing on your clipboard.', 0],
  ['something else', 'Dear diary', 'Invalid data format.', 0],
  ['a text with one wrong date', income.replace('3/8/23', 'yesterday'), 'Invalid data format.', 0],
  ['a text', income, 'Failed to parse 1 sessions. All others were imported successfully.', 2],
])('who copied %s is told what came of it', async (_, text, outcome, count) => {
  clipboard.text = text;
  renderInApp(<ImportPokerIncomeScreen />);
  await press('Import your data');
  await screen.findByText(outcome, {}, { timeout: 3000 });
  // One wrong date refuses the whole text, so nothing of it is stored. The unchanged text loses
  // one session and keeps the other two.
  expect(getSessions(store.getState())).toHaveLength(count);
  const balances = getBalances();
  store.dispatch(runMigrations());
  expect(getBalances()).toEqual(balances);
});

test('copied sessions are in the currency that was chosen, once the whole table was copied', async () => {
  // Without its tabs the copied table has no columns left, which leads to the hint about copying
  // the first row too.
  clipboard.text = sample('poker-manager-copied.txt').replaceAll('\t', ' ');
  renderInApp(<ImportPokerManagerScreen />);
  await press('Import your data');
  await screen.findByText(/^We couldn't read the data .* including the first row/);
  clipboard.text = sample('poker-manager-copied.txt');
  await press('USD');
  await userEvent.click(await screen.findByText('EUR'));
  await press('Import your data');
  await screen.findByText('All data imported successfully.');
  const currencies = getSessions(store.getState()).map(({ currency }) => currency);
  // The set folds equal currencies into one. An empty list of sessions would fail here as well, as
  // it gives [] and not ['EUR'].
  expect([...new Set(currencies)]).toEqual(['EUR']);
});
