// A package's index brings along all that the package can do: in the browser the app takes copies, which hand on only
// what somebody names.
const { globSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const root = join(__dirname, '..');
const packages = join(root, 'node_modules');
const copies = join(packages, '.cache/package-indexes');

/** The app, the packages that have such an index, and who else asks for them. */
const files = new Map(
  globSync(
    [
      'src/**/*.{ts,tsx}',
      'node_modules/@apollo/client/{cache,core,errors,incremental,link,masking,react,utilities}/**/*.js',
      'node_modules/{@react-navigation/*,react-native-*}/lib/module/**/*.js',
      'node_modules/{graphql-ws/dist,react-native-mmkv/lib,rxjs/dist/esm}/**/*.js',
    ],
    { cwd: root },
  ).map((path) => {
    const text = readFileSync(join(root, path), 'utf8');
    return [join(root, path), text.replace(/\/\*[\s\S]*?\*\/|^\s*\/\/.*/gm, '')];
  }),
);

/** `import … from '…'` and `export … from '…'` */
const passages = /\b(import|export)\b([^'"();]*?)\bfrom\s*['"]([^'"]+)['"];?/g;

/** `{ a, b as c }` as `[{ name: 'a', as: 'a' }, { name: 'b', as: 'c' }]` */
const readList = (list) =>
  (list.match(/[\w$]+(\s+as\s+[\w$]+)?(?=[^{}]*\})/g) ?? []).map((entry) => {
    const [name, as = name] = entry.split(/\s+as\s+/);
    return { name, as };
  });

const isIndex = (path) => path.startsWith(packages) && path.endsWith('/index.js');

/** The index that a file asks for, if it is one. */
function findIndex(asker, name) {
  const places = name.startsWith('.')
    ? [join(dirname(asker), name), join(dirname(asker), name, 'index.js')]
    : ['.', 'core', 'dist', 'dist/esm', 'lib', 'lib/module'].map((folder) =>
        join(packages, name, folder, 'index.js'),
      );
  return places.find((path) => isIndex(path) && files.has(path));
}

/** What somebody takes from each index, perhaps through another. */
const taken = new Map();
function take(index, names) {
  if (!index) return;
  const known = taken.get(index) ?? new Set();
  const added = new Set(names).difference(known);
  if (!added.size) return;
  taken.set(index, known.union(added));
  for (const [, kind, list, from] of files.get(index).matchAll(passages)) {
    if (kind === 'import') continue;
    const passed = readList(list).filter(({ as }) => added.has(as));
    take(findIndex(index, from), list.includes('*') ? added : passed.map(({ name }) => name));
  }
}

// Whoever takes the whole, as `Reanimated`, names its parts where they are used.
const parts = [...files.values()].flatMap((text) => text.match(/(?<=\b[A-Z]\w*\??\.)\w+/g) ?? []);
for (const [path, text] of files) {
  for (const [, kind, list, from] of text.matchAll(passages)) {
    if (kind === 'export' && isIndex(path)) continue;
    take(findIndex(path, from), list.includes('*') ? parts : readList(list).map(({ name }) => name));
  }
  for (const [, from] of text.matchAll(/\brequire\(['"]([^'"]+)['"]\)/g)) take(findIndex(path, from), parts);
}

function writeCopy(index, names) {
  const text = files
    .get(index)
    .replace(passages, (passage, kind, list, from) => {
      if (kind === 'import' || list.includes('*')) return passage;
      const kept = readList(list).filter(({ as }) => names.has(as) || as === 'default');
      return kept.length
        ? `export { ${kept.map(({ name, as }) => `${name} as ${as}`).join(', ')} } from '${from}';`
        : '';
    })
    .replace(/(?<=\b(?:from|import)\s*['"])\.[^'"]*/g, (to) => relative(copies, join(dirname(index), to)));
  const copy = join(copies, relative(packages, index).replace(/[\\/]/g, '+'));
  writeFileSync(copy, text);
  return copy;
}

/** The bundler only takes files that were there when it started. */
mkdirSync(copies, { recursive: true });

/** Where the copy of an index is. */
exports.packageIndexes = new Map([...taken].map(([index, names]) => [index, writeCopy(index, names)]));
