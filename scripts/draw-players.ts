// Draws the pictures that a player can give to the opponents in their notes. Run again after a change.
import { mkdirSync, writeFileSync } from 'node:fs';

const skins = {
  fair: ['#f8d9c4', '#e9b99c'],
  peach: ['#f0c3a0', '#dc9f78'],
  tan: ['#dca679', '#c08557'],
  olive: ['#c98f62', '#a97046'],
  brown: ['#9c6540', '#7f4d2e'],
  deep: ['#6d4430', '#523122'],
} as const;
const hairs = {
  black: ['#25222b', '#3a3643'],
  brown: ['#4e3327', '#6a4838'],
  chestnut: ['#7b4a2b', '#96613d'],
  blond: ['#d9a84e', '#ebc377'],
  red: ['#b8512b', '#d06b42'],
  grey: ['#a4a5b0', '#bfc0c9'],
  white: ['#e6e6ec', '#f7f7fa'],
  violet: ['#6238eb', '#8262f1'],
} as const;
const grounds = {
  lilac: '#d8cdfb',
  mint: '#bfe8d6',
  sky: '#bddcf7',
  peach: '#fbd2b8',
  sand: '#efe0bd',
  rose: '#f8c8d2',
  slate: '#c9d0dc',
  violet: '#8b6cf3',
  pine: '#3f8f79',
  night: '#454a68',
} as const;
const ink = '#2a2733';

interface Player {
  ground: keyof typeof grounds;
  skin: keyof typeof skins;
  hair?: keyof typeof hairs;
  cut?: keyof typeof cuts;
  wears: [keyof typeof clothes, string, string?];
  hat?: [keyof typeof hats, string, string?];
  eyes?: keyof typeof eyes;
  glasses?: [keyof typeof glasses, string?];
  beard?: keyof typeof beards;
  mouth?: keyof typeof mouths;
  extra?: [keyof typeof extras, string];
}

/** Head and hair in a square of 100: the crown at 22, the eyes at 46, the chin at 68. */
const skull = 'M32 40C32 16 68 16 68 40V49C68 61 59 68 50 68S32 61 32 49Z';

