import { spawnSync } from 'node:child_process';

const names = ['chromium-headless-shell', 'chromium', 'google-chrome', 'chrome'];

const find = () =>
  process.env.CHROMIUM ??
  names.map((name) => spawnSync('which', [name]).stdout?.toString().trim()).find((path) => path);

/** The path of a Chromium that the machine has. Where it can, it installs a missing one. */
export function findBrowser(): string {
  const found = find();
  if (found) return found;
  if (process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0) {
    console.info('No Chromium found: installing Debian’s package');
    const install = (...words: string[]) =>
      spawnSync('apt-get', words, { stdio: ['ignore', 'ignore', 'inherit'] });
    install('update');
    install('install', '-y', '--no-install-recommends', 'chromium-headless-shell');
  }
  const installed = find();
  if (installed) return installed;
  throw new Error('The browser tests need Chromium: install it, or name its path in the variable CHROMIUM.');
}

if (import.meta.main) console.info(findBrowser());
