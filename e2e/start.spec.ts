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

test('whoever has no storage left is told that nothing is kept, until there is some', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.evaluate(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The disk is full', 'QuotaExceededError');
    };
    addEventListener('room', () => Object.assign(IDBObjectStore.prototype, { put }));
  });
  await page.getByRole('button', { name: 'Cash game' }).click();
  await page.getByRole('button', { name: 'Start New Cash game' }).click();
  await page.getByText('Start new session').click();
  const warning = page.getByText("What you enter isn't being kept.");
  await expect(warning).toBeVisible();
  await page.evaluate(() => dispatchEvent(new Event('room')));
  await expect(warning).toBeHidden();
  await page.reload();
  await expect(page.getByText('$5 / $10')).toBeVisible();
});

test('a first start loads little that its screen does without', async ({ page }) => {
  const load = async (path: string) => (await page.request.get(path)).body();
  const scripts = String(await load('/')).match(/\/_expo\/[^"]+\.js/g) ?? [];
  const sizes = await Promise.all(scripts.map(async (path) => gzipSync(await load(path)).length));
  // Over this, something new hangs on the first screen. An import from a folder's index brings the whole folder along;
  // see src/app/rest.ts for what can come after that screen.
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThan(775_000);
});