type Layers = { back?: string; front: string };
const cuts = {
  short: (a: string, b: string): Layers => ({
    front: `<path fill="${a}" d="M30.500 45C28 24 38 17 51 17S72 25 69.500 45C67 42 67 37 65 33 57 35 45 34 38 30 35 34 33 41 30.500 45Z"/><path fill="${b}" d="M38 30C41 22 52 19 62 23 53 22 45 25 42 32Z"/>`,
  }),
  buzz: (a: string): Layers => ({
    front: `<path fill="${a}" opacity=".85" d="M31.500 43C29 25 39 20 50 20S71 25 68.500 43C66 37 66 34 62 32 54 30 46 30 38 32 34 34 34 37 31.500 43Z"/>`,
  }),
  part: (a: string, b: string): Layers => ({
    front: `<path fill="${a}" d="M30.500 46C27 26 36 16 52 16 67 16 73 27 69.500 46 67 42 68 36 64 31 56 35 46 33 42 26 40 33 33 36 30.500 46Z"/><path fill="${b}" d="M42 26C46 19 58 18 65 26 57 22 49 22 44 29Z"/>`,
  }),
  quiff: (a: string, b: string): Layers => ({
    front: `<path fill="${a}" d="M31 45C29 36 30 31 33 28 29 14 46 9 60 12 72 15 72 30 69 45 67 40 67 36 65 32 55 33 43 33 36 30 34 35 33 40 31 45Z"/><path fill="${b}" d="M36 25C37 16 51 13 62 18 52 17 44 20 41 28Z"/>`,
  }),
  curly: (a: string, b: string): Layers => ({
    front: `<g fill="${a}">${dots([
      [34, 33, 7],
      [37, 24, 8],
      [46, 19, 8],
      [56, 19, 8],
      [64, 25, 8],
      [67, 34, 7],
      [50, 26, 8],
      [32, 41, 4],
      [68, 41, 4],
    ])}</g><g fill="${b}">${dots([
      [40, 22, 3],
      [52, 17, 3],
      [62, 23, 3],
    ])}</g>`,
  }),
  afro: (a: string, b: string): Layers => ({
    back: `<circle cx="50" cy="36" r="28" fill="${a}"/><path d="M29 26A26 26 0 0 1 58 11" stroke="${b}" stroke-width="3" fill="none" stroke-linecap="round"/>`,
    front: `<path fill="${a}" d="M31 43C29 25 38 18 50 18S71 25 69 43C67 35 62 30 50 30S33 35 31 43Z"/>`,
  }),
  long: (a: string, b: string): Layers => ({
    back: `<path fill="${a}" d="M50 15C28 15 26 34 27 50 28 64 25 76 21 82H79C75 76 72 64 73 50 74 34 72 15 50 15Z"/>`,
    front: `<path fill="${a}" d="M50 17C33 17 29 30 30.500 50 37 46 46 38 50 26 54 38 63 46 69.500 50 71 30 67 17 50 17Z"/><path fill="${b}" d="M46 20C37 22 33 30 33 40 36 32 41 26 47 23Z"/>`,
  }),
  bob: (a: string, b: string): Layers => ({
    back: `<path fill="${a}" d="M50 15C26 15 24 38 26 66 34 71 40 70 42 66H58C60 70 66 71 74 66 76 38 74 15 50 15Z"/>`,
    front: `<path fill="${a}" d="M30.500 48C27 28 35 16 50 16S73 28 69.500 48C67 44 66 39 65 35 54 37 44 37 35 35 34 39 33 44 30.500 48Z"/><path fill="${b}" d="M38 27C43 20 56 19 63 26 54 23 46 24 41 30Z"/>`,
  }),
  bun: (a: string, b: string): Layers => ({
    back: `<circle cx="50" cy="13" r="9" fill="${a}"/><path d="M45 10A6 6 0 0 1 52 7.500" stroke="${b}" stroke-width="2" fill="none" stroke-linecap="round"/>`,
    front: `<path fill="${a}" d="M31 46C28 26 37 17 50 17S72 26 69 46C67 37 62 29 50 28 38 29 33 37 31 46Z"/>`,
  }),
  tail: (a: string, b: string): Layers => ({
    back: `<path fill="${a}" d="M62 18C82 18 84 40 78 62 76 68 71 68 72 60 73 48 72 36 62 30Z"/>`,
    front: `<path fill="${a}" d="M31 46C28 26 37 16 51 16S72 26 69 46C68 36 62 28 55 25 48 33 35 34 31 46Z"/><path fill="${b}" d="M38 26C43 20 50 19 56 20 49 22 44 25 40 30Z"/>`,
  }),
  braids: (a: string, b: string): Layers => ({
    back: `<g stroke="${a}" stroke-width="6.500" stroke-linecap="round">${[28, 34, 66, 72]
      .map((x, i) => `<path d="M${x} 34V${[74, 80, 80, 74][i]}"/>`)
      .join('')}</g>`,
    front: `<path fill="${a}" d="M31 46C27 26 36 16 50 16S73 26 69 46C67 37 64 31 58 28L50 31 42 28C36 31 33 37 31 46Z"/><path d="M41 28 44 18M50 30V17M59 28 56 18" stroke="${b}" stroke-width="1.300"/>`,
  }),
  mohawk: (a: string, b: string): Layers => ({
    front: `<path fill="${a}" d="M42 33C38 18 42 6 52 5 62 7 61 20 58 33 53 30 47 30 42 33Z"/><path d="M47 28C45 20 47 13 51 10" stroke="${b}" stroke-width="2" fill="none" stroke-linecap="round"/>`,
  }),
  balding: (a: string): Layers => ({
    front: `<path fill="${a}" d="M32 49C26 46 27 33 32.500 29 35 33 34 40 32 49ZM68 49C74 46 73 33 67.500 29 65 33 66 40 68 49Z"/>`,
  }),
};

