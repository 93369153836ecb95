// Runs every check and ends with their sum. What doesn't depend on each other runs side by side.
import { spawn } from 'node:child_process';

interface Check {
  name: string;
  command: string;
  env?: Record<string, string>;
}

/** Passed and failed tests as the runners count them; a check without tests counts as one. */
function count(output: string, failed: boolean): [passed: number, failed: number] {
  const sum = (pattern: RegExp) => [...output.matchAll(pattern)].reduce((all, [, n]) => all + Number(n), 0);
  const passed = sum(/^(?:Tests:.*?|ℹ pass |\s+)(\d+)(?= passed|$)/gm);
  const bad = sum(/^(?:Tests:.*?|ℹ fail |\s+)(\d+)(?= failed|$)/gm);
  return passed || bad ? [passed, Math.max(bad, Number(failed))] : [Number(!failed), Number(failed)];
}

let passed = 0;
let failed = 0;

function run({ name, command, env }: Check): Promise<void> {
  const started = Date.now();
  return new Promise((done) => {
    let output = '';
    const child = spawn(command, { shell: true, env: { ...process.env, NO_COLOR: '1', ...env } });
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (data) => (output += data));
    child.on('close', (status) => {
      const seconds = Math.round((Date.now() - started) / 1000);
      const result = count(output, status !== 0);
      passed += result[0];
      failed += result[1];
      if (status !== 0) console.info(output);
      console.info(
        `${status === 0 ? '✓' : '✗'} ${name}: ${result[0]} passed, ${result[1]} failed (${seconds} s)`,
      );
      done();
    });
  });
}

const inTurn = async (...checks: Check[]) => {
  for (const check of checks) await run(check);
};

// Money and time must be right wherever a player is, and a process can't change its zone.
const rulesIn = (zone: string): Check => ({
  name: `rules in ${zone}`,
  command: 'npm run --silent unit -- --selectProjects rules --maxWorkers=2',
  env: { TZ: zone },
});

// More workers than these would mostly do each other's work again.
console.info('Running all checks side by side: a few minutes, more on a busy machine');
await Promise.all([
  inTurn(
    { name: 'format and lint', command: 'npm run --silent lint' },
    { name: 'types', command: 'npm run --silent types' },
    {
      name: 'rules and screens',
      command: 'npm run --silent unit -- --selectProjects rules screens --maxWorkers=3',
      env: { TZ: 'UTC' },
    },
    ...['America/New_York', 'Europe/Brussels', 'Asia/Kolkata'].map(rulesIn),
  ),
  Promise.all([
    run({ name: 'Chromium', command: 'node scripts/browser.ts' }),
    run({
      name: 'web build',
      command: 'npm run --silent web -- --max-workers 3',
      env: { EXPO_PUBLIC_GALLERY: '1' },
    }),
  ]).then(() => run({ name: 'journeys', command: 'playwright test' })),
  inTurn(
    { name: 'server', command: 'npm run --silent server:test' },
    { name: 'Android bundle', command: 'npm run --silent android -- --max-workers 3' },
    { name: 'phone', command: 'npm run --silent unit -- --selectProjects phone' },
  ),
]);
console.info(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
