import { spawn } from 'node:child_process';
import { test as base, type Page } from '@playwright/test';

export { expect } from '@playwright/test';

interface Server {
  url: string;
  /** Delays, fails or replaces the next answer to an operation or a path. */
  disturbNext(
    name: string,
    disturbance: { delay?: number; status?: number; answer?: unknown; loseAnswer?: boolean },
  ): Promise<void>;
}

/** Every journey has a server of its own, which begins with the scene named by `test.use({ scene })`. */
export const test = base.extend<{ scene: string; server: Server }>({
  scene: ['twoFriends', { option: true }],
  server: async ({ scene }, use) => {
    const env = { ...process.env, PORT: '0', STORE: ':memory:', SCENE: scene, WEB: 'dist/web', TEST: '1' };
    const child = spawn('node', ['server/main.ts'], { env, stdio: ['ignore', 'pipe', 'inherit'] });
    const url = await new Promise<string>((listening, failed) => {
      child.once('exit', () => failed(new Error('The local server did not start.')));
      child.stdout.on('data', (text) => {
        const address = /Listening on (\S+)/.exec(String(text))?.[1];
        if (address) listening(address);
      });
    });
    await use({
      url,
      async disturbNext(name, disturbance) {
        const body = JSON.stringify({ name, ...disturbance });
        await fetch(`${url}/test/disturb-next`, { method: 'POST', body });
      },
    });
    child.kill();
  },
  baseURL: async ({ server }, use) => use(server.url),
});

/** Opens the app for the first time and signs in with an account of the scene. */
export async function signIn(page: Page, email = 'ann@example.org', password = 'secret') {
  await page.goto('/');
  await logIn(page, email, password);
}

/** From the page with the ways in. */
export async function logIn(page: Page, email = 'ann@example.org', password = 'secret') {
  await page.getByRole('button', { name: 'Log in with Email' }).click();
  await page.getByPlaceholder('Email').fill(email);
  await page.getByPlaceholder('Password').fill(password);
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
}
