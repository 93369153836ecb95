/*
 * Checks the printed reports of a staking package against sums worked out by hand. Small builders
 * turn a few rows of money into a tournament and several of those into a report. One shared
 * report, with three stakers and three tournaments, serves the first tests; later ones build their
 * own for odd prices, add-ons and rounding. Money goes in as cents of the whole action and is
 * expected back as one person's part, formatted.
 */
import {
  buildPlayerReportPayload,
  buildStakerReportPayload,
  getNetProfitOfPlayer,
  getNetProfitOfStaker,
  getReportFileName,
  type ReportTransaction,
} from './index.ts';

type Row = [type: string, deltaInCents: number, bulletIndex?: number];

/** A tournament with its price, its share and markup, and what was paid and won there. */
function play(name: string, bullets: number[], maxPercentageSold: number, markup: number, rows: Row[]) {
  const tournament = {
    id: name,
    markup,
    maxPercentageSold,
    bullets: bullets.map((buyinInCents) => ({ buyinInCents })),
  };
  // Buy-ins and refunds carry the markup. Winnings get 1, because the balance multiplies them by
  // the markup of their row.
  const transactions = rows.map(
    ([type, deltaInCents, bulletIndex = 0]): ReportTransaction => ({
      name,
      type,
      deltaInCents,
      bulletIndex,
      maxPercentageSold,
      markup: deltaInCents < 0 || type === 'REFUND' ? markup : 1,
      packageTournamentId: name,
      sessionId: name,
      timestamp: 1,
    }),
  );
  return { tournament, transactions };
}

const aReport = (stakers: object[], ...played: ReturnType<typeof play>[]) => ({
  packageName: 'Summer Series: Main Event (Day 1)',
  currency: 'USD',
  timestamp: new Date(2024, 0, 5, 14, 30).getTime(),
  stakers: stakers as { percentageBought: number }[],
  tournaments: played.map(({ tournament }) => tournament),
  transactions: played.flatMap(({ transactions }) => transactions),
});

/** Half of the opener is for sale, all of the bounty, nothing of the last one. A bullet of each was not played. */
const ann = { user: { name: 'Ann', handle: 'ann' }, name: '@ann', percentageBought: 0.2 };
const joe = { name: 'Joe', percentageBought: 0.0725, markup: 1 };
/**
 * A staker's own markup replaces that of the tournaments: 1.05 counts here instead of 1.10 and
 * 1.25.
 */
const cleo = { name: 'Cleo', percentageBought: 0.3, markup: 1.05 };
const summer = aReport(
  [ann, joe, cleo],
  play('Opener', [110_000, 110_000], 0.5, 1.1, [
    ['rebuy', -110_000],
    ['CASH', 420_050],
    ['REFUND', 110_000, 1],
  ]),
  play('Bounty', [55_000, 55_000, 55_000], 1, 1.25, [
    ['rebuy', -55_000],
    ['rebuy', -55_000, 1],
    ['BOUNTY', 35_000, 1],
    ['REFUND', 55_000, 2],
  ]),
  play('Own', [30_000], 0, 1.1, [
    ['rebuy', -30_000],
    ['CASH', 90_000],
  ]),
);

// Up front, 20% of the opener costs 2 × $1,100 × 50% × 1.10 × 20% = $242 and of the bounty 3 ×
// $550 × 1.25 × 20% = $412.50, together $654.50. One opener bullet and two bounty bullets were
// played, for $121 + $275 = $396. Winnings of $420.05 + $70 make $490.05, and the unplayed bullets
// give back $258.50 on top.
test('a staker’s report in print, worked out by hand', () => {
  const payload = buildStakerReportPayload(ann, summer, '24h');
  expect(payload).toMatchObject({
    reportDate: 'Fri Jan 5, 2024, 14:30',
    staker: { name: 'Ann', handle: 'ann', percentage: '20%', markup: undefined },
    stats: { netProfit: '$94.05', roi: '23.75%', inFor: '$396.00', outFor: '$490.05' },
    settleUp: {
      paidUpFrontAmount: '$654.50',
      paidUpFrontOwed: '$748.55',
      didNotPayAmount: '$94.05',
      didNotPayDirection: 'owed_to_staker',
      hasWrongTransactions: false,
    },
  });
  expect(payload.transactions.map(({ amount }) => amount)).toEqual([
    '-$121.00',
    '$420.05',
    '-$137.50',
    '-$137.50',
    '$70.00',
  ]);
  expect(payload.transactions[0]).toMatchObject({
    subtitle: 'Bullet 1',
    calculationLine: '-$1,100.00 × 50% × 1.10 × 20%',
  });
  expect(buildStakerReportPayload(joe, summer, '24h').staker).toMatchObject({
    percentage: '7.25%',
    markup: '1.00',
  });
});

