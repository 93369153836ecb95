import { aSession } from '@/domain/session/aSession';
import { createBankroll, editBankroll, getBankrolls, setDefaultBankroll } from '../bankrolls';
import { migrate } from '../migrations';
import { topLevelReducer } from '../rootReducer';
import { addSession } from '../sessions';
import type { RootState } from '../types';
import { saveCreateCashgameForm } from './reducer';

const reduce = (state: RootState | undefined, ...actions: { type: string }[]) =>
  actions.reduce<RootState | undefined>(topLevelReducer, state)!;
const installed = reduce(undefined, { type: 'START' });
const [main] = getBankrolls(installed);
const form = { ...installed.forms.createCashgame, location: 'Rio', buyin: 300 };
const playing = reduce(
  installed,
  createBankroll('Trip', 'GBP', 0, 'trip'),
  saveCreateCashgameForm({ ...form, currency: 'CHF' }),
);

const [, trip] = getBankrolls(playing);
const inEuros = [{ ...main!, currency: 'EUR' }, trip!];
const none = { sessions: [], hands: [], players: [] };

test.each([
  ['is kept in other money', editBankroll(main!.id, { currency: 'EUR' }), 'EUR'],
  ['gives way to another as the default one', setDefaultBankroll('trip'), 'GBP'],
  [
    'was changed on another device',
    {
      type: 'APPLY_SYNC_RESULT',
      input: none,
      result: {
        ...none,
        packages: [],
        settings: { bankrollsState: { bankrolls: inEuros } },
        newLastSyncedAt: 1,
      },
    },
    'EUR',
  ],
  [
    'comes back from a backup',
    { type: 'RESTORE_FROM_BACKUP', payload: { ...none, bankrolls: inEuros } },
    'EUR',
  ],
  ['only has another name', editBankroll(main!.id, { name: 'Home', currency: 'USD' }), undefined],
  ['isn’t the one that is kept in other money', editBankroll('trip', { currency: 'EUR' }), undefined],
])('once the default bankroll %s, the next session is in its money', (_, action, currency) => {
  const { createCashgame, createTournament, createHand } = reduce(playing, action).forms;
  expect(createCashgame).toEqual({ ...form, currency: currency ?? 'CHF' });
  expect([createTournament.currency, createHand.currency]).toEqual([currency ?? 'USD', currency ?? 'USD']);
});

test('a new phone takes the game from the last session, and the money from the bankroll', () => {
  const played = addSession(aSession({ game: 'Pot Limit Omaha', currency: 'CAD' }));
  const start = (...actions: { type: string }[]) =>
    migrate(reduce(installed, ...actions)).forms.createCashgame;
  expect(start(played)).toMatchObject({ game: 'Pot Limit Omaha', currency: 'CAD' });
  expect(start(played, editBankroll(main!.id, { currency: 'EUR' }))).toMatchObject({
    game: 'Pot Limit Omaha',
    currency: 'EUR',
  });
});
