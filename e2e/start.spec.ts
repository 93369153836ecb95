import { gzipSync } from 'node:zlib';
import { expect, test } from './journey';

test('a new player may skip the way in, and is told what to do first', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page.getByText('No sessions logged yet')).toBeVisible();
});

test('screens that the network lost at first still come', async ({ page }) => {
  await page.route('**/rest-*.js', (route) => route.abort(), { times: 1 });
  // While the app is built anew, the server lacks it for a moment.
  const lose = (url: string) => url.replace('rest-', 'gone-');
  await page.route('**/rest-*.js', (route) => route.continue({ url: lose(route.request().url()) }), {
    times: 1,
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Cash game' }).click();
  await page.getByRole('button', { name: 'Start New Cash game' }).click();
  await expect(page.getByTestId('CreateSessionScreen')).toBeVisible();
});

test('a first start loads little that its screen does without', async ({ page }) => {
  const load = async (path: string) => (await page.request.get(path)).body();
  const scripts = String(await load('/')).match(/\/_expo\/[^"]+\.js/g) ?? [];
  const sizes = await Promise.all(scripts.map(async (path) => gzipSync(await load(path)).length));
  // Over this, something new hangs on the first screen. An import from a folder's index brings the whole folder along;
  // see src/app/rest.ts for what can come after that screen.
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThan(775_000);
});
