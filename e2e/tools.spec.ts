import { expect, test } from './journey';

test('a range is painted by taps, filled by double taps, typed as text, and kept', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByText('More', { exact: true }).click();
  await page.getByText('Hand Ranges').last().click();
  await page.getByRole('button', { name: 'Add new range' }).click();
  const chart = page.getByTestId('HandRangeGrid');
  const range = page.getByRole('textbox', { name: 'Range' });
  const hand = (name: string) => chart.getByText(name, { exact: true });

  // Neighbours pressed in a hurry are no double tap.
  await hand('AQs').click();
  await hand('AKs').click();
  await expect(range).toHaveValue('AQs+');
  await hand('T9o').dblclick();
  await expect(range).toHaveValue('AQs+ T9o+');
  await hand('T9o').dblclick();
  await expect(range).toHaveValue('AQs+');

  await page.getByRole('button', { name: 'Add new color' }).click();
  await range.last().fill('tt+');
  await hand('JJ').click();
  await expect(range.last()).toHaveValue('QQ+ TT');
  await expect(range.first()).toHaveValue('AQs+');
  await page.getByRole('textbox', { name: 'Title' }).fill('Button');

  await page.getByTestId('HandRangeScreen').getByRole('button', { name: 'Back' }).click();
  const card = page.getByRole('button', { name: /^Button/ });
  await expect(card).toContainText('AQs+ and 1 more');
  await page.goto('/screen/HandRangeList');
  await page.getByText('Early Position').click({ delay: 600 });
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(page.getByText('Early Position')).toHaveCount(0);
  await card.click();
  await expect(range.last()).toHaveValue('QQ+ TT');
});
