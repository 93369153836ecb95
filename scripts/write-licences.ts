// Writes down the licences of all packages that the builds hold. Run again after a change of the dependencies.
import { execSync } from 'node:child_process';
import { existsSync, globSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

interface SourceMap {
  sources?: string[];
  sections?: { map: SourceMap }[];
}
const sourcesOf = ({ sources = [], sections = [] }: SourceMap): string[] => [
  ...sources,
  ...sections.flatMap(({ map }) => sourcesOf(map)),
];

const PACKAGE = /node_modules\/(?:.*\/node_modules\/)?(?:@[^/]+\/)?[^/]+(?=\/)/;

const rule = `\n\n${'-'.repeat(60)}\n\n`;

// What Gradle fetches for the Android build stands in no package: those licences are kept by hand.
const byHand = 'scripts/android-licences.txt';
const fetched = readFileSync(byHand, 'utf8');
const named = fetched.split(rule).flatMap((section) => section.split('\n', 1)[0]!.split(', '));
for (const file of globSync('node_modules/{*,@*/*}/android/build.gradle{,.kts}')) {
  const wanted = /^\s*"?(?:api|implementation)"?[\s(]+["']([\w.-]+):/gm;
  for (const [, group] of readFileSync(file, 'utf8').matchAll(wanted))
    if (!named.some((name) => `${group}.`.startsWith(`${name}.`)))
      throw new Error(`${byHand} lacks the licence of ${group}, which ${file} asks for.`);
}

const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
// Packages that the app doesn't load, but has its flags and the words for its emoji from.
const names = [...Object.keys(dependencies), 'country-flag-icons', 'emojibase-data'];
const folders = new Set(names.map((name) => `node_modules/${name}`));
const builds = mkdtempSync(join(tmpdir(), 'licences-'));
for (const platform of ['web', 'android'])
  execSync(`npx expo export -p ${platform} --source-maps --output-dir ${join(builds, platform)}`, {
    stdio: 'inherit',
  });
for (const map of globSync(`${builds}/**/*.map`))
  for (const source of sourcesOf(JSON.parse(readFileSync(map, 'utf8')))) {
    const [folder] = PACKAGE.exec(source) ?? [];
    if (folder && existsSync(`${folder}/package.json`)) folders.add(folder);
  }
rmSync(builds, { recursive: true });

const holders = new Map<string, string[]>();
for (const folder of [...folders].sort()) {
  const { name, license } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'));
  const files = readdirSync(folder).filter((entry) => /^(licen[cs]e|copying|notice)/i.test(entry));
  const texts = files.map((file) => readFileSync(`${folder}/${file}`, 'utf8').trim());
  const text = texts.join('\n\n') || `Licence: ${license}`;
  holders.set(text, [...(holders.get(text) ?? []), name]);
}
const sections = [...holders].map(([text, names]) => `${[...new Set(names)].join(', ')}\n\n${text}`);
writeFileSync('public/licences.txt', [...sections, fetched].join(rule));
