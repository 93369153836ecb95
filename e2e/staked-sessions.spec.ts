/*
 * One session passes through three states: in a package, unlinked, and in a new package with other
 * terms. Its result has to follow each time, and the package must show the same figure. At the end
 * the package starts another session, which takes over its name and its link.
 */
import { answer, expect, signIn, takeTour, test } from './journey';

test.use({ scene: 'staking' });

test('what a session won is what its stakers leave, for as long as it belongs to their package', async ({
  page,
}) => {
  // €220 became €1,340, of which a fifth was sold with a markup of 5 %.
  await signIn(page, 'bob@example.org');
  await page.getByText('€220 Winter Opener').click();
  const session = page.getByTestId('SessionScreen');
  // 1,340 × 80 % − 220 × (1 − 20 % × 1.05) = 1,072 − 173.80.
  await expect(session.getByText('€898.20')).toBeVisible();
  // The tour of the first session.
  await takeTour(page, 8);
  await session.getByRole('tab', { name: 'Staking' }).click();

  await session.getByRole('button', { name: 'Unlink Package' }).click();
  await answer(page, 'This can alter the results', 'Unlink');
  // Without stakers the whole profit counts: 1,340 − 220.
  await expect(session.getByText('€1,120')).toBeVisible();

  // 1,340 × 66.67 % − 220 × (1 − 33.33 % × 1.125)
  await session.getByRole('button', { name: 'Add to a Staking Package' }).click();
  await page.getByRole('button', { name: 'Create package for this session' }).click();
  const form = page.getByTestId('QuickCreatePackageScreen');
  await form.getByLabel('Overall markup for these bullets').fill('1.125');
  await form.getByLabel('Percentage you are selling').fill('33.33');
  // No staker is entered, yet the share marked as sold has to lower the result.
  await form.getByRole('switch', { name: 'Already Sold' }).click();
  await form.getByRole('button', { name: 'Create Package' }).dblclick();
  // 893.38 − 137.51, rounded to cents only at the end.
  await expect(session.getByText('€755.87')).toBeVisible();

  // The next one begins with what the package knows.
  await session.getByRole('button', { name: 'Go to Package' }).click();
  const pkg = page.getByTestId('StakingPackageScreen');
  await takeTour(page, 4);
  await expect(pkg.getByText('Total Selling (33.33%)')).toBeVisible();
  await pkg.getByRole('tab', { name: 'Sessions' }).click();
  await expect(pkg.getByText('+€755.87')).toBeVisible();
  await pkg.getByRole('button', { name: 'Start Session' }).click();
  await page.getByRole('button', { name: 'Start new session' }).click();
  // The first session's screen is still in the page, so the last one is the new session.
  await expect(session.last().getByText('€220 Winter Opener')).toBeVisible();
  await session.last().getByRole('tab', { name: 'Staking' }).click();
  await expect(session.last().getByText('This session is part of a staking package:')).toBeVisible();
});