const clothes = {
  tee: (a: string, b = '#fff') =>
    `${shoulders(a)}<path fill="none" stroke="${b}" stroke-width="2.500" d="M39 76C42 84 58 84 61 76"/>`,
  hoodie: (a: string, b = '#fff') =>
    `<path fill="${a}" d="M30 74C34 66 66 66 70 74L74 88H26Z"/>${shoulders(a)}<path fill="#000" opacity=".16" d="M36 75C39 89 61 89 64 75 69 79 68 85 62 89 54 93 46 93 38 89 32 85 31 79 36 75Z"/><path d="M43 89V97M57 89V97" stroke="${b}" stroke-width="2" stroke-linecap="round"/>`,
  shirt: (a: string, b = '#fff') =>
    `${shoulders(a)}<path fill="${b}" d="M50 86 40 73 33 78 41 91ZM50 86 60 73 67 78 59 91Z"/><path d="M50 87V100" stroke="#000" stroke-opacity=".15" stroke-width="1.500"/>`,
  suit: (a: string, b = '#6238eb') =>
    `${shoulders(a)}<path fill="#fff" d="M40 74 50 100 60 74 50 80Z"/><path fill="${b}" d="M47 82H53L52 86 54 100H46L48 86Z"/><path fill="#000" opacity=".18" d="M39 74 33 80 38 86 36 90 47 100H50ZM61 74 67 80 62 86 64 90 53 100H50Z"/>`,
  dealer: (a: string, b = '#25222b') =>
    `${shoulders('#fff')}<path fill="${a}" d="M33 76 20 81 17 100H83L80 81 67 76 50 100Z"/><path fill="${b}" d="M50 81 41 77V87L50 83 59 87V77Z"/>`,
  polo: (a: string, b = '#fff') =>
    `${shoulders(a)}<path fill="${b}" opacity=".85" d="M50 88 39 73 34 80 44 90ZM50 88 61 73 66 80 56 90Z"/>`,
  roll: (a: string, b = '#000') =>
    `${shoulders(a)}<path fill="${a}" d="M39 67H61L62 79H38Z"/><path d="M38.500 74H61.500" stroke="${b}" stroke-opacity=".15" stroke-width="1.500"/>`,
  jersey: (a: string, b = '#fff') =>
    `${shoulders(a)}<path fill="${b}" d="M39 74 50 86 61 74 64 76 50 91 36 76Z"/><path d="M20 84 24 100M80 84 76 100" stroke="${b}" stroke-width="3"/>`,
  scarf: (a: string, b = '#e8574a') =>
    `${shoulders(a)}<path fill="${b}" d="M35 70C42 77 58 77 65 70L69 79C60 87 40 87 31 79Z"/><path fill="${b}" d="M56 80 66 79 68 97 59 98Z"/><path d="M59 92 68 91" stroke="#000" stroke-opacity=".18" stroke-width="2"/>`,
};

