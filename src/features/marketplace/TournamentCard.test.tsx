/*
 * Renders TournamentCard with rows of props and checks one fact and the closing formula in its
 * plain text.
 */
import { render } from '@testing-library/react';
import { TournamentCard } from './TournamentCard';

/**
 * Takes the buy-in in whole units: a buyin of 50 becomes bullets of 5000 cents.
 */
const tournament = (bullets: number, buyin: number, markup: number, maxPercentageSold: number) => ({
  name: 'Opener',
  currency: 'USD',
  markup,
  maxPercentageSold,
  bullets: Array.from({ length: bullets }, () => ({ buyinInCents: buyin * 100 })),
});
const half = tournament(2, 50, 1.1, 0.5);

test.each([
  [{ tournament: tournament(3, 100, 1.2, 1) }, '3 bullets of $100', '3 × $100 × 1.20 × 100% = $360'],
  [{ tournament: half }, '50% sold in package', '2 × $50 × 1.10 × 50% = $55'],
  [
    { tournament: half, percentageBought: 0.1 },
    'You have 10% of the packageWhich means 5% of this tournament (50% × 10%)',
    '2 × $50 × 1.10 × 5% = $5.50',
  ],
  [
    { tournament: half, percentageBought: 0.1, markupOverride: 1.3 },
    '1.30 markup',
    '2 × $50 × 1.30 × 5% = $6.50',
  ],
])('%j costs what its factors make', (props, fact, formula) => {
  // textContent joins neighbouring elements without a space, hence the expected "packageWhich".
  // The formula has to be the very last text of the card.
  const { textContent } = render(<TournamentCard {...props} />).container;
  expect(textContent).toContain(fact);
  expect(textContent!.endsWith(formula)).toBe(true);
});
