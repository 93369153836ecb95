// Takes the README's picture of the app: Ann's running session, her home screen and her figures. Needs `npm run web`.
import { chromium } from '@playwright/test';
import { startServer } from '../server/server.ts';
import { findBrowser } from './browser.ts';

const server = await startServer({ scene: 'fullHouse', web: 'dist/web' });
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ baseURL: server.url, viewport: { width: 390, height: 844 } });
const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
const enter = (field: string, text: string) => page.getByRole('textbox', { name: field }).last().fill(text);

const pictures: string[] = [];
async function take() {
  // Until all that moves has come to rest.
  await page.clock.fastForward(3000);
  await page.waitForTimeout(1500);
  pictures.push((await page.screenshot()).toString('base64'));
}

await page.clock.install({ time: new Date().setHours(20, 12) });
await page.goto('/');
await press('Log in with Email');
await enter('Email', 'ann@example.org');
await enter('Password', 'secret');
await press('Log in');
await press('Cash game');
await press('Start New Cash game');
await enter('Initial buy-in', '200');
await press('Start new session');
await page.clock.fastForward('01:25:00');
await press('Add chips');
await enter('Chips to add', '100');
await press('Add €100 chips');
await take();
// The first press leads back to the page, the second to its top.
await page.getByRole('tab', { name: 'Home' }).click();
await page.clock.fastForward(1000);
await page.getByRole('tab', { name: 'Home' }).click();
await take();
await page.getByRole('tab', { name: 'Stats' }).click();
await take();

await page.setViewportSize({ width: 960, height: 660 });
await page.setContent(`<style>
  body { margin: 0; display: flex; justify-content: space-evenly; align-items: center; height: 100vh; background: #ece9f9 }
  img { height: 620px; border-radius: 20px }
</style>
${pictures.map((picture) => `<img src="data:image/png;base64,${picture}">`).join('')}`);
await page.screenshot({ path: 'assets/readme.jpg', type: 'jpeg', quality: 80 });
await browser.close();
await server.close();
