/*
 * Checks the profit calculation against a fixed total. The compact rows are unfolded into full
 * sessions once, when the module loads; testBankroll then sums their profits in EUR with the
 * stored rate history and logs whether the total still begins with the expected digits. Nothing is
 * written to the store.
 */
import { sum } from '@/domain/lists';
import { stackoryRateHistory } from '@/domain/money';
import { profit } from '@/domain/session';
import type { Expense, Session, SessionKind } from '@/domain/session/types';
import { log } from '@/platform/log';

/** The first buy-in, then what else was paid. */
type Row = [
  type: SessionKind,
  currency: string,
  start: string,
  won: number,
  paid: number[],
  costs?: number[],
];

/**
 * EXPECTED belongs to exactly these rows: a changed amount, date or currency can change the total.
 */
const rows: Row[] = [
  ['Cashgame', 'USD', '2017-11-04T19:30:00Z', 1850, [1000], [12, 25]],
  ['Tournament', 'USD', '2017-11-18T11:00:00Z', 0, [1100, 1100], [40]],
  ['Cashgame', 'EUR', '2017-12-09T20:15:00Z', 640, [500, 500], [8]],
  ['Cashgame', 'USD', '2017-12-28T22:00:00Z', 4300, [2000], [60, 15]],
  ['Tournament', 'EUR', '2018-01-13T13:00:00Z', 6200, [550], [35, 90]],
  ['Cashgame', 'USD', '2018-01-27T18:45:00Z', 0, [1000, 1000], [20]],
  ['Tournament', 'USD', '2018-02-10T12:00:00Z', 980, [400, 400], [18]],
  ['Cashgame', 'EUR', '2018-02-24T21:00:00Z', 2750, [1000], [10, 5]],
  ['Cashgame', 'USD', '2018-03-17T19:00:00Z', 3125, [1500, 500], [45]],
  ['Tournament', 'USD', '2018-04-07T11:00:00Z', 0, [2200], [120, 30]],
  ['Cashgame', 'USD', '2018-04-21T20:00:00Z', 1190, [1000], [15]],
  ['Tournament', 'EUR', '2018-05-12T14:00:00Z', 0, [330, 330], [22]],
  ['Cashgame', 'EUR', '2018-06-02T19:30:00Z', 415, [600], [14]],
  ['Tournament', 'USD', '2018-06-23T12:00:00Z', 11_400, [1500], [210, 80]],
  ['Cashgame', 'USD', '2018-07-07T23:00:00Z', 5060, [2000, 2000], [35, 20]],
  ['Tournament', 'USD', '2018-07-21T12:00:00Z', 2300, [1000], [55]],
  ['Cashgame', 'USD', '2018-08-18T18:00:00Z', 760, [1000], [9]],
  ['Tournament', 'EUR', '2018-09-15T13:00:00Z', 1450, [250, 250], [16]],
  ['Cashgame', 'EUR', '2018-10-13T20:30:00Z', 1980, [1000], [11]],
  ['Tournament', 'USD', '2018-11-03T11:00:00Z', 0, [600], [28]],
];

export const bankrollTestSessions = rows.map(
  ([type, currency, start, won, paid, costs = []], at): Session => {
    // Takes the category first and leaves a function for map, which supplies the amount and its
    // place. The 25 in the first row gets the id food-0-1. Every payment bears the time of the
    // session's start.
    const pay = (category: Expense['category']) => (amount: number, place: number) => ({
      ...{ id: `${category}-${at}-${place}`, category, amount, timestamp: start },
    });
    // Shared by both kinds of ending. What was won goes into amountCashed for a tournament and
    // into amount for a cash game.
    const ending = { id: `end-${at}`, timestamp: start };
    return {
      ...{ version: 3, id: `bankroll-test-${at}`, type, currency, start, end: start, hands: [], players: [] },
      game: "No Limit Hold'em",
      stake: '5/10',
      expenses: [...paid.map(pay('rebuy')), ...costs.map(pay('food'))],
      events: [
        type === 'Tournament'
          ? { ...ending, type: 'BUSTED', amountCashed: won }
          : { ...ending, type: 'CASHOUT', amount: won },
      ],
    };
  },
);

/**
 * Kept as text because only the beginning is compared: 15417.6139 passes, 15417.62 does not.
 * Digits further back, where sums of fractions may differ slightly, do not matter.
 */
const EXPECTED = '15417.61';

/** Whether profits and old exchange rates still add up to what they always did. */
export function testBankroll(): void {
  // Each session passes its own start as the date, so the total does not depend on the day of the
  // test.
  const total = sum(bankrollTestSessions, (session) =>
    profit(session, session.start, stackoryRateHistory, 'EUR', true, { packages: [] }),
  );
  if (String(total).startsWith(EXPECTED)) {
    // developer.test.tsx looks for exactly this text.
    log.info('BANKROLL OK');
    return;
  }
  log.info('WRONG BANKROLL');
  log.info(`EXPECTED: ${EXPECTED}...`);
  log.info('RECEIVED:', String(total));
}
