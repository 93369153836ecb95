// Draws the app's mark as the pictures that stores, launchers and browsers want. Run again after a change.
import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { MARK } from '../src/ui/icons/mark.ts';
import { findBrowser } from './browser.ts';

const mark = (color: string) =>
  `<g fill="${color}">${MARK.map((chip) => `<rect ${attributes(chip)}/>`).join('')}</g>`;

const attributes = (values: object) =>
  Object.entries(values)
    .map(([name, value]) => `${name}="${value}"`)
    .join(' ');

const picture = (background: string, color: string, margin: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-margin} ${-margin} ${100 + 2 * margin} ${100 + 2 * margin}">
    <rect x="${-margin}" y="${-margin}" width="100%" height="100%" fill="${background}"/>${mark(color)}</svg>`;

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } });
for (const [name, svg] of [
  ['icon', picture('#6238EB', '#fff', 12)],
  // Launchers cut the outer third of a foreground away.
  ['icon-foreground', picture('none', '#fff', 46)],
] as const) {
  await page.setContent(`<body style="margin:0">${svg}</body>`);
  writeFileSync(`assets/${name}.png`, await page.screenshot({ omitBackground: true }));
}
await browser.close();
