// What statistics over many sessions take: node scripts/bench-statistics.ts [count…]
// Times are medians; the last column compares with JSON.stringify of all sessions.
import { stackoryRateHistory } from '../src/domain/money/index.ts';
import type { Session } from '../src/domain/session/types.ts';
import { getGeneralStats } from '../src/domain/statistics/index.ts';
import { manySessions } from '../test/many-sessions.ts';

const known = {
  packages: [],
  latestRates: undefined,
  onError: (error: unknown) => {
    throw error;
  },
};
const summarize = (sessions: readonly Session[]) =>
  getGeneralStats(
    {
      ...{ sessions, rates: stackoryRateHistory, currency: 'USD', handsPerHour: 27 },
      ...{ weeksStartOnMonday: true, includeExpenses: true, enableMultiTable: true },
    },
    known,
  );

function median(prepare: () => readonly Session[], work: (sessions: readonly Session[]) => unknown): number {
  const times = Array.from({ length: 15 }, () => {
    const sessions = prepare();
    const from = performance.now();
    work(sessions);
    return performance.now() - from;
  });
  return times.sort((a, b) => a - b)[7]!;
}

const counts = process.argv.slice(2).map(Number);
for (const count of counts.length ? counts : [1000, 10_000, 50_000]) {
  const sessions = manySessions(count);
  const all = median(() => sessions, JSON.stringify);
  const print = (what: string, time: number) =>
    console.info(
      `${count} sessions: ${what.padEnd(24)}${time.toPrecision(3).padStart(8)} ms${(time / all).toPrecision(2).padStart(9)}`,
    );
  print('stringify all', all);
  print(
    'for the first time',
    median(() => sessions.map((session) => ({ ...session })), summarize),
  );
  print(
    'after one has changed',
    median(() => sessions.with(count >> 1, { ...sessions[count >> 1]! }), summarize),
  );
  print(
    'when nothing has changed',
    median(() => sessions, summarize),
  );
}
