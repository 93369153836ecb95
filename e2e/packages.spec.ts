/*
 * A player busts out of a tournament, enters the cashout and at once generates the report of the
 * package that the session belongs to, then deletes both together. The steps build on each other:
 * the report is right only if it knows the cashout entered just before, even though a Sync request
 * fails in between.
 */
import { expect, signIn, takeTour, test } from './journey';

test.use({ scene: 'staking' });

test('a report holds what was cashed a moment ago, and a package takes its sessions along', async ({
  page,
  server,
}) => {
  await signIn(page, 'bob@example.org');
  await page.getByText('€1,100 Harbour Main Event').first().click();
  const session = page.getByTestId('SessionScreen');
  await takeTour(page, 8);
  await server.disturbNext('Sync', { status: 503 });
  await session.getByRole('button', { name: 'Bust' }).click();
  // 5,000 less the buy-in of 1,100 leaves 3,900 won. The player's 85 % of that is €3,315, and 10 %
  // on the other 15 % of the buy-in (€165) adds €16.50.
  await page.getByLabel(/^Amount cashed/).fill('5000');
  await page.getByRole('button', { name: 'Bust' }).last().click();
  await page.getByRole('dialog', { name: 'Your result' }).press('Escape');
  await session.getByRole('tab', { name: 'Staking' }).click();
  await session.getByRole('button', { name: 'Go to Package' }).click();

  const pkg = page.getByTestId('StakingPackageScreen');
  await takeTour(page, 4);
  await expect(pkg.getByText('Get Started with Staking (3/5)')).toBeVisible();
  await pkg.getByRole('button', { name: 'Skip' }).click();
  await pkg.getByRole('button', { name: 'Generate a Report' }).click();
  await server.disturbNext('GeneratePackageReport', { loseAnswer: true });
  // The double click and the lost answer must still leave one current report, so neither an
  // outdated nor a previous one may show up below.
  await pkg.getByRole('button', { name: 'Generate Report' }).dblclick();
  // 85 % of 3,900 won, and a markup of 10 % on the rest of the buy-in.
  await expect(pkg.getByText('My profit: €3,331.50')).toBeVisible();
  await expect(pkg.getByText(/Outdated Report|Previous reports/)).toHaveCount(0);
  await pkg.getByRole('tab', { name: 'Overview' }).click();
  await expect(pkg.getByText('Get Started with Staking (5/5)')).toBeVisible();

  await pkg.getByRole('button', { name: 'More options' }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByRole('button', { name: 'Delete package and sessions' }).click();
  await expect(pkg).toHaveCount(0);
  // The session screen was opened before the package screen, so deleting has to close both.
  await expect(session).toHaveCount(0);
});
