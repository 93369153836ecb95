import { act, screen } from '@testing-library/react';
import { anExpense, aSession } from '@/domain/session/aSession';
import type { StakingPackage } from '@/domain/staking/types';
import { savePackage } from '@/state/packages';
import { store } from '@/state/store';
import { renderInApp } from '../../../test/render';
import { SessionCard } from './SessionCard';

test('a card that is in sight follows the package that its session was sold through', () => {
  const sell = (percentageBought: number) =>
    store.dispatch(
      savePackage({
        id: 'package',
        stakers: [{ percentageBought }],
        tournaments: [{ id: 'tournament', markup: 1, maxPercentageSold: 1 }],
      } as StakingPackage),
    );
  sell(0.5);
  const session = aSession({
    ...{ type: 'Tournament', end: '2024-06-01T23:00:00Z', packageId: 'package' },
    ...{ packageTournamentId: 'tournament', expenses: [anExpense(100)] },
    events: [{ id: 'out', type: 'CASHOUT', amount: 300, timestamp: '2024-06-01T23:00:00Z' }],
  });
  renderInApp(<SessionCard session={session} />);
  expect(screen.getByText('+$100')).toBeTruthy();

  act(() => void sell(0.25));
  expect(screen.getByText('+$150')).toBeTruthy();
});
