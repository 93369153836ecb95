// Runs every check and ends with their sum. What doesn't depend on each other runs side by side.
import { spawn } from 'node:child_process';
import { findBrowser } from './browser.ts';

interface Check {
  name: string;
  command: string;
  env?: Record<string, string>;
}

// Money and time must be right wherever a player is, and a process can't change its zone.
const zones = ['UTC', 'America/New_York', 'Europe/Brussels', 'Asia/Kolkata'];

const lanes: Check[][] = [
  [
    { name: 'format and lint', command: 'npm run --silent lint' },
    { name: 'types', command: 'npm run --silent types' },
    { name: 'server', command: 'npm run --silent server:test' },
    ...zones.map((zone) => ({
      name: `rules in ${zone}`,
      command: 'npm run --silent unit -- --selectProjects rules --maxWorkers=2',
      env: { TZ: zone },
    })),
    { name: 'screens', command: 'npm run --silent unit -- --selectProjects screens --maxWorkers=3' },
  ],
  [
    { name: 'web build', command: 'npm run --silent web', env: { EXPO_PUBLIC_GALLERY: '1' } },
    { name: 'journeys', command: 'npm run --silent e2e', env: { CHROMIUM: findBrowser() } },
  ],
  [{ name: 'Android bundle', command: 'npm run --silent android' }],
];

/** Passed and failed tests as the runners count them; a check without tests counts as one. */
function count(output: string, failed: boolean): [passed: number, failed: number] {
  const sum = (pattern: RegExp) => [...output.matchAll(pattern)].reduce((all, [, n]) => all + Number(n), 0);
  const passed = sum(/^(?:Tests:.*?|ℹ pass |\s+)(\d+)(?= passed|$)/gm);
  const bad = sum(/^(?:Tests:.*?|ℹ fail |\s+)(\d+)(?= failed|$)/gm);
  return passed || bad ? [passed, Math.max(bad, Number(failed))] : [Number(!failed), Number(failed)];
}

function run({ name, command, env }: Check): Promise<[number, number]> {
  const started = Date.now();
  return new Promise((done) => {
    let output = '';
    const child = spawn(command, { shell: true, env: { ...process.env, NO_COLOR: '1', ...env } });
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (data) => (output += data));
    child.on('close', (status) => {
      const seconds = Math.round((Date.now() - started) / 1000);
      const result = count(output, status !== 0);
      if (status !== 0) console.info(output);
      console.info(
        `${status === 0 ? '✓' : '✗'} ${name}: ${result[0]} passed, ${result[1]} failed (${seconds} s)`,
      );
      done(result);
    });
  });
}

const results: [number, number][] = [];
await Promise.all(
  lanes.map(async (lane) => {
    for (const check of lane) results.push(await run(check));
  }),
);
const [passed, failed] = results.reduce(([a, b], [c, d]) => [a + c, b + d], [0, 0]);
console.info(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
