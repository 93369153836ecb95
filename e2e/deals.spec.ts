/*
 * Plays a sale of shares from both sides: Cleo's page shows her package, while a buyer in another
 * browser context follows its public link. The tests cover a request by the buyer, an offer by the
 * seller, and a request by somebody who has no account yet. What one side does must appear on the
 * other, in places without a reload. Prices follow from the buy-ins, the percentage and the
 * markup.
 */
import type { Browser, Page } from '@playwright/test';
import { answer, expect, hasSent, logIn, signIn, takeTour, test } from './journey';

test.use({ scene: 'staking' });

/** Cleo sells one half of two bullets of €550 at a markup of 1.15, and hears of what others do. */
async function openShop(page: Page) {
  // The wait begins before signing in, so that the request cannot slip by. Only once it is out
  // does the shop go back to a test, as the buyer's actions must then show up on its page.
  const isListening = hasSent(page, 'UpdateDeviceTokens');
  await signIn(page, 'cleo@example.org');
  await page.getByText('Omaha Open').click();
  const shop = page.getByTestId('StakingPackageScreen');
  await takeTour(page, 4);
  await shop.getByRole('tab', { name: 'Stakers' }).click();
  await isListening;
  // Takes what stands between 'own-package/' and the next slash or question mark:
  // 'own-package/abc?tab=1' gives 'abc', and the public link becomes '/package/abc'.
  const id = /own-package\/([^/?]+)/.exec(page.url())![1];
  return { shop, link: `/package/${id}` };
}

/**
 * A new context has no session, so the buyer arrives as a stranger who is not logged in.
 */
async function follow(browser: Browser, baseURL: string, link: string) {
  const context = await browser.newContext({ baseURL, viewport: { width: 360, height: 740 } });
  const page = await context.newPage();
  await page.goto(link);
  return { page, offered: page.getByTestId('PublicPackageScreen') };
}

test('a buyer asks for a share, takes that back, and holds another once the seller agrees', async ({
  page,
  browser,
  server,
}) => {
  const { shop, link } = await openShop(page);
  const { page: buyer, offered } = await follow(browser, server.url, link);
  // Two bullets of 550 are 1,100, with the markup of 1.15 that makes 1,265, and 10% of it is
  // 126.50.
  await expect(offered.getByText('buy 10% = €126.50')).toBeVisible();
  const ask = offered.getByRole('button', { name: 'Request stake' });
  await ask.click();
  await answer(buyer, 'You need to be logged in', 'Sign in');
  await logIn(buyer, 'dan@example.org');

  await ask.dblclick();
  const percentage = buyer.getByLabel('Percentage (%)');
  // One half is for sale, so 51% is more than there is.
  await percentage.fill('51');
  await expect(buyer.getByText(/less than 50\.00%/)).toBeVisible();
  await percentage.fill('10');
  // Both a double click and a lost answer could create the request twice; the seller must see it
  // once.
  await server.disturbNext('CreatePurchaseRequest', { loseAnswer: true });
  await buyer.getByPlaceholder('Contact information').fill('I pay in chips at seat 3.');
  await buyer.getByRole('button', { name: 'Request 10.00% of package (€126.50)' }).dblclick();
  await expect(buyer.getByText('You have requested 10.00% for €126.50')).toBeVisible();
  await buyer.getByRole('button', { name: 'Skip' }).click();
  await expect(shop.getByText('Requested 10.0%')).toHaveCount(1);
  await shop.getByText('Requested 10.0%').click();
  const request = page.getByRole('dialog', { name: 'Staking Request' });
  await expect(request).toContainText('€126.50');
  await expect(request).toContainText('I pay in chips at seat 3.');

  await server.disturbNext('DeletePurchaseRequest', { loseAnswer: true });
  await offered.getByRole('button', { name: 'Withdraw request' }).click();
  await answer(buyer, 'Are you sure', 'Withdraw');
  await expect(buyer.getByText('Staking offer withdrawn')).toBeVisible();
  // The seller has the request open when it is withdrawn. The dialog must close by itself, or she
  // could accept what no longer exists.
  await expect(request).toHaveCount(0);
  await expect(shop.getByText('There are no staking requests.')).toBeVisible();

  await ask.click();
  await percentage.fill('20');
  // With the package's markup switched off and none entered in its place there is no price, so
  // nothing can be sent.
  await buyer.getByRole('switch', { name: /^Use package markup/ }).click();
  const send = buyer.getByRole('button', { name: /^Request 20\.00%/ });
  await expect(send).toBeDisabled();
  await buyer.getByLabel('Custom markup').fill('1.05');
  // 1,100 × 20% × 1.05 = 231.
  await expect(send).toHaveText('Request 20.00% of package (€231.00)');
  await send.click();
  await buyer.getByRole('button', { name: 'Skip' }).click();
  await expect(offered.getByText('You have requested 20.00% of package at 1.05 markup.')).toBeVisible();
  await expect(ask).toHaveCount(0);

  await shop.getByText('Requested 20.0%').click();
  await expect(page.getByRole('dialog')).toContainText('€231.00');
  await page.getByRole('dialog').getByRole('button', { name: 'Accept' }).click();
  // The buyer's open page must notice the acceptance. Of the 50% for sale 30% remain, which at the
  // package's own markup is 379.50.
  await expect(offered.getByText('You are already staking this package.')).toBeVisible();
  // What is left of 1,265
  await expect(offered.getByText('€379.50')).toBeVisible();
  await expect(ask).toHaveCount(0);

  await offered.getByRole('button', { name: 'Go to package' }).click();
  await expect(buyer.getByText('Your total: €231.00')).toBeVisible();
  await takeTour(buyer, 3);
  await buyer.getByRole('tab', { name: 'Home' }).click();
  const home = buyer.getByTestId('HomeScreen');
  await expect(home.getByText('20.00%')).toBeVisible();
  // The package was first followed by its link and then bought, yet it may be listed only once.
  await expect(home.getByText('Omaha Open')).toHaveCount(1);
});

