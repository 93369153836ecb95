import { fireEvent, render, screen } from '@testing-library/react';
import {
  createPackage,
  createPackageTournamentFromFormInput,
  createStaker,
  type StakingPackage,
} from '@/domain/staking';
import { PackageDescription, PackageFigures } from '.';

const pkg = createPackage({
  name: 'Sunday',
  currency: 'USD',
  type: 'SIMPLE',
  maxPercentageSold: 0.5,
  stakers: [createStaker({ name: 'Ben', percentageBought: 0.2 })],
  tournaments: [
    createPackageTournamentFromFormInput({
      buyinInCents: 10_000,
      nbOfBullets: 2,
      currency: 'USD',
      markup: 1.1,
    }),
  ],
});

test.each<[string, Partial<StakingPackage>, string]>([
  [
    'one half for sale',
    {},
    'Total Buyins $200.00 Markup 1.10 Total Selling (50%) $110.00 Available (30%) $66.00 20% Sold 30% Available',
  ],
  [
    'shares of its own for each tournament',
    { type: 'ADVANCED', maxPercentageSold: 1 },
    'Total Buyins $200.00 Markup 1.10 Total Selling $220.00 Available (80%) $176.00 20% Sold 80% Available',
  ],
  [
    'nothing for sale',
    { maxPercentageSold: 0, stakers: [], tournaments: [] },
    'Total Buyins $0.00 Markup  Total Selling (0%) $0.00 Available (0%) $0.00 0% Sold 0% Available',
  ],
])('the figures of a package with %s', (_, changes, figures) => {
  const { container } = render(<PackageFigures pkg={{ ...pkg, ...changes }} />);
  const texts = [...container.querySelectorAll('[dir=auto]')].map(({ textContent }) => textContent);
  expect(texts.join(' ')).toBe(figures);
  expect(container.innerHTML).not.toMatch(/NaN|Infinity/);
});

test('a description of more than 200 characters is folded', () => {
  const { rerender } = render(<PackageDescription description={'a'.repeat(200)} />);
  expect(screen.queryByRole('button')).toBeNull();
  const long = 'word '.repeat(41);
  rerender(<PackageDescription description={long} />);
  expect(screen.queryByText(long.trim())).toBeNull();
  fireEvent.click(screen.getByText('Read more'));
  expect(screen.getByText(long.trim())).toBeTruthy();
  expect(screen.getByText('Read less')).toBeTruthy();
});
