import { expect, signIn, test } from './journey';

const photo = 'server/scenes/pictures/chips.jpg';

test('a session keeps its note, papers, tags and audience, and its result can be shared', async ({
  page,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();
  const screen = page.getByTestId('SessionScreen');
  const open = (tab: string) => screen.getByRole('tab', { name: tab, exact: true }).click();

  await signIn(page);
  await press('Cash game');
  await press('Start New Cash game');
  await page.getByRole('textbox', { name: 'Initial buy-in' }).fill('200');
  await press('Start new session');
  for (let step = 0; step < 7; step++) await press('Next');
  await press('Finish');

  await press('Just Me');
  await page.getByRole('radio', { name: /Everyone/ }).click();
  await press('Done');

  await open('Notes');
  await screen.getByText('These notes are always private').click();
  await page.getByRole('textbox', { name: 'Note' }).fill('Seat 4 never folds.\n');
  await press('Back');
  await expect(screen.getByText('Seat 4 never folds.')).toBeVisible();

  await open('More');
  const chooser = page.waitForEvent('filechooser');
  await press('Add from camera roll');
  await (await chooser).setFiles(photo);
  await press('Add tags');
  await page.keyboard.type('Home game\n');
  await expect(screen.getByText('Home game')).toBeVisible();

  await press('Cashout');
  await page.getByRole('textbox', { name: 'Amount cashed' }).fill('350');
  await press('Cashout');
  await press('Share');
  await expect(page.getByRole('img', { name: 'What you share' })).toBeVisible();
  await page
    .getByTestId('backdrop')
    .last()
    .click({ position: { x: 9, y: 9 } });

  await page.reload();
  await page.getByText('+$150').click();
  await expect(screen.getByText('Everyone')).toBeVisible();
  await open('Notes');
  await expect(screen.getByText('Seat 4 never folds.')).toBeVisible();
  await open('More');
  await expect(screen.getByText('Scanned document #1')).toBeVisible();
  const pdf = page.waitForEvent('download');
  await press('Generate PDF export');
  expect((await pdf).suggestedFilename()).toMatch(/\.pdf$/);
});

test('a streak becomes a picture, though the player leaves at once', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: /^Weekly streak/ }).click();
  await page.getByTestId('StreaksScreen').getByRole('button', { name: 'Share' }).click();
  const screen = page.getByTestId('ShareStreakScreen');
  const picture = page.waitForEvent('download');
  await screen.getByRole('button', { name: 'Save without background' }).first().click();
  await screen.getByRole('button', { name: 'Back', exact: true }).click();
  await picture;
  await expect(screen).toHaveCount(0);
});