test('an offer is accepted once, at the price that its buyer saw, until the seller takes the share back', async ({
  page,
  browser,
  server,
}) => {
  const { shop, link } = await openShop(page);
  await expect(shop.getByText('offered')).toBeVisible();
  const { page: buyer, offered } = await follow(browser, server.url, '/');
  await logIn(buyer);
  await expect(buyer.getByText('@ann')).toBeVisible();
  await buyer.goto(link);
  // The total is part of the question that the buyer confirms, so this fails if the dialog names
  // another price than the one expected.
  const accept = async (total: string) => {
    await offered.getByRole('button', { name: 'Accept' }).click();
    await answer(buyer, `offer of 10.00% at 1.00 markup for a total of ${total}?`, 'Accept');
  };

  await expect(offered.getByText('€110.00')).toBeVisible();
  // Whether that still holds is not known.
  await server.disturbNext('PublicPackage', { status: 503 });
  // The price cannot be checked while the server refuses the package, so the offer must stay open
  // instead of being accepted blindly.
  await accept('€110.00');
  await expect(buyer.getByText('Failed to accept staking offer')).toBeVisible();
  await shop.getByRole('tab', { name: 'Overview' }).click();
  await shop.getByRole('button', { name: 'Edit Package' }).click();
  await page.getByRole('button', { name: 'Add Tournament' }).click();
  await page.getByRole('textbox', { name: /Buy-?in/i }).fill('1000');
  await page.getByRole('button', { name: 'Add Custom Tournament' }).click();
  await page.getByRole('button', { name: 'Save Package' }).click();
  // The new buy-in raises the sum from 1,100 to 2,100. Ann's 10% at a markup of 1.00 therefore
  // goes from 110 to 210, and the seller is told before she saves.
  await expect(page.getByRole('dialog')).toContainText('@ann (offered): €110.00 → €210.00');
  const isEdited = hasSent(page, '"packages":[{');
  await answer(page, 'these prices change', 'Save Package');
  // Until the edit has been sent, the server may still know the old price, and accepting at 110
  // could succeed.
  await isEdited;
  // The buyer's page still shows the old price. Accepting it must fail and name both amounts, and
  // only the next attempt at 210 may count.
  await accept('€110.00');
  await expect(buyer.getByText('The price has changed from €110.00 to €210.00.')).toBeVisible();
  await shop.getByRole('tab', { name: 'Stakers' }).click();

  // The acceptance reaches the server but its answer is lost. The buyer must still see success,
  // and the seller one staker, not two.
  await server.disturbNext('ChangeSaleOfferStatus', { loseAnswer: true });
  await accept('€210.00');
  await expect(buyer.getByText('Staking offer accepted')).toBeVisible();
  await expect(offered.getByText('You are already staking this package.')).toBeVisible();
  await expect(offered.getByRole('button', { name: 'Accept' })).toHaveCount(0);
  const staker = shop.getByRole('button', { name: /Ann Archer.*€210\.00.*10%/ });
  await expect(staker).toHaveCount(1);
  await expect(shop.getByText('offered')).toHaveCount(0);

  await staker.click();
  await page.getByTestId('EditStakerScreen').getByRole('button', { name: 'More options' }).click();
  let isSynced = hasSent(page, 'mutation Sync');
  await page.getByRole('button', { name: 'Remove from package' }).click();
  // The buyer may reload only after the removal has been sent, or the page could still show the
  // share.
  await isSynced;
  await buyer.reload();
  await expect(offered.getByText('The seller has taken your share of this package back.')).toBeVisible();

  await shop.getByRole('button', { name: 'More options' }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  // A new wait is needed for each change, as the earlier one has already been fulfilled.
  isSynced = hasSent(page, 'mutation Sync');
  await page.getByRole('button', { name: 'Delete package only' }).click();
  await isSynced;
  await buyer.reload();
  // A share taken back and a deleted package are told apart: the first notice named the seller,
  // this one the package.
  await expect(offered.getByText('This package does not exist any more.')).toBeVisible();
});

test('who signs up for a share gets a handle first, by which the seller knows them', async ({
  page,
  browser,
  server,
}) => {
  const { shop, link } = await openShop(page);
  const { page: buyer, offered } = await follow(browser, server.url, link);
  const press = (name: string | RegExp) => buyer.getByRole('button', { name }).click();
  await offered.getByRole('button', { name: 'Request stake' }).click();
  await answer(buyer, 'You need to be logged in', 'Sign in');
  await press('Sign up with Email');
  await buyer.getByPlaceholder('Your email address').fill('carl@example.org');
  await buyer.getByPlaceholder('Choose a password').fill('secret');
  await press('Sign up');
  // Signing up leads back to the package, where the request has to be started again.
  await press('Request stake');
  await buyer.getByLabel('Percentage (%)').fill('10');
  await press(/^Request 10/);

  // A name and a handle are asked for before the request goes out, because the seller knows the
  // buyer by the handle.
  await buyer.getByLabel('Your name').fill('Carl');
  await press('Continue');
  await buyer.getByLabel('Your handle').fill('carlclark');
  await press('Continue');
  await expect(buyer.getByLabel('Your bio')).toBeVisible();
  // The bio may be skipped. Going back returns to the form, and as the handle is already set, the
  // same button now sends the request.
  await buyer.goBack();
  await press(/^Request 10/);
  await expect(buyer.getByText('You have requested 10.00% for €126.50')).toBeVisible();
  await expect(shop.getByText('@carlclark')).toBeVisible();
});
