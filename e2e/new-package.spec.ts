import { answer, expect, hasSent, push, signIn, takeTour, test } from './journey';

test.use({ scene: 'fullHouse' });

test('a package is made from a festival’s days, priced alike everywhere, and removed again', async ({
  browser,
  page,
  server,
}) => {
  const tablet = await browser.newPage({ baseURL: server.url });
  const isInStep = hasSent(tablet, 'mutation Sync');
  await signIn(tablet);
  await isInStep;
  await tablet.getByText('My first High Roller').click();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const write = (name: string, text: string) => page.getByRole('textbox', { name }).fill(text);
  await signIn(page);
  await press('Packages I’m Selling: Add');
  await page.getByRole('radio', { name: 'Advanced' }).click();
  await press('Continue');
  await write('Name for this package', 'Rotterdam');

  await press('Add Tournament');
  await press('Find Tournament in Calendar');
  await page.getByTestId('PickFestivalScreen').getByText('Harbour Series').first().click();
  const days = page.getByTestId('PickTournamentScreen');
  await days.getByText('Harbour Main Event').click();
  await press('More: Max bullets in this tournament');
  await write('Markup', '1.1');
  await write('Percentage selling', '33.33');
  await press('Add Tournament');
  await expect(page.getByText('2 × €1,100 × 1.10 × 33.33% = €806.59')).toBeVisible();

  // The next one begins at the same festival, day, markup and share.
  await press('Add Tournament');
  await press('Find Tournament in Calendar');
  await days.getByText('Lighthouse Bounty').click();
  await press('Add Tournament');
  await expect(page.getByText('1 × €330 × 1.10 × 33.33% = €120.99')).toBeVisible();
  await press('Create Package');
  const isSent = hasSent(page, '"packages":[{');
  await page.getByRole('dialog').getByRole('button', { name: 'Create Package' }).dblclick();

  const pkg = page.getByTestId('StakingPackageScreen');
  await takeTour(page, 4);
  // (2 × 1,100 + 330) × 1.1 × 33.33 %
  await expect(pkg.getByText('€927.57').first()).toBeVisible();

  // A message leads there from another package, on a device that doesn't know of it yet.
  await isSent;
  const [, , packageId] = new URL(page.url()).pathname.split('/');
  await push(tablet, 'push-opened', { data: { type: 'NEW_PURCHASE_REQUEST', packageId } });
  await expect(tablet.getByTestId('StakingPackageScreen').getByText('Rotterdam')).toBeVisible();

  await pkg.getByRole('button', { name: 'Back' }).click();
  const card = page.getByRole('button', { name: /Rotterdam.*€927\.57 · 3 bullets · 1\.10 markup/ });
  await expect(card).toHaveCount(1);
  await card.click({ delay: 600 });
  await press('Remove this package');
  await answer(page, 'Are you sure?', 'Delete');
  await expect(card).toHaveCount(0);
  await push(page, 'push-opened', { data: { type: 'NEW_PURCHASE_REQUEST', packageId } });
  await expect(page.getByText('This package was deleted or has not arrived here yet.')).toBeVisible();
});
