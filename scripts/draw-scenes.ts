// Draws the pictures that the invented players of server/scenes show each other. Run again after a change.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findBrowser } from './browser.ts';

/**
 * The path is relative, as is the one the portraits are read from, so the script must run from the
 * project's root.
 */
const FOLDER = 'server/scenes/pictures';

/** Faces that players can also give to their opponents. */
const portraits = { ann: 29, bob: 23, cleo: 36, dan: 28, ivy: 6, coach: 30 };

/**
 * Each repeat is a crest and its mirrored trough, 150 wide, so nine reach 1350. A shift moves the
 * start left of the edge: with 60 the band ends at 1290, still past the 1200 of the picture. Above
 * 150 a gap would open on the right. V400 fills down to the bottom of a picture 400 high.
 */
const wave = (y: number, color: string, shift = 0) =>
  `<path fill="${color}" d="M${-shift} ${y} ${'q 37.500 -16 75 0 t 75 0'.repeat(9)} V400 H${-shift} Z"/>`;
/**
 * The drawing has its origin at the foot, so any size stands at height 250: at 0.8 the top is at
 * 250 - 0.8 * 150 = 130.
 */
const crane = (x: number, size: number) =>
  `<path transform="translate(${x} 250) scale(${size})" fill="none" stroke="#0b2436" stroke-width="5"
    d="M0 0V-130M24 0V-130M-50 -118H96M12 -150 -50 -118M12 -150 96 -118M12 -150V-118M78 -118V-80M0 -40 24 -70M0 -70 24 -40"/>`;
/**
 * The point given is the middle of the upper face. The face comes after the side, because later
 * shapes cover earlier ones and it has to hide the side's straight upper edge.
 */
const chip = (x: number, y: number, color: string) =>
  `<g transform="translate(${x} ${y})"><ellipse cy="16" rx="92" ry="34" fill="#0003"/>
    <path fill="${color}" d="M-92 0V15A92 34 0 0 0 92 15V0Z"/>
    <path fill="#fff" d="M-60 25.500V40.500L-36 46V31ZM-12 33.500V49H12V33.500ZM36 31V46L60 40.500V25.500Z"/>
    <ellipse rx="92" ry="34" fill="${color}"/><ellipse rx="64" ry="23" fill="none" stroke="#fff" stroke-width="4"/></g>`;
/**
 * The first color lies at the bottom, and each next chip is painted over the last, 17 higher.
 * Seven chips from 560 end with a face at 458.
 */
const stack = (x: number, y: number, colors: string[]) =>
  colors.map((color, index) => chip(x, y - 17 * index, color)).join('');

const red = '#d9483b';
const blue = '#2c6fbb';
const green = '#2f855a';
const black = '#2a2733';

/**
 * A key becomes the name of the file, so it must differ from the names in portraits, or it would
 * overwrite that picture. Within a content, what lies behind comes first.
 */
const scenery: Record<string, [width: number, height: number, content: string]> = {
  harbour: [
    1200,
    400,
    `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#16324f"/><stop offset=".62" stop-color="#f29f6b"/></linearGradient></defs>
    <path fill="url(#sky)" d="M0 0H1200V400H0Z"/><circle cx="830" cy="236" r="58" fill="#ffe0a8"/>
    ${crane(180, 1)}${crane(330, 0.8)}${crane(1010, 1.1)}
    <path fill="#0b2436" d="M470 248H720L700 286H490ZM500 216H560V248H500ZM566 226H626V248H566ZM632 208H680V248H632Z"/>
    ${wave(270, '#1f5673')}${wave(306, '#174660', 60)}${wave(344, '#0f3449', 20)}`,
  ],
  dunes: [
    1200,
    400,
    `<path fill="#bde0ee" d="M0 0H1200V400H0Z"/><circle cx="250" cy="110" r="50" fill="#fff3cf"/>
    <path fill="#6fb0c8" d="M0 210H1200V300H0Z"/><path fill="#f3d9a4" d="M0 300Q200 200 470 270T900 230 1200 290V400H0Z"/>
    <path fill="#e6bf7c" d="M0 350Q300 250 620 330T1200 320V400H0Z"/>
    <path fill="none" stroke="#7d9a4a" stroke-width="6" stroke-linecap="round"
      d="M700 326Q690 280 660 262M704 326Q704 270 712 248M708 326Q724 284 752 270M300 300Q292 262 268 250M304 300Q306 256 318 240"/>`,
  ],
  'harbour-mark': [
    400,
    400,
    `<path fill="#0f3d5c" d="M0 0H400V400H0Z"/><path fill="none" stroke="#fff" stroke-width="26" stroke-linecap="round"
      d="M200 130V300M140 176H260M90 236C96 330 304 330 310 236"/><circle cx="200" cy="100" r="28" fill="none" stroke="#fff" stroke-width="22"/>`,
  ],
  chips: [
    1200,
    900,
    `<path fill="#1e6b4a" d="M0 0H1200V900H0Z"/><path fill="#185a3e" d="M0 620Q600 520 1200 620V900H0Z"/>
    ${stack(330, 560, [black, black, black, black, black, black, black])}${stack(560, 590, Array(12).fill(green))}
    ${stack(790, 560, Array(9).fill(blue))}${stack(450, 720, Array(10).fill(red))}${stack(690, 740, [blue, red, blue, red, blue])}`,
  ],
  view: [
    1200,
    900,
    `<defs><linearGradient id="dusk" x2="0" y2="1"><stop stop-color="#27214f"/><stop offset=".7" stop-color="#d9617a"/><stop offset="1" stop-color="#ffc27d"/></linearGradient></defs>
    <path fill="url(#dusk)" d="M0 0H1200V900H0Z"/><circle cx="600" cy="560" r="90" fill="#ffe6b3"/>
    <path fill="#5b3a6e" d="M0 620 180 470 330 560 520 390 700 560 860 450 1200 640V900H0Z"/>
    <path fill="#33244f" d="M0 740 260 610 480 720 760 590 1010 720 1200 660V900H0Z"/>
    <path fill="#1c1633" d="M0 820Q600 740 1200 820V900H0Z"/>`,
  ],
};

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
mkdirSync(FOLDER, { recursive: true });
/**
 * All calls share the one page, so each must be awaited before the next begins.
 */
async function draw(name: string, width: number, height: number, svg: string) {
  await page.setViewportSize({ width, height });
  // The size goes in front of the attributes the drawing has, and HTML keeps the first of two
  // equal ones, so it holds for a file with its own size too. Without the margin of 0 the picture
  // would be shifted and cut off.
  await page.setContent(
    `<body style="margin:0">${svg.replace('<svg', `<svg width="${width}" height="${height}"`)}`,
  );
  // The screenshot takes just the viewport, which gives the file its size.
  writeFileSync(`${FOLDER}/${name}.jpg`, await page.screenshot({ type: 'jpeg', quality: 82 }));
}
for (const [name, number] of Object.entries(portraits))
  await draw(name, 256, 256, readFileSync(`assets/players/${number}.svg`, 'utf8'));
// The viewBox equals the size in pixels, so one unit is one pixel, and what reaches beyond it,
// such as the ends of the waves, is cut off.
for (const [name, [width, height, content]] of Object.entries(scenery))
  await draw(name, width, height, `<svg viewBox="0 0 ${width} ${height}">${content}</svg>`);
await browser.close();