const hats = {
  cap: (a: string, b = '#fff'): Layers => ({
    front: `<path fill="${a}" d="M30 36C28 18 39 12 50 12S72 18 70 36C58 32 42 32 30 36Z"/><path fill="${a}" d="M29 36C42 29 58 29 71 36 75 38 80 41 79 43 62 36 40 36 27 40 26 38 27 37 29 36Z"/><path fill="#000" opacity=".2" d="M29 36C42 29 58 29 71 36 75 38 80 41 79 43 62 36 40 36 27 40 26 38 27 37 29 36Z"/><circle cx="50" cy="22" r="5" fill="${b}"/>`,
  }),
  backwards: (a: string, b = '#fff'): Layers => ({
    front: `<path fill="${a}" d="M30 37C28 18 39 12 50 12S72 18 70 37C62 33 38 33 30 37Z"/><path fill="${b}" opacity=".9" d="M42 33.800C43 26 57 26 58 33.800Z"/><path d="M31 36C40 32.500 60 32.500 69 36" stroke="#000" stroke-opacity=".2" stroke-width="2.500" fill="none"/>`,
  }),
  visor: (a: string, b = '#fff'): Layers => ({
    front: `<path fill="${b}" d="M30.500 34C40 28 60 28 69.500 34L69.500 28C60 22 40 22 30.500 28Z"/><path fill="${a}" opacity=".88" d="M29 33C42 27 58 27 71 33 78 37 80 42 79 44 62 37 38 37 21 44 20 42 22 37 29 33Z"/>`,
  }),
  beanie: (a: string, b = '#fff'): Layers => ({
    front: `<path fill="${a}" d="M31 32C30 14 40 9 50 9S70 14 69 32Z"/><rect x="28.500" y="27" width="43" height="10" rx="4" fill="${b}"/><path d="M36 28V36M43 28V36M50 28V36M57 28V36M64 28V36" stroke="#000" stroke-opacity=".14" stroke-width="1.500"/>`,
  }),
  cowboy: (a: string, b = '#2a2733'): Layers => ({
    front: `<path fill="${a}" d="M33 31C33 14 39 8 45 10 48 12 52 12 55 10 61 8 67 14 67 31Z"/><path fill="${b}" d="M33 26H67V32H33Z"/><path fill="${a}" d="M10 25C20 33 35 30 50 30S80 33 90 25C88 38 68 38 50 37 32 38 12 38 10 25Z"/><path fill="#000" opacity=".13" d="M10 25C20 38 80 38 90 25 88 38 68 38 50 37 32 38 12 38 10 25Z"/>`,
  }),
  fedora: (a: string, b = '#2a2733'): Layers => ({
    front: `<path fill="${a}" d="M33 32C32 15 38 10 44 12 48 14 52 14 56 12 62 10 68 15 67 32Z"/><path fill="${b}" d="M32.800 26H67.200V33H32.800Z"/><path fill="${a}" d="M21 35C32 29 68 29 79 35 72 40 60 37 50 37S28 40 21 35Z"/>`,
  }),
  hood: (a: string): Layers => ({
    back: `<path fill="${a}" d="M50 8C25 8 21 32 23 54 24 68 28 78 32 84H68C72 78 76 68 77 54 79 32 75 8 50 8Z"/>`,
    front: `<path fill="${a}" fill-rule="evenodd" d="M50 8C25 8 21 32 23 54 24 68 28 78 32 84L40 76C32 68 30 58 30 47 30 30 37 22 50 22S70 30 70 47C70 58 68 68 60 76L68 84C72 78 76 68 77 54 79 32 75 8 50 8Z"/><path fill="none" stroke="#000" stroke-opacity=".16" stroke-width="2.500" d="M40 76C32 68 30 58 30 47 30 30 37 22 50 22S70 30 70 47C70 58 68 68 60 76"/>`,
  }),
  scarf: (a: string, b = '#000'): Layers => ({
    back: `<path fill="${a}" d="M50 12C27 12 24 32 25 52 26 68 24 78 20 86H80C76 78 74 68 75 52 76 32 73 12 50 12Z"/>`,
    front: `<path fill="${a}" fill-rule="evenodd" d="M50 12C28 12 25 32 26 52 27 68 31 80 50 84 69 80 73 68 74 52 75 32 72 12 50 12ZM50 25C62 25 67 33 67 46 67 60 59 68 50 68S33 60 33 46C33 33 38 25 50 25Z"/><path d="M29 62C36 76 52 80 70 66" stroke="${b}" stroke-opacity=".14" stroke-width="2.200" fill="none"/>`,
  }),
  turban: (a: string, b = '#000'): Layers => ({
    front: `<path fill="${a}" d="M29 39C22 18 36 7 50 7S78 18 71 39C66 31 58 27 50 22 42 27 34 31 29 39Z"/><path d="M29 32C36 26 44 20 50 10M71 32C64 26 56 20 50 10M27 25C34 21 41 15 45 8M73 25C66 21 59 15 55 8" stroke="${b}" stroke-opacity=".16" stroke-width="1.800" fill="none"/>`,
  }),
  flat: (a: string): Layers => ({
    front: `<path fill="${a}" d="M28 34C26 18 42 12 54 13 68 14 74 24 73 33 60 29 42 29 28 34Z"/><path fill="#000" opacity=".24" d="M28 34C42 28 60 28 73 33 76 35 77 38 76 39 62 34 40 34 27 38Z"/><path d="M50 13V29" stroke="#000" stroke-opacity=".14" stroke-width="1.500"/>`,
  }),
  headband: (a: string): Layers => ({
    front: `<path fill="${a}" d="M30.500 37C40 31 60 31 69.500 37V30C60 24.500 40 24.500 30.500 30Z"/>`,
  }),
};

const eyes = {
  open: `<g fill="${ink}"><circle cx="42.500" cy="46" r="2.100"/><circle cx="57.500" cy="46" r="2.100"/></g>`,
  calm: `<path d="M39.500 46.500H45.500M54.500 46.500H60.500" stroke="${ink}" stroke-width="2.200" stroke-linecap="round"/>`,
  smiling: `<path d="M39.500 47C41 44.300 44 44.300 45.500 47M54.500 47C56 44.300 59 44.300 60.500 47" stroke="${ink}" stroke-width="2.100" fill="none" stroke-linecap="round"/>`,
  wink: `<circle cx="42.500" cy="46" r="2.100" fill="${ink}"/><path d="M54.500 46.800C56 44.800 59 44.800 60.500 46.800" stroke="${ink}" stroke-width="2.100" fill="none" stroke-linecap="round"/>`,
};

