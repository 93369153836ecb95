import { test as base, type Page } from '@playwright/test';
import { startServer } from '../server/server.ts';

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
    const { url, close } = await startServer({ scene, web: 'dist/web', test: true });
    await use({
      url,
      async disturbNext(name, disturbance) {
        const body = JSON.stringify({ name, ...disturbance });
        await fetch(`${url}/test/disturb-next`, { method: 'POST', body });
      },
    });
    await close();
  },
  baseURL: async ({ server }, use) => use(server.url),
});

/** Presses a button under a question, which may open while the menu before it still closes. */
export const answer = (page: Page, question: string | RegExp, button: string) =>
  page
    .getByRole('dialog')
    .filter({ hasText: question })
    .getByRole('button', { name: button, exact: true })
    .click();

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

/** Through the tour that a screen begins with. */
export async function takeTour(page: Page, steps: number) {
  for (let step = 0; step < steps; step += 1) await page.getByText(/^(Next|Finish)$/).click();
}

/** Waits until the server has answered the page's next request of that name. */
export const hasSent = (page: Page, operation: string) =>
  page.waitForResponse((response) => Boolean(response.request().postData()?.includes(operation)));

/** A message of the push service comes in, or was pressed outside the app. */
export const push = (page: Page, name: 'push' | 'push-opened', detail: object) =>
  page.evaluate(([type, message]) => dispatchEvent(new CustomEvent(type, { detail: message })), [
    name,
    detail,
  ] as const);
