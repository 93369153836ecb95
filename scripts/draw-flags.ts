// Draws the flags of currencies and languages as pictures of 48 by 32. Run again after a change.
import { readFileSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { hasFlag } from 'country-flag-icons';
import { stackoryRateHistory } from '../src/domain/money/rateHistory.ts';
import { findBrowser } from './browser.ts';

const flagOf = (country: string) =>
  readFileSync(`node_modules/country-flag-icons/3x2/${country}.svg`, 'utf8');

// For what has no flag: a banknote.
const money = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 32">
  <path fill="#16a085" d="M0 0h48v32H0z"/><path fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="2" d="M4 4h40v24H4z"/>
  <circle cx="24" cy="16" r="8" fill="#fff"/><path fill="none" stroke="#16a085" stroke-width="2" stroke-linecap="round"
  d="M27 13c-1-2-6-2-6 .5s6 2 6 5-5 2.500-6 .5M24 9.800v12.400"/></svg>`;

// A currency is named for its country; those that begin with X belong to none.
const currencies = new Set([
  ...Intl.supportedValuesOf('currency'),
  ...Object.keys(stackoryRateHistory[0]?.rates ?? {}),
]);
const countryOf = (currency: string) => (currency === 'ANG' ? 'CW' : currency.slice(0, 2));
const flags = [...currencies]
  .filter((currency) => !currency.startsWith('X') && hasFlag(countryOf(currency)))
  .sort()
  .map((currency) => [currency.toLowerCase(), flagOf(countryOf(currency))] as const);
const languages = ['de', 'es', 'fr', 'it'].map((code) => [code, flagOf(code.toUpperCase())] as const);

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ viewport: { width: 48, height: 32 } });
async function draw(drawings: (readonly [string, string])[]) {
  const lines: string[] = [];
  for (const [key, svg] of drawings) {
    await page.setContent(`<style>body{margin:0}svg{display:block;width:48px;height:32px}</style>${svg}`);
    const picture = (await page.screenshot()).toString('base64');
    lines.push(`  '${key}': 'data:image/png;base64,${picture}',`);
  }
  return lines.join('\n');
}

writeFileSync(
  'src/ui/flags/pictures.ts',
  `// Drawn by scripts/draw-flags.ts.

/** By currency code; "$$$" stands for those without a flag of their own. */
export const flags: Readonly<Record<string, string>> = {
${await draw([['$$$', money], ...flags])}
};

export const languageFlags: Readonly<Record<string, string>> = {
${await draw(languages)}
};
`,
);
await browser.close();