const glasses = {
  round: (a: string = ink) =>
    `<g fill="#fff" fill-opacity=".35" stroke="${a}" stroke-width="1.900"><circle cx="42" cy="46.500" r="6.300"/><circle cx="58" cy="46.500" r="6.300"/></g><path d="M48.300 45.500C49.500 44.500 50.500 44.500 51.700 45.500" stroke="${a}" stroke-width="1.900" fill="none"/>`,
  square: (a: string = ink) =>
    `<g fill="#fff" fill-opacity=".3" stroke="${a}" stroke-width="2.200"><rect x="34.800" y="41.500" width="13" height="9.800" rx="2.500"/><rect x="52.200" y="41.500" width="13" height="9.800" rx="2.500"/></g><path d="M47.800 44.500H52.200" stroke="${a}" stroke-width="2.200"/>`,
  shades: (a: string = ink) =>
    `<path fill="${a}" d="M32.500 41.500H67.500L66.500 47C65.500 53 54 53.500 52 45.500H48C46 53.500 34.500 53 33.500 47Z"/><path d="M37 44 41 49M55.500 44 59.500 49" stroke="#fff" stroke-opacity=".4" stroke-width="1.700" stroke-linecap="round"/>`,
  aviator: (a: string = '#4a5578') =>
    `<g fill="${a}" stroke="#d6a63c" stroke-width="1.400"><path d="M35 42H48C48.500 49 46 53.500 41.500 53.500S34.500 48 35 42ZM52 42H65C65.500 48 63 53.500 58.500 53.500S51.500 49 52 42Z"/></g><path d="M47 42.500H53" stroke="#d6a63c" stroke-width="1.600"/><path d="M38 45 41 50M55 45 58 50" stroke="#fff" stroke-opacity=".4" stroke-width="1.600" stroke-linecap="round"/>`,
  shield: (a: string = '#e8574a') =>
    `<path fill="${a}" d="M31.500 41C43 38.500 57 38.500 68.500 41 69 50 64 53 58 52 54 51 52 49 50 49S46 51 42 52C36 53 31 50 31.500 41Z"/><path d="M36 44C45 42 55 42 62 43.500" stroke="#fff" stroke-opacity=".55" stroke-width="2" stroke-linecap="round" fill="none"/>`,
};

const beards = {
  full: (a: string) =>
    `<path fill="${a}" d="M31.800 46C34 54 38 54.500 43 54 47 52.800 53 52.800 57 54 62 54.500 66 54 68.200 46 69.500 64 62 72.500 50 72.500S30.500 64 31.800 46Z"/>`,
  long: (a: string) =>
    `<path fill="${a}" d="M31.800 46C34 54 38 54.500 43 54 47 52.800 53 52.800 57 54 62 54.500 66 54 68.200 46 71 66 64 86 50 88 36 86 29 66 31.800 46Z"/>`,
  goatee: (a: string) => `<path fill="${a}" d="M42 55C46 53 54 53 58 55 59 64 56 71 50 71S41 64 42 55Z"/>`,
  moustache: (a: string) =>
    `<path fill="${a}" d="M50 54C46 52 42 53.500 39.500 58 44 59.500 48 58.500 50 57 52 58.500 56 59.500 60.500 58 58 53.500 54 52 50 54Z"/>`,
  stubble: (a: string) =>
    `<path fill="${a}" opacity=".28" d="M32 48C35 55 39 55 44 54.500 48 53.500 52 53.500 56 54.500 61 55 65 55 68 48 68 61 59 68 50 68S32 61 32 48Z"/>`,
};

const mouths = {
  smile: `<path d="M44.500 58.500C47 62 53 62 55.500 58.500" stroke="${ink}" stroke-width="1.900" fill="none" stroke-linecap="round"/>`,
  still: `<path d="M45.500 60H54.500" stroke="${ink}" stroke-width="1.900" stroke-linecap="round"/>`,
  smirk: `<path d="M45.500 60.300C49 61 53 60.500 55.500 58" stroke="${ink}" stroke-width="1.900" fill="none" stroke-linecap="round"/>`,
  grin: `<path d="M43.500 57.500H56.500C56 62 53.500 64 50 64S44 62 43.500 57.500Z" fill="#fff" stroke="${ink}" stroke-width="1.500" stroke-linejoin="round"/>`,
  red: `<path d="M45 59.300C47.500 57.300 49 57.900 50 58.700 51 57.900 52.500 57.300 55 59.300 53 62.800 47 62.800 45 59.300Z" fill="#c93a4b"/>`,
};

