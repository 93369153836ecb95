import { expect, test } from './journey';

test('a new player completes the profile, whatever the network does meanwhile', async ({ page, server }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sign up with Email' }).click();
  await page.getByPlaceholder('Your email address').fill('carl@example.org');
  await page.getByPlaceholder('Choose a password').fill('secret');
  await page.getByRole('button', { name: 'Sign up' }).click();
  const start = page.getByRole('button', { name: "Let's get started →" });
  await start.click();

  const next = page.getByRole('button', { name: 'Continue' });
  const name = page.getByLabel('Your name');
  const handle = page.getByLabel('Your handle');
  const bio = page.getByLabel('Your bio');
  await expect(next).toBeDisabled();
  await name.fill('Carl');
  await server.disturbNext('UpdateProfile', { delay: 1500 });
  await next.click();
  await name.fill('Carl Clark');
  // What came of the first request is neither the last word nor a reason to go on.
  await expect(next).toHaveAttribute('aria-busy', 'true');
  await expect(next).toHaveAttribute('aria-busy', 'false');
  await expect(name).toHaveValue('Carl Clark');
  await next.click();

  await handle.fill('Ann!');
  await next.click();
  await expect(page.getByText('Handle already taken')).toBeVisible();
  await handle.fill('Carl_Clark 99!');
  await expect(handle).toHaveValue('carlclark99');
  await server.disturbNext('UpdateProfile', { loseAnswer: true });
  await next.click();
  await expect(page.getByText('Error updating profile')).toBeVisible();
  await next.click();
  await expect(bio).toHaveValue("👋 Hi, I'm Carl Clark");

  await page.reload();
  await expect(name).toHaveValue('Carl Clark');
  await next.click();
  await expect(handle).toHaveValue('carlclark99');
  await next.click();
  await bio.fill('');
  await next.click();

  await page.getByRole('button', { name: 'Follow @bob' }).click();
  await expect(page.getByRole('button', { name: 'Follow @bob' })).toHaveCount(0);
  await next.click();
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('@carlclark99')).toBeVisible();
  await expect(start).toHaveCount(0);
});
