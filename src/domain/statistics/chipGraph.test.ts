/*
 * Checks which moments of a session become points of its chip graph, and with what value. The
 * events are built out of order or with types that carry no stack, and read turns the result into
 * one line of UTC times and values, so a single string covers order, gaps and numbers.
 */
import { anExpense, aSession } from '../session/aSession.ts';
import type { Session, SessionEvent } from '../session/types.ts';
import { generateChartDataForCashgameSession, generateChartDataForTournamentSession } from './index.ts';

const at = (time: string) => `2024-06-01T${time}:00Z`;
const event = (type: SessionEvent['type'], time: string, fields = {}) =>
  ({ id: time, type, timestamp: at(time), ...fields }) as SessionEvent;
const read = ({ data }: { data: { date: Date; value: number }[] }) =>
  data.map(({ date, value }) => `${date.toISOString().slice(11, 16)} ${value}`).join(', ');

test('a cash game is told from the buy-in over every stack to the cash-out', () => {
  // The second expense, the 100 of 19:00, and the BREAK give no point, and the CASHOUT listed
  // first still comes last.
  const session = aSession({
    stake: '1/2',
    start: at('18:00'),
    expenses: [anExpense(200), anExpense(100, { timestamp: at('19:00') })],
    events: [
      event('CASHOUT', '23:00', { amount: 480 }),
      event('POST', '20:00', { chipStack: 350 }),
      event('BREAK', '21:00', { minutes: 15 }),
    ],
  });
  const graph = generateChartDataForCashgameSession(session);
  expect(read(graph)).toBe('18:00 200, 20:00 350, 23:00 480');
  // At 1/2 the big blind is 2, so 200 / 2 gives 100.
  expect(graph.data[0]?.valueInBB).toBe(100);
});

test.each<[string, Partial<Session>, string]>([
  ['from the starting stack to the bust', { startingStack: 20_000 }, '18:00 20000, 21:00 52000, 23:00 0'],
  ['from the first stack where none is known', {}, '21:00 52000, 23:00 0'],
])('a tournament is told %s', (_, fields, told) => {
  // The CASHOUT of 5 between bag and bust must leave no trace: it is money, not chips.
  const bag = event('BAGGED', '21:00', { chipsBagged: 52_000 });
  const events = [bag, event('CASHOUT', '22:00', { amount: 5 }), event('BUSTED', '23:00')];
  const session = aSession({ type: 'Tournament', start: at('18:00'), events, ...fields });
  expect(read(generateChartDataForTournamentSession(session))).toBe(told);
});
