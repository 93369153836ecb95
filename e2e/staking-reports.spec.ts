/*
 * A seller generates a package report, sends it to the stakers and shares one staker's part as a
 * PDF and as a picture. Sending and the PDF each fail once first, and the same button must then
 * work on a second try. The staker's part has to be open before anything is shared, since the file
 * is named after it.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { answer, expect, signIn, takeTour, test } from './journey';

test.use({ scene: 'staking' });

async function share(page: Page, way: string) {
  await page.getByRole('button', { name: 'Share', exact: true }).last().click();
  await page.getByRole('button', { name: way }).click();
}

test('a seller sends the report of a package, and passes a staker’s part on', async ({ page, server }) => {
  await signIn(page, 'bob@example.org');
  await page.getByText('Winter Harbour').click();
  await takeTour(page, 4);
  await page.getByRole('tab', { name: 'Report' }).click();
  await page.getByRole('button', { name: 'Generate new report' }).click();
  await expect(page.getByText('Outdated Report')).toBeVisible();
  await page.getByRole('button', { name: 'View report' }).click();

  // €220 became €1,340. Ann paid 20 % of the buy-in with a markup of 5 %.
  const report = page.getByTestId('PackageReportScreen');
  await expect(report.getByRole('button', { name: 'Player (me)' })).toContainText('€898.20');
  // 1,340 × 20 % − 220 × 20 % × 1.05 = 268 − 46.20. With the player's €898.20 this adds up to the
  // whole profit of €1,120.
  await expect(report.getByRole('button', { name: 'Ann Archer' })).toContainText('€221.80');

  // What the server doesn't take was not sent.
  const send = report.getByRole('button', { name: 'Send report to stakers' });
  // The request itself succeeds but answers false, so the app has to look at the value and not
  // just for an error.
  await server.disturbNext('ApprovePackageReport', { answer: { data: { approvePackageReport: false } } });
  await send.click();
  await answer(page, 'Something went wrong', 'OK');
  await send.click();
  await expect(report.getByText('This report has been sent to your stakers.')).toBeVisible();

  await report.getByRole('button', { name: 'Ann Archer' }).click();
  await expect(page.getByText('-€220.00 × 1.05 × 20% = -46.20€')).toBeVisible();

  await server.disturbNext('POST /exports/staking/staker-report', {
    status: 503,
    answer: { message: 'Come back later.' },
  });
  await share(page, 'Share PDF');
  await expect(page.getByText('Come back later.')).toBeVisible();
  // The wait begins only after the failed try, and before the press that starts the download.
  const pdf = page.waitForEvent('download');
  await share(page, 'Share PDF');
  expect((await pdf).suggestedFilename()).toBe('Winter Harbour - Ann Archer.pdf');

  // The picture holds what lies below the screen's edge, too.
  await page.setViewportSize({ width: 390, height: 500 });
  await share(page, 'Share image');
  await expect(page.getByRole('img', { name: 'What you share' })).toBeVisible();
  const picture = page.waitForEvent('download');
  await page.getByRole('button', { name: 'More', exact: true }).last().click();
  // In a PNG the height is stored as four bytes from offset 20. More than 600 is higher than the
  // screen's 500, so the picture can't be a mere copy of what is in view.
  expect(readFileSync(await (await picture).path()).readUInt32BE(20)).toBeGreaterThan(600);
});
