/** The folders of src/ stand in one line; each imports only from itself and from those to its left. */
const line = ['domain', 'i18n', 'platform', 'state', 'api', 'navigation', 'ui', 'views', 'features', 'app'];

// The spread makes one rule per folder from its place in the line. For 'platform' at place 2,
// `slice(0, 3)` gives domain, i18n and platform, so an import from there that lands under src,
// index or server but outside these three is an error. Packages lie under node_modules and pass
// this rule. A new folder of src/ needs a place in the line: without one no such rule starts from
// it, and folders in the line may not import it. `$1` in a `to` path stands for what the group in
// the `from` path matched.
module.exports = {
  forbidden: [
    ...line.map((folder, place) => ({
      name: `${folder}-imports-to-the-left`,
      comment: `src/${folder} may import from: ${line.slice(0, place + 1).join(', ')}`,
      severity: 'error',
      from: { path: `^src/${folder}/` },
      to: { path: '^(src|index|server)', pathNot: `^src/(${line.slice(0, place + 1).join('|')})/` },
    })),
    {
      name: 'features-do-not-know-each-other',
      comment:
        'A feature reaches another through navigation, src/views or the store. The gallery shows them all.',
      severity: 'error',
      from: { path: '^src/features/([^/]+)/', pathNot: '^src/features/gallery/' },
      to: { path: '^src/features/', pathNot: '^src/features/$1/' },
    },
    {
      name: 'domain-is-pure',
      comment: 'src/domain knows no React, no store and no device.',
      severity: 'error',
      from: { path: '^src/domain/' },
      to: { path: 'node_modules/(react|react-.*|redux|expo|expo-.*|@react-.*|@expo)/' },
    },
    {
      name: 'server-shares-only-the-domain',
      comment: 'Of src/ the local server uses the domain alone; its tests may drive it with the real client.',
      severity: 'error',
      from: { path: '^server/', pathNot: '^server/test/' },
      to: { path: '^src/', pathNot: '^src/domain/' },
    },
    {
      name: 'no-cycle',
      comment: 'Modules must not import each other in a ring.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js'] },
  },
};