const extras = {
  headphones: (a: string) =>
    `<path d="M29 46C25 5 75 5 71 46" stroke="${a}" stroke-width="4" fill="none"/><rect x="25" y="39" width="9" height="17" rx="4.500" fill="${a}"/><rect x="66" y="39" width="9" height="17" rx="4.500" fill="${a}"/>`,
  earrings: (a: string) =>
    `<g fill="none" stroke="${a}" stroke-width="1.800"><circle cx="30.500" cy="56.500" r="3"/><circle cx="69.500" cy="56.500" r="3"/></g>`,
  earbuds: (a: string) =>
    `<path d="M31 47V54M69 47V54" stroke="${a}" stroke-width="3" stroke-linecap="round"/>`,
  flower: (a: string) =>
    `<g transform="translate(67 27)"><g fill="${a}">${dots([
      [0, -4, 3.4],
      [4, -1, 3.4],
      [2.5, 3.6, 3.4],
      [-2.5, 3.6, 3.4],
      [-4, -1, 3.4],
    ])}</g><circle r="2.500" fill="#fbbf24"/></g>`,
};

const players: Player[] = [
  { ground: 'lilac', skin: 'peach', hair: 'brown', cut: 'short', wears: ['hoodie', '#6238eb'] },
  { ground: 'mint', skin: 'fair', hair: 'blond', cut: 'long', wears: ['tee', '#2f7f6b'], mouth: 'red' },
  {
    ground: 'night',
    skin: 'tan',
    wears: ['hoodie', '#23263a'],
    hat: ['hood', '#23263a'],
    glasses: ['shades'],
    mouth: 'still',
  },
  {
    ground: 'sky',
    skin: 'tan',
    hair: 'black',
    cut: 'short',
    wears: ['tee', '#2f6fd0'],
    hat: ['cap', '#1f4f9c'],
  },
  {
    ground: 'sand',
    skin: 'deep',
    hair: 'black',
    cut: 'afro',
    wears: ['shirt', '#e39a12', '#ffd479'],
    eyes: 'smiling',
    mouth: 'grin',
  },
  {
    ground: 'rose',
    skin: 'peach',
    hair: 'chestnut',
    cut: 'bob',
    wears: ['roll', '#a8324a'],
    glasses: ['round'],
    mouth: 'red',
  },
  {
    ground: 'peach',
    skin: 'fair',
    hair: 'grey',
    cut: 'balding',
    wears: ['shirt', '#5b7fa6', '#dbe7f4'],
    glasses: ['square'],
    beard: 'moustache',
  },
  {
    ground: 'violet',
    skin: 'brown',
    hair: 'black',
    cut: 'buzz',
    wears: ['suit', '#25222b', '#fbbf24'],
    beard: 'goatee',
    mouth: 'smirk',
  },
  {
    ground: 'sand',
    skin: 'peach',
    hair: 'brown',
    wears: ['shirt', '#7b4a2b', '#c48a5c'],
    hat: ['cowboy', '#b98350', '#5b3a22'],
    beard: 'moustache',
    cut: 'short',
  },
  { ground: 'sky', skin: 'olive', hair: 'black', cut: 'tail', wears: ['jersey', '#e8574a'], eyes: 'wink' },
  {
    ground: 'pine',
    skin: 'fair',
    hair: 'red',
    cut: 'quiff',
    wears: ['tee', '#1d3d35', '#bfe8d6'],
    beard: 'full',
    mouth: 'smile',
  },
  {
    ground: 'slate',
    skin: 'deep',
    wears: ['roll', '#3c4257'],
    extra: ['headphones', '#e8574a'],
    mouth: 'still',
    eyes: 'calm',
    hair: 'black',
    cut: 'buzz',
  },
  {
    ground: 'mint',
    skin: 'tan',
    hair: 'black',
    cut: 'bun',
    wears: ['polo', '#f2f2f7', '#2f7f6b'],
    extra: ['earrings', '#d6a63c'],
    mouth: 'red',
  },
  {
    ground: 'lilac',
    skin: 'fair',
    hair: 'white',
    cut: 'curly',
    wears: ['scarf', '#575d78', '#6238eb'],
    glasses: ['round', '#6238eb'],
    eyes: 'smiling',
  },
  {
    ground: 'peach',
    skin: 'olive',
    wears: ['polo', '#d06b42'],
    glasses: ['aviator'],
    beard: 'stubble',
    mouth: 'smirk',
    hair: 'black',
    cut: 'part',
  },
  {
    ground: 'night',
    skin: 'fair',
    hair: 'violet',
    cut: 'mohawk',
    wears: ['tee', '#25222b', '#8b6cf3'],
    mouth: 'smirk',
  },
  { ground: 'rose', skin: 'brown', wears: ['roll', '#7c2b48'], hat: ['scarf', '#c4476c'], mouth: 'smile' },
  {
    ground: 'sand',
    skin: 'peach',
    hair: 'black',
    cut: 'short',
    wears: ['dealer', '#25222b', '#c93a4b'],
    mouth: 'smile',
  },
  {
    ground: 'sky',
    skin: 'fair',
    hair: 'blond',
    cut: 'part',
    wears: ['hoodie', '#f2f2f7', '#2f6fd0'],
    extra: ['headphones', '#25222b'],
  },
  {
    ground: 'pine',
    skin: 'tan',
    hair: 'black',
    wears: ['suit', '#2b3558', '#e39a12'],
    hat: ['turban', '#e39a12'],
    beard: 'full',
  },
  {
    ground: 'violet',
    skin: 'deep',
    hair: 'black',
    cut: 'braids',
    wears: ['tee', '#fbbf24', '#25222b'],
    mouth: 'grin',
  },
  {
    ground: 'slate',
    skin: 'peach',
    hair: 'grey',
    cut: 'part',
    wears: ['suit', '#454a68', '#c93a4b'],
    mouth: 'still',
    eyes: 'calm',
  },
  {
    ground: 'mint',
    skin: 'fair',
    hair: 'chestnut',
    wears: ['hoodie', '#2f7f6b'],
    hat: ['beanie', '#e8574a', '#fbd2b8'],
    beard: 'full',
    cut: 'short',
  },
  {
    ground: 'peach',
    skin: 'tan',
    hair: 'black',
    cut: 'short',
    wears: ['tee', '#25222b'],
    hat: ['visor', '#2f8f6b'],
    eyes: 'calm',
    mouth: 'still',
  },
  {
    ground: 'lilac',
    skin: 'brown',
    hair: 'black',
    cut: 'long',
    wears: ['shirt', '#f2f2f7', '#d8cdfb'],
    mouth: 'red',
    glasses: ['square', '#c93a4b'],
  },
  {
    ground: 'sky',
    skin: 'fair',
    hair: 'white',
    wears: ['scarf', '#3c4257', '#2f6fd0'],
    hat: ['flat', '#7b6a58'],
    beard: 'full',
    glasses: ['round'],
    cut: 'balding',
  },
  {
    ground: 'night',
    skin: 'peach',
    hair: 'black',
    cut: 'quiff',
    wears: ['hoodie', '#e8574a'],
    glasses: ['shield', '#37c3c9'],
    mouth: 'smirk',
  },
  {
    ground: 'sand',
    skin: 'olive',
    hair: 'brown',
    cut: 'curly',
    wears: ['jersey', '#2f6fd0'],
    mouth: 'grin',
    eyes: 'smiling',
  },
  {
    ground: 'rose',
    skin: 'fair',
    hair: 'red',
    cut: 'long',
    wears: ['tee', '#2f7f6b'],
    extra: ['flower', '#f2f2f7'],
    mouth: 'smile',
  },
  {
    ground: 'pine',
    skin: 'deep',
    hair: 'grey',
    cut: 'buzz',
    wears: ['shirt', '#e6e6ec', '#fff'],
    beard: 'full',
    glasses: ['square'],
    mouth: 'smile',
  },
  {
    ground: 'violet',
    skin: 'tan',
    hair: 'black',
    cut: 'bob',
    wears: ['hoodie', '#f2f2f7', '#6238eb'],
    hat: ['backwards', '#e8574a', '#fff'],
  },
  {
    ground: 'peach',
    skin: 'brown',
    wears: ['suit', '#7c4a1e', '#fbbf24'],
    hat: ['fedora', '#4e3327', '#e8574a'],
    beard: 'goatee',
    hair: 'black',
    cut: 'buzz',
  },
  {
    ground: 'slate',
    skin: 'fair',
    wears: ['tee', '#25222b'],
    glasses: ['shades'],
    beard: 'long',
    hair: 'brown',
    mouth: 'still',
  },
  {
    ground: 'mint',
    skin: 'olive',
    hair: 'black',
    cut: 'tail',
    wears: ['tee', '#6238eb'],
    hat: ['visor', '#fff', '#6238eb'],
    glasses: ['aviator'],
    mouth: 'red',
  },
  {
    ground: 'lilac',
    skin: 'peach',
    hair: 'black',
    cut: 'part',
    wears: ['shirt', '#2b3558', '#5f6c9c'],
    glasses: ['round'],
    eyes: 'calm',
    mouth: 'still',
  },
  {
    ground: 'sky',
    skin: 'deep',
    hair: 'blond',
    cut: 'afro',
    wears: ['roll', '#e39a12'],
    extra: ['earrings', '#fff'],
    mouth: 'red',
  },
  { ground: 'sand', skin: 'peach', wears: ['polo', '#2f7f6b'], mouth: 'grin', eyes: 'smiling' },
  { ground: 'rose', skin: 'fair', hair: 'black', cut: 'bob', wears: ['dealer', '#6238eb'], mouth: 'red' },
  {
    ground: 'night',
    skin: 'brown',
    hair: 'black',
    cut: 'braids',
    wears: ['jersey', '#8b6cf3', '#fbbf24'],
    hat: ['headband', '#fbbf24'],
    beard: 'stubble',
  },
  {
    ground: 'pine',
    skin: 'tan',
    hair: 'chestnut',
    cut: 'bun',
    wears: ['hoodie', '#efe0bd', '#7b4a2b'],
    beard: 'full',
  },
  {
    ground: 'violet',
    skin: 'fair',
    hair: 'grey',
    cut: 'bob',
    wears: ['scarf', '#25222b', '#f8c8d2'],
    glasses: ['shades', '#7c2b48'],
    mouth: 'red',
  },
  {
    ground: 'peach',
    skin: 'deep',
    wears: ['tee', '#f2f2f7', '#e8574a'],
    extra: ['earbuds', '#fff'],
    mouth: 'smile',
  },
  {
    ground: 'slate',
    skin: 'olive',
    hair: 'grey',
    cut: 'short',
    wears: ['hoodie', '#575d78'],
    hat: ['cap', '#c93a4b'],
    glasses: ['shield', '#fbbf24'],
    beard: 'stubble',
    mouth: 'still',
  },
];

