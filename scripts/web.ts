import { spawnSync } from 'node:child_process';
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** Exports the web build, with what only development and tests need. Answers whether it worked. */
export function buildWeb(folder = 'dist/web'): boolean {
  const { status, stdout, stderr } = spawnSync(
    'npm',
    ['run', '--silent', 'web', '--', '--output-dir', folder],
    { env: { ...process.env, EXPO_PUBLIC_GALLERY: '1' }, encoding: 'utf8' },
  );
  if (status !== 0) {
    console.error(stdout, stderr);
    return false;
  }
  // A quarter of the size for whoever opens it from another machine.
  for (const file of globSync(`${folder}/{_expo,assets}/**/*.{js,svg}`)) {
    writeFileSync(`${file}.gz`, gzipSync(readFileSync(file)));
  }
  return true;
}

if (import.meta.main) process.exit(buildWeb() ? 0 : 1);
