import { createCashoutEvent } from '@/domain/session';
import { anExpense, aSession } from '@/domain/session/aSession';
import { createPackageFromQuickFormInput, createStaker } from '@/domain/staking';
import { savePackage } from '@/state/packages';
import { addSession } from '@/state/sessions';
import { store } from '@/state/store';
import { exportStatetoCSV } from './exportSessions';

test('the spreadsheet tells what is the player’s own of a session that was staked', () => {
  const pkg = createPackageFromQuickFormInput({
    name: 'Half',
    currency: 'USD',
    buyinInCents: 10_000,
    nbOfBullets: 1,
  });
  const staker = createStaker({ name: 'Joe', percentageBought: 0.5 });
  store.dispatch(savePackage({ ...pkg, stakers: [staker] }));
  const end = '2024-06-01T23:00:00Z';
  const played = {
    expenses: [anExpense(100)],
    events: [createCashoutEvent({ timestamp: end, amount: 500 })],
    end,
  };
  const link = { packageId: pkg.id, packageTournamentId: pkg.tournaments[0]!.id };
  store.dispatch(addSession(aSession({ id: 'staked', type: 'Tournament', ...played, ...link })));
  expect(exportStatetoCSV(['profit'], 'all')).toBe('profit\n200');
});
