// Draws the app's mark as the pictures that stores, launchers and browsers want. Run again after a change.
import { mkdirSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { MARK, MARK_WIDTH } from '../src/ui/icons/mark.ts';
import { findBrowser } from './browser.ts';

const mark = (color: string) =>
  `<g fill="none" stroke="${color}" stroke-width="${MARK_WIDTH}" stroke-linecap="round">${MARK.map(
    ({ d, opacity }) => `<path d="${d}" opacity="${opacity}"/>`,
  ).join('')}</g>`;

const picture = (background: string, color: string, margin: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-margin} ${-margin} ${100 + 2 * margin} ${100 + 2 * margin}">
    <rect x="${-margin}" y="${-margin}" width="100%" height="100%" fill="${background}"/>${mark(color)}</svg>`;

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
for (const [name, svg, size = 1024] of [
  ['icon', picture('#6238EB', '#fff', 20)],
  // Launchers cut the outer third of a foreground away.
  ['icon-foreground', picture('none', '#fff', 50)],
  // The status bar shows its shape alone.
  ['icon-notification', picture('none', '#fff', 4), 96],
] as const) {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(`<body style="margin:0">${svg}</body>`);
  writeFileSync(`assets/${name}.png`, await page.screenshot({ omitBackground: true }));
}

// The server's users without a picture of their own.
await page.setViewportSize({ width: 400, height: 400 });
await page.setContent(`<body style="margin:0"><svg viewBox="0 0 100 100"><rect width="100" height="100" fill="#d5ccf8"/>
  <g fill="#8b6cf3"><circle cx="50" cy="41" r="18"/><path d="M14 104C14 76 30 67 50 67S86 76 86 104Z"/></g></svg>`);
mkdirSync('public', { recursive: true });
writeFileSync('public/default-avatar.jpg', await page.screenshot({ type: 'jpeg', quality: 90 }));
await browser.close();
