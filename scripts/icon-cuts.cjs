// An icon brings six cuts, of which the app draws one or two: builds take copies with these alone.
const { globSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');
const copies = join(root, 'node_modules/.cache/icon-cuts');
const read = (path) => readFileSync(join(root, path), 'utf8');
const cutNames = /['"](light|bold|fill|duotone)['"]/g;

/** Each icon with a cut that is named beside it. Where a file gives a cut to whatever icon, all of its icons get it. */
function* findCuts() {
  for (const path of globSync('src/**/*.tsx', { cwd: root })) {
    const text = read(path);
    for (const [, icon, cut] of text.matchAll(/glyphs\.(\w+)Icon, '(\w+)'/g)) yield [icon, cut];
    for (const [, tag, value] of text.matchAll(/<(\w+)(?:\s[^<>]*?)?\sweight=(\S+)/g)) {
      const [, icon] = /^(\w+)Icon$/.exec(tag) ?? [];
      const [, cut] = /^"(\w+)"/.exec(value) ?? [];
      if (icon && cut) yield [icon, cut];
      else if (tag !== 'Glyph')
        for (const [, icon] of text.matchAll(/\b(\w+)Icon\b/g))
          for (const [, cut] of text.matchAll(cutNames)) yield [icon, cut];
    }
  }
}

const cuts = [...findCuts()];

/** The bundler only takes files that were there when it started. */
mkdirSync(copies, { recursive: true });
const paths = new Map();
for (const [, icon] of read('src/ui/icons/glyphs.ts').matchAll(/icons\/(\w+)'/g)) {
  const used = new Set(['regular', ...cuts.filter(([name]) => name === icon).map(([, cut]) => cut)]);
  const drawings = read(`node_modules/phosphor-react-native/src/defs/${icon}.tsx`).split(
    /\n {2}(?=\[\n)|\n\]\);/,
  );
  const kept = drawings.filter((drawing) => used.has(/^\[\n {4}'(\w+)'/.exec(drawing)?.[1]));
  const path = join(copies, `${icon}.tsx`);
  writeFileSync(
    path,
    `import { Path } from 'react-native-svg';\n\nexport default new Map([\n${kept.join('\n')}\n]);\n`,
  );
  paths.set(`../defs/${icon}`, path);
}

/** Where an icon's drawings are, by the name under which its package asks for them. */
exports.iconCuts = paths;
