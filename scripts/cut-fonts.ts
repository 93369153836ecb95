// Packs the app's font for the browser, with the letters and signs that it may need there. Run again after its update.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const letters = [
  [0x20, 0x52f], // Latin, accents, Greek, Cyrillic
  [0xe3f, 0xe3f], // the baht, alone among Thai letters
  [0x1e00, 0x2bff], // Vietnamese, old Greek, punctuation, currencies, arrows, suits and other signs
] as const;
const text = letters
  .flatMap(([first, last]) => Array.from({ length: last - first + 1 }, (_, at) => first + at))
  .map((code) => String.fromCodePoint(code))
  .join('');
const options = {
  targetFormat: 'woff2' as const,
  keepFeatures: ['calt', 'ccmp', 'kern', 'liga', 'locl', 'mark', 'mkmk', 'tnum'],
};

mkdirSync('assets/fonts', { recursive: true });
for (const cut of ['300Light', '400Regular', '500Medium', '700Bold']) {
  const font = readFileSync(`node_modules/@expo-google-fonts/inter/${cut}/Inter_${cut}.ttf`);
  writeFileSync(`assets/fonts/Inter_${cut}.woff2`, await subsetFont(font, text, options));
}