function shoulders(color: string) {
  return `<path fill="${color}" d="M8 104C9 86 18 80 38 74 42 82 58 82 62 74 82 80 91 86 92 104Z"/>`;
}

function dots(places: [x: number, y: number, radius: number][]) {
  return places.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`).join('');
}

function draw(player: Player) {
  const [skin, shade] = skins[player.skin];
  const [hair, shine] = hairs[player.hair ?? 'black'];
  const cut = player.cut && cuts[player.cut](hair, shine);
  const hat = player.hat && hats[player.hat[0]](player.hat[1], player.hat[2]);
  const covered = player.hat && !['headband', 'visor'].includes(player.hat[0]);
  const bearded = player.beard && ['full', 'long', 'goatee'].includes(player.beard);
  const [wear, ...colors] = player.wears;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><path fill="${grounds[player.ground]}" d="M0 0H100V100H0Z"/>`,
    cut?.back,
    hat?.back,
    `<path fill="${shade}" d="M41 58H59V76C57 84 43 84 41 76Z"/>`,
    clothes[wear](...colors),
    `<g fill="${shade}"><ellipse cx="31.500" cy="48" rx="4" ry="5.500"/><ellipse cx="68.500" cy="48" rx="4" ry="5.500"/></g>`,
    `<path fill="${skin}" d="${skull}"/>`,
    player.beard && beards[player.beard](hair),
    `<path d="M50.500 47C50 50 48.500 52 49 52.800 49.500 53.500 50.500 53.500 51.500 53.300" stroke="${shade}" stroke-width="1.700" fill="none" stroke-linecap="round"/>`,
    player.beard !== 'moustache' &&
      mouths[player.mouth ?? 'smile'].replaceAll(ink, bearded ? '#eaa492' : ink),
    eyes[player.eyes ?? 'open'],
    `<path d="M38.500 40.500C41 38.800 44 38.800 46 40M54 40C56 38.800 59 38.800 61.500 40.500" stroke="${player.skin === 'deep' ? ink : hair}" stroke-width="1.900" fill="none" stroke-linecap="round"/>`,
    player.glasses && glasses[player.glasses[0]](player.glasses[1]),
    covered && cut
      ? `<clipPath id="below"><path d="M0 33H100V100H0Z"/></clipPath><g clip-path="url(#below)">${cut.front}</g>`
      : cut?.front,
    hat?.front,
    player.extra && extras[player.extra[0]](player.extra[1]),
    '</svg>\n',
  ]
    .filter(Boolean)
    .join('')
    .replace(/(\.\d)00\b/g, '$1');
}

mkdirSync('assets/players', { recursive: true });
for (const [index, player] of players.entries())
  writeFileSync(`assets/players/${index + 1}.svg`, draw(player));
