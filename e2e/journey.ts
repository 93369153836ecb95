import { spawn } from 'node:child_process';
import { test as base } from '@playwright/test';

export { expect } from '@playwright/test';

interface Server {
  url: string;
  /** Delays, fails or replaces the next answer to an operation or a path. */
  disturbNext(
    name: string,
    disturbance: { delay?: number; status?: number; answer?: unknown },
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
