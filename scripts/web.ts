import { spawnSync } from 'node:child_process';

/** Exports the web build, with what only development and tests need. Answers whether it worked. */
export function buildWeb(): boolean {
  const { status, stdout, stderr } = spawnSync('npm', ['run', '--silent', 'web'], {
    env: { ...process.env, EXPO_PUBLIC_GALLERY: '1' },
    encoding: 'utf8',
  });
  if (status !== 0) console.error(stdout, stderr);
  return status === 0;
}
