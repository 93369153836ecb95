import { anExpense, aSession } from '@/domain/session/aSession';
import type { Session, SessionEvent } from '@/domain/session/types';
import { getCreateHandParams } from './formParams';

const event = (type: SessionEvent['type'], fields: object) =>
  ({ id: '1', type, timestamp: '2024-06-01T18:00:00Z', ...fields }) as SessionEvent;
const cashGame = (...amounts: number[]): Partial<Session> => ({
  type: 'Cashgame',
  stake: '1/3',
  expenses: amounts.map((amount) => anExpense(amount)),
});
const tournament = (startingStack?: number, ...events: SessionEvent[]): Partial<Session> => ({
  type: 'Tournament',
  startingStack,
  events,
});
const level = event('POST', { bigBlind: 400, chipStack: 52_000 });

test.each<[string, Partial<Session>, string, number | undefined]>([
  ['the first buy-in', cashGame(300, 200), '1/3', 300],
  ['no stack where nothing was paid', cashGame(0), '1/3', undefined],
  ['the last update', tournament(20_000, event('BREAK', { bigBlind: 300 }), level), '200/400', 52_000],
  [
    'blinds and stack from different updates',
    tournament(20_000, level, event('BAGGED', { chipsBagged: 61_000 })),
    '200/400',
    61_000,
  ],
  ['the starting stack', tournament(20_000, event('BREAK', { minutes: 15 })), '100/200', 20_000],
  ['no stack where nothing is known', tournament(0), '100/200', undefined],
])('a new hand is played with %s', (_, fields, stake, effStackSize) => {
  const currency = fields.type === 'Cashgame' ? 'EUR' : ''; // chips are no money
  const params = getCreateHandParams(aSession({ ...fields, currency: 'EUR' }));
  expect(params).toMatchObject({ stake, effStackSize, currency });
});
