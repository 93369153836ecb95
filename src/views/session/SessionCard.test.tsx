import { act, fireEvent, screen, waitFor } from '@testing-library/react';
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

test('a long press opens the menu of a session, and is remembered', async () => {
  renderInApp(
    <SessionCard session={aSession({ mttName: 'Evening Special', end: '2024-06-01T23:00:00Z' })} />,
  );
  fireEvent.keyDown(screen.getAllByRole('button')[0]!, { key: 'ContextMenu' });
  await screen.findByText('Start Duplicate Session');
  await waitFor(() => expect(store.getState().settings.hasAlreadyLongPressedSession).toBe(true), {
    timeout: 20_000,
  });
});
