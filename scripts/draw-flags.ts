// Draws the flags of currencies, languages and countries as pictures of 48 by 32. Run again after a change.
import { readFileSync, writeFileSync } from 'node:fs';
import { crc32, deflateSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { countries, hasFlag } from 'country-flag-icons';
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

// The picture of a country's own currency is its flag too.
const drawn = new Map(flags.map(([currency]) => [countryOf(currency.toUpperCase()), currency]));
const nations = countries.filter((country) => country.length === 2);

const WIDTH = 48;
const HEIGHT = 32;

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ viewport: { width: WIDTH, height: HEIGHT } });

/** The colours of a drawing's pixels. */
const paint = (svg: string) =>
  page.evaluate(
    async ([source, width, height]) => {
      const image = new Image();
      image.src = `data:image/svg+xml,${encodeURIComponent(source)}`;
      await image.decode();
      const canvas = new OffscreenCanvas(width, height).getContext('2d')!;
      canvas.drawImage(image, 0, 0, width, height);
      const { data } = canvas.getImageData(0, 0, width, height);
      return Array.from({ length: width * height }, (_, i) => [...data.subarray(4 * i, 4 * i + 3)]);
    },
    [svg, WIDTH, HEIGHT] as const,
  );

const distance = (a: number[], b: number[]) => Math.hypot(...a.map((value, i) => value - b[i]!));

/** Up to 16 colours: the most frequent ones, those first that differ most. */
function choosePalette(pixels: number[][]) {
  const counts = new Map<string, number>();
  for (const pixel of pixels) counts.set(`${pixel}`, (counts.get(`${pixel}`) ?? 0) + 1);
  const colors = [...counts].sort((a, b) => b[1] - a[1]).map(([color]) => color.split(',').map(Number));
  const palette: number[][] = [];
  for (const apart of [55, 28, 14, 0]) {
    for (const color of colors) {
      if (palette.length < 16 && palette.every((other) => distance(other, color) > apart))
        palette.push(color);
    }
  }
  return palette;
}

function chunk(type: string, ...data: Uint8Array[]) {
  const body = Buffer.concat([Buffer.from(type), ...data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(body.length - 4);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}

/** A PNG with four bits a pixel: a third of what the browser writes, and the app holds hundreds of them. */
function encode(pixels: number[][]) {
  const palette = choosePalette(pixels);
  const nearest = (pixel: number[]) =>
    palette.reduce(
      (best, color, i) => (distance(color, pixel) < distance(palette[best]!, pixel) ? i : best),
      0,
    );
  const rows = Array.from({ length: HEIGHT }, (_, y) => {
    const row = pixels.slice(y * WIDTH, (y + 1) * WIDTH).map(nearest);
    return [0, ...row.flatMap((value, x) => (x % 2 ? [] : [(value << 4) | row[x + 1]!]))];
  });
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', Buffer.from([0, 0, 0, WIDTH, 0, 0, 0, HEIGHT, 4, 3, 0, 0, 0])),
    chunk('PLTE', Buffer.from(palette.flat())),
    chunk('IDAT', deflateSync(Buffer.from(rows.flat()), { level: 9 })),
    chunk('IEND'),
  ]);
}

async function draw(drawings: (readonly [string, string])[]) {
  const lines: string[] = [];
  for (const [key, svg] of drawings) {
    const path = `assets/flags/${key === '$$$' ? 'money' : key}.png`;
    writeFileSync(path, encode(await paint(svg)));
    lines.push(writeEntry(key, path));
  }
  return lines.join('\n');
}
const writeEntry = (key: string, path: string) => `  '${key}': require('../../../${path}'),`;

writeFileSync(
  'src/ui/flags/pictures.ts',
  `// Drawn by scripts/draw-flags.ts.

/** By currency code; "$$$" stands for those without a flag of their own. */
export const flags: Readonly<Record<string, number>> = {
${await draw([['$$$', money], ...flags])}
};

export const languageFlags: Readonly<Record<string, number>> = {
${await draw(languages)}
};
`,
);

const missing = nations.filter((country) => !drawn.has(country));
await draw(missing.map((country) => [country.toLowerCase(), flagOf(country)]));
writeFileSync(
  'src/ui/flags/countries.ts',
  `// Drawn by scripts/draw-flags.ts.

/** By country code. */
export const countryFlags: Readonly<Record<string, number>> = {
${nations.map((country) => writeEntry(country.toLowerCase(), `assets/flags/${drawn.get(country) ?? country.toLowerCase()}.png`)).join('\n')}
};
`,
);
await browser.close();
