// Tells how long it takes from opening the address to a home screen that answers a press, beside a page with bare
// React and one button. Each start has a browser of its own; they go by turns. The folders of other builds may be named.
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import { chromium, type Page } from '@playwright/test';
import { startServer } from '../server/server.ts';
import { findBrowser } from './browser.ts';

const ROUNDS = 9;
const median = (all: number[]) => all.toSorted((a, b) => a - b)[all.length >> 1]!;

const modules = {
  react: 'react/cjs/react.production.js',
  scheduler: 'scheduler/cjs/scheduler.production.js',
  'react-dom': 'react-dom/cjs/react-dom.production.js',
  'react-dom/client': 'react-dom/cjs/react-dom-client.production.js',
};
const bare = `<!doctype html><div id="root"></div><script>
  const process = { env: {} }, loaded = {}, modules = {${Object.entries(modules).map(
    ([name, file]) =>
      `'${name}'(exports, require, module) {${readFileSync(`node_modules/${file}`, 'utf8').replaceAll('</script', '<\\/script')}}`,
  )}};
  const require = (name) => {
    if (!loaded[name]) modules[name]((loaded[name] = {}), require, {});
    return loaded[name];
  };
  const { createElement, useState } = require('react');
  function App() {
    const [isSelected, select] = useState(false);
    return createElement('button', { role: 'tab', 'aria-selected': isSelected, onClick: () => select(true) }, 'More');
  }
  require('react-dom/client').createRoot(document.getElementById('root')).render(createElement(App));
</script>`;
const plain = createServer((_, response) => {
  response.writeHead(200, { 'content-type': 'text/html', 'content-encoding': 'gzip' }).end(gzipSync(bare));
}).listen(0, '127.0.0.1');

const folders = process.argv.length > 2 ? process.argv.slice(2) : ['dist/web'];
const servers = await Promise.all(folders.map((web) => startServer({ web })));
const urls = [...servers.map(({ url }) => url), `http://127.0.0.1:${(plain.address() as AddressInfo).port}`];

/** Presses the last tab from the moment it is there until it is selected. */
function pressWhenThere() {
  const look = () => {
    const tab = [...document.querySelectorAll<HTMLElement>('[role=tab]')].at(-1);
    if (tab?.ariaSelected === 'true') Object.assign(window, { answered: performance.now() });
    else {
      tab?.click();
      requestAnimationFrame(look);
    }
  };
  look();
}

async function start(page: Page, url: string, slower: number) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  let bytes = 0;
  await devtools.send('Network.enable');
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await page.addInitScript(pressWhenThere);
  await page.goto(url);
  const answered = await page.waitForFunction(() => (window as { answered?: number }).answered);
  return { time: (await answered.jsonValue())!, bytes };
}

const executablePath = findBrowser();
for (const slower of [1, 4]) {
  const starts: { time: number; bytes: number }[][] = urls.map(() => []);
  // The first round only warms up.
  for (let round = -1; round < ROUNDS; round += 1) {
    for (const [place, url] of urls.entries()) {
      const browser = await chromium.launch({ executablePath });
      const result = await start(
        await browser.newPage({ viewport: { width: 390, height: 844 } }),
        url,
        slower,
      );
      if (round >= 0) starts[place]!.push(result);
      await browser.close();
    }
  }
  console.info(slower === 1 ? 'This machine' : `\nA processor ${slower} times slower`);
  for (const [place, all] of starts.entries()) {
    const times = all.map(({ time }) => time);
    const ratio = median(times.map((time, round) => time / starts.at(-1)![round]!.time));
    console.info(
      `${(folders[place] ?? 'bare React').padEnd(24)} ${median(times).toFixed(0).padStart(5)} ms  ${ratio.toFixed(1)} × bare React  ${(median(all.map(({ bytes }) => bytes)) / 1000).toFixed(0)} kB`,
    );
  }
}
plain.close();
for (const server of servers) await server.close();
