import { screen } from '@testing-library/react';
import { renderScreen } from '../../../../test/render';
import { StakerReportScreen } from './StakerReportScreen';

/** Joe holds half of one bullet of $100. */
test.each([
  [1, 'he is owed $0.00 by the player.'],
  [2, 'he owes $50.00 to the player.'],
])('after %i lost bullets, the sentence for whoever paid up front names the debtor', (played, owes) => {
  const staker = { name: 'Joe', percentageBought: 0.5 };
  const entry = { name: 'Main Event', type: 'rebuy', deltaInCents: -10_000, markup: 1, maxPercentageSold: 1 };
  const report = {
    currency: 'USD',
    timestamp: 1,
    stakers: [staker],
    tournaments: [{ id: 'main', markup: 1, maxPercentageSold: 1, bullets: [{ buyinInCents: 10_000 }] }],
    transactions: Array(played).fill({ ...entry, packageTournamentId: 'main' }),
  };
  renderScreen(StakerReportScreen, { report, staker } as never);
  expect(screen.getByTestId('StakerReportScreen').textContent).toContain(
    `If Joe paid up front ($50.00), ${owes}`,
  );
});