test('the player’s report in print, worked out by hand', () => {
  // The stakers hold 57.25%, so 42.75% is kept. That is 71.375% of the half-sold opener, 42.75% of
  // the bounty and all of the last tournament: $2,212.98 - $320.63 + $600 = $2,492.36 before
  // markup.
  const payload = buildPlayerReportPayload(summer, { handle: 'bob' }, '24h');
  expect(payload).toMatchObject({
    player: { name: 'bob', percentage: '43%' },
    stats: {
      profitExclMarkup: '$2,492.36',
      profitExclMarkupCents: 249_236,
      profitInclMarkup: '$2,583.11',
      profitBreakdown: '($2,492.36 + $90.75)',
    },
  });
  // Nine rows less two refunds. Markup has a list of its own with one row per buy-in, even where
  // nothing was sold and it comes to $0.00.
  expect(payload.transactions).toHaveLength(7);
  expect(payload.markupTransactions.map(({ amount }) => amount)).toEqual([
    '$19.25',
    '$35.75',
    '$35.75',
    '$0.00',
  ]);
});

test('all parts together are what was paid and won', () => {
  // Markup cancels out, since the player gains what the stakers pay on top. Refunds count for
  // nobody.
  const parts = summer.stakers.map((staker) => getNetProfitOfStaker(staker, summer));
  const total = parts.reduce((sum, part) => sum + part, getNetProfitOfPlayer(summer));
  expect(total).toBeCloseTo(-110_000 - 110_000 - 30_000 + 420_050 + 35_000 + 90_000, 6);
});

/**
 * In floating point this is slightly more than 220, yet a row of exactly 220 has to match it.
 */
const price = 2.2 * 100;
test.each<[string, number[], Row[], string | undefined]>([
  ['a price with a trace of decimals', [price, price], [['rebuy', -220]], '$0.24'],
  ['another price', [price], [['rebuy', -221]], undefined],
  ['bullets of two prices', [220, 440], [['rebuy', -220]], undefined],
  // $11.00 paid, $16.50 spent, $30.00 won
  [
    'an add-on',
    [10_000],
    [
      ['rebuy', -10_000],
      ['addon', -5000],
      ['CASH', 30_000],
    ],
    '$24.50',
  ],
  [
    'two bullets more than were sold',
    [10_000],
    [
      ['rebuy', -10_000],
      ['rebuy', -10_000, 1],
      ['rebuy', -10_000, 2],
    ],
    '-$22.00',
  ],
])(
  'with %s, whoever paid a tenth up front is told what is owed, if it is known',
  (_, bullets, rows, owed) => {
    // With the tournament's markup of 1.1, a tenth costs 11% of each buy-in but wins only 10%. A
    // negative result means that the staker still owes: $11 paid less $33 spent is -$22.
    const staker = { percentageBought: 0.1 };
    const report = aReport([staker], play('Main Event', bullets, 1, 1.1, rows));
    const { paidUpFrontOwed, hasWrongTransactions } = buildStakerReportPayload(
      staker,
      report,
      '24h',
    ).settleUp;
    expect([paidUpFrontOwed, hasWrongTransactions]).toEqual([owed, !owed]);
  },
);

test('a player who sold out has no part of any row, and breaking even is neither a gain nor a loss', () => {
  const stakers = [0.33, 0.56, 0.11].map((percentageBought) => ({ percentageBought }));
  const soldOut = aReport(
    stakers,
    play('Micro', [220], 1, 1, [
      ['rebuy', -220],
      ['CASH', 1200],
    ]),
  );
  // A part of 0 must not reach the division that explains a row, so these rows have no details.
  const { player, transactions } = buildPlayerReportPayload(soldOut, undefined, '24h');
  expect(player).toMatchObject({ name: 'Player', percentage: '0%' });
  expect(transactions.map(({ amount, details }) => [amount, details])).toEqual([
    ['$0.00', undefined],
    ['$0.00', undefined],
  ]);

  // Three parts of a buy-in and one of the cash need not cancel exactly in floating point; the
  // profit still has to be a plain 0.
  const buyins = Array.from({ length: 3 }, (): Row => ['rebuy', -2200]);
  const staker = { percentageBought: 0.07 };
  const even = aReport([staker], play('Even', [2200, 2200, 2200], 1, 1, [...buyins, ['CASH', 6600]]));
  expect([getNetProfitOfStaker(staker, even), getNetProfitOfPlayer(even)]).toEqual([0, 0]);
});

test('files are named for the package and the person', () => {
  // Accented letters go too, as only ASCII letters, digits, underscores, hyphens and spaces are
  // kept.
  expect(getReportFileName(summer.packageName, 'Café Niña')).toBe(
    'Summer Series Main Event Day 1 - Caf Nia.pdf',
  );
  // Phones take no name of more than 255 bytes.
  expect(getReportFileName('a'.repeat(500), 'b'.repeat(500)).length).toBeLessThan(255);
});
