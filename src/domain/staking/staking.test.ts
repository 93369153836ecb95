/*
 * Tests the rules of staking: what shares are left, what they cost, how edits change a price, and
 * how a report splits money between the player and the stakers. Most cases start from one package
 * of two tournaments, or from the half-sold tournament in it, and spread changes over copies. The
 * last tests follow a package that was changed on two phones: each change is noted against the
 * state before it, then both copies are joined in either order and must agree.
 */
import { anExpense, aSession } from '../session/aSession.ts';
import { createCashoutEvent, getProfit } from '../session/index.ts';
import {
  addStakerToPkg,
  calculateBalanceForStaker,
  calculateEffectiveCostForStaker,
  calculateEffectiveWinningsForStaker,
  calculatePackageCost,
  createBullets,
  createPackage,
  createPackageFromQuickFormInput,
  createPackageTournamentFromFormInput,
  createStaker,
  editPackage,
  getAmountSoldInCents,
  getAverageMarkup,
  getBulletsUsed,
  getDepositTransactions,
  getLargestShare,
  getMarkupRevenue,
  getMarkupString,
  getMaxSoldInCents,
  getNameForStaker,
  getNetProfitOfPlayer,
  getPackageCostForStaker,
  getPercentageAvailable,
  getPercentageSold,
  getPriceChange,
  getStakerIdsForPackage,
  getTotalBuyinsPlayed,
  getTotalCashed,
  getTotalRefunds,
  getTransactionCalculationDetails,
  getWithdrawTransactions,
  isBuyinDifferent,
  isShareAvailable,
  joinPackages,
  noteChange,
  personalizeTransactionsForPlayer,
  personalizeTransactionsForStaker,
  type ReportTransaction,
  removeStakerFromPkg,
  updateStakerInPkg,
} from './index.ts';

/**
 * The form always makes a tournament that is wholly for sale, so another share is laid over it
 * afterwards.
 */
const aTournament = (bullets: number, buyinInCents: number, markup: number, maxPercentageSold = 1) => ({
  ...createPackageTournamentFromFormInput({ buyinInCents, nbOfBullets: bullets, currency: 'USD', markup }),
  maxPercentageSold,
});
/**
 * Has no markup of its own and so pays that of each tournament, unlike the next staker, whose 1
 * means no markup at all.
 */
const a = createStaker({ name: 'A', percentageBought: 0.2 });
const b = createStaker({ name: 'B', percentageBought: 0.3, markup: 1 });
const half = aTournament(2, 100_000, 1.1, 0.5);
const pkg = createPackage({
  name: 'Two days',
  currency: 'USD',
  type: 'ADVANCED',
  maxPercentageSold: 1,
  stakers: [a, b],
  tournaments: [half, aTournament(1, 50_000, 1.2)],
});

test('shares typed as percentages fit though they do not add up exactly', () => {
  const sell = (maxPercentageSold: number, ...shares: number[]) => ({
    maxPercentageSold,
    stakers: shares.map((percentageBought) => ({ percentageBought })),
  });
  // 0.1 + 0.2 is already a hair above 0.3 in floating point. The tolerance of 0.00001 lets it
  // pass, but is too small for a real excess such as the 0.0001 further down.
  expect(isShareAvailable(sell(0.3, 0.1), 0.2 + 1e-16)).toBe(true);
  expect(isShareAvailable(sell(1, 0.3333, 0.3333), 0.3334)).toBe(true);
  // Of 83.336 %, 83.34 would be too much.
  expect([sell(1, 0.16664), sell(1, 0.3333, 0.3333), sell(0.285)].map(getLargestShare)).toEqual([
    0.8333, 0.3334, 0.285,
  ]);
  // NaN is refused because it compares as false with everything, just as 0 and negative shares
  // fail the check for more than 0.
  expect([0.2001, 0, -0.1, Number.NaN].map((share) => isShareAvailable(sell(0.3, 0.1), share))).toEqual([
    false,
    false,
    false,
    false,
  ]);
});

test('what a package costs', () => {
  // The first tournament offers 2 × $1,000 × 50% × 1.1 = $1,100 and the second $500 × 1.2 = $600,
  // $1,700 in all. A fifth of it is $340. The other staker pays no markup: 30% of $1,000 + $500 is
  // $450.
  expect(getMaxSoldInCents(pkg)).toBeCloseTo(170_000);
  expect(getPackageCostForStaker(pkg, a)).toBeCloseTo(34_000);
  expect(getPackageCostForStaker(pkg, b)).toBeCloseTo(45_000);
  // Half of the $1,700, at the markups of the tournaments. The average markup is weighted by whole
  // buy-ins, whatever part is for sale: ($2,000 × 1.1 + $500 × 1.2) / $2,500 = 1.12.
  expect(getAmountSoldInCents(pkg)).toBeCloseTo(85_000);
  expect(getAverageMarkup(pkg)).toBeCloseTo(1.12);
  // A markup of 0 counts as none given, so the range of the tournaments is shown.
  expect([getMarkupString(pkg), getMarkupString(pkg, 1.05), getMarkupString(pkg, 0)]).toEqual([
    '1.10-1.20 markup',
    '1.05 markup',
    '1.10-1.20 markup',
  ]);
  // Without a share on the tournament, that of the package decides: half of 1000 cents.
  const { maxPercentageSold: _, ...tournament } = aTournament(1, 1000, 1);
  expect(calculatePackageCost({ maxPercentageSold: 0.5, tournaments: [tournament] }, 1)).toBe(500);
});

// The results are compared exactly, so traces of floating point have to be gone. An oversold
// package has 0 left rather than less, and one without a limit is wholly for sale.
test.each([
  [[0.2, 0.3], 1, 0.5],
  [[0.33, 0.56, 0.11], 1, 0], // these add up to a hair less than 1
  [[0.5, 0.2], 0.6, 0],
  [[], undefined, 1],
])('of shares %j of at most %s are left %d', (shares, maxPercentageSold, available) => {
  const stakers = shares.map((percentageBought) => ({ percentageBought }));
  expect(getPercentageAvailable({ stakers, maxPercentageSold })).toBe(available);
});

// Prices are in whole units here. Half of $2,000 costs $1,000, and half of $11,000 costs $5,500,
// which leaves $4,500 missing. Nothing is reported where the total stays the same or a markup of 0
// makes the share free. In another currency the old payment counts for nothing: all of the new
// price is missing and all of the old one is too much.
test.each([
  // Two events of $1,000: one is cancelled, one of $10,000 comes in its place.
  [{}, [1000], 'USD', { before: 1000, now: 500, missing: 0, tooMuch: 500 }],
  [{}, [1000, 10_000], 'USD', { before: 1000, now: 5500, missing: 4500, tooMuch: 0 }],
  [{ markup: 1.2 }, [1000, 10_000], 'USD', { before: 1200, now: 6600, missing: 5400, tooMuch: 0 }],
  [{ markup: 0 }, [1000, 10_000], 'USD', undefined],
  [{}, [500, 1500], 'USD', undefined],
  [{}, [1000, 1000], 'EUR', { before: 1000, now: 1000, missing: 1000, tooMuch: 1000 }],
])(
  'half of two events, %j, costs another price with events for %j %s',
  (terms, buyins, currency, expected) => {
    const sell = (...amounts: number[]) => amounts.map((amount) => aTournament(1, amount * 100, 1));
    const staker = createStaker({ name: 'A', percentageBought: 0.5, hasPaid: 1, ...terms });
    const sold = { ...pkg, stakers: [staker], tournaments: sell(1000, 1000) };
    const edit = { currency, tournaments: sell(...buyins) };
    const change = getPriceChange({ pkg: sold, edited: { ...sold, ...edit }, share: staker });
    const inUnits = Object.entries(change ?? {}).map(([name, cents]) => [name, cents / 100]);
    // An undefined change has to stay undefined instead of becoming an empty object.
    expect(change && Object.fromEntries(inUnits)).toEqual(expected);
    // A payment survives an edit unless something is missing from it. Having paid too much does
    // not clear it.
    expect(Boolean(editPackage(sold, edit).stakers[0]!.hasPaid)).toBe(!expected?.missing);
  },
);

test('the server tells what is sold of other players’ packages', () => {
  // There is no list of stakers here to add up, so the sum that came along is used.
  const offered = { percentageSold: 0.35, maxPercentageSold: 0.5 };
  expect(getPercentageSold(offered)).toBe(0.35);
  expect(getPercentageAvailable(offered)).toBeCloseTo(0.15);
});

/**
 * Goes along with the entries in each case below and must not be taken for one, though it costs
 * something else than a bullet.
 */
const addon = { ...anExpense(500), category: 'addon' as const };
// One entry at another price is enough to differ. The product 16.1 * 100 is left unrounded on
// purpose: a trace of decimals is no difference.
test.each([
  [[1000], 100_000, false],
  [[1000, 900], 100_000, true],
  [[16.1], 16.1 * 100, false],
  [[1000], 0, false], // nobody told what an entry costs
])('entries for %j where one was sold for %d cents differ: %s', (entries, buyinInCents, isDifferent) => {
  const expenses = [...entries.map((amount) => anExpense(amount)), addon];
  expect(isBuyinDifferent({ expenses }, aTournament(1, buyinInCents, 1))).toBe(isDifferent);
});

test('an app user has one share', () => {
  const first = createStaker({ name: '@ann', userId: 'ann', percentageBought: 0.1 });
  const again = createStaker({ name: '@ann', userId: 'ann', percentageBought: 0.2 });
  // The second share of the same user replaces the first. Adding a staker who is already there,
  // matched by id, moves that one to the end. Stakers without a user are never taken for each
  // other.
  const changed = addStakerToPkg(addStakerToPkg(addStakerToPkg(pkg, first), again), a);
  expect(changed.stakers).toEqual([b, again, a]);
  expect(getStakerIdsForPackage({ stakers: [first, a, again] })).toEqual(['ann']);
  expect(updateStakerInPkg(pkg, { id: b.id, hasPaid: 5 }).stakers).toEqual([a, { ...b, hasPaid: 5 }]);
  expect(removeStakerFromPkg(pkg, a.id).stakers).toEqual([b]);
});

test('tournaments of the schedule bring their own figures', () => {
  // The form counts in cents but the schedule in whole units: a buy-in of 250 becomes 25,000 and
  // wins over the 500 typed in. A scheduled buy-in of 0 counts as unknown, so the typed one stays.
  const input = { buyinInCents: 500, nbOfBullets: 3, currency: 'USD' };
  const picked = { buyin: 250, name: 'Main', currency: 'EUR', startStack: 30_000, stop: { bannerUrl: 'b' } };
  expect(createPackageTournamentFromFormInput({ ...input, tournament: picked })).toMatchObject({
    bullets: createBullets({ amount: 3, buyinInCents: 25_000 }),
    name: 'Main',
    currency: 'EUR',
    startingStack: 30_000,
    bannerUrl: 'b',
    markup: 1,
    maxPercentageSold: 1,
  });
  const free = createPackageTournamentFromFormInput({ ...input, tournament: { ...picked, buyin: 0 } });
  expect(free.bullets[0]).toEqual({ buyinInCents: 500 });
  // The quick form puts the share for sale on the package and leaves its tournament at 1.
  const quick = createPackageFromQuickFormInput({ ...input, name: 'Sunday', maxPercentageSold: 0.5 });
  expect([quick.maxPercentageSold, quick.tournaments[0]!.maxPercentageSold]).toEqual([0.5, 1]);
});

describe('a report', () => {
  const row = (deltaInCents: number, markup: number, type: string): ReportTransaction => ({
    name: 'Main',
    sessionId: 'session',
    deltaInCents,
    markup,
    maxPercentageSold: 0.5,
    type,
    timestamp: 1,
    packageTournamentId: half.id,
    bulletIndex: 0,
  });
  const buyin = row(-100_000, 1.1, 'rebuy');
  const cash = row(400_000, 1, 'CASHOUT');
  // Two bullets were bought, one was played for $1,000 and cashed for $4,000, and the other was
  // given back. Only the second staker is marked as paid out.
  const report = {
    timestamp: 9,
    stakers: [a, { ...b, beenPaid: 5 }],
    tournaments: [half],
    transactions: [buyin, cash, row(100_000, 1.1, 'REFUND')],
  };
  // Rounded because products of shares and markups can be off by a trace.
  const amounts = (rows: ReportTransaction[]) => rows.map(({ deltaInCents }) => Math.round(deltaInCents));

  test('splits every row between the player and the stakers', () => {
    // Half the package is kept and half the tournament was for sale, so the player has 0.5 × 0.5 +
    // 0.5 = 75% of each row. The $10 between is markup: one staker holds $100 of the buy-in and
    // pays $110, the other pays none.
    expect(amounts(personalizeTransactionsForPlayer(report, 0.5))).toEqual([-75_000, 1000, 300_000]);
    expect(amounts(personalizeTransactionsForStaker(a, report))).toEqual([-11_000, 40_000]);
    expect(getMarkupRevenue(report)).toBeCloseTo(10);
    expect(calculateEffectiveCostForStaker(a, report)).toBeCloseTo(11_000);
    expect(calculateEffectiveWinningsForStaker(a, report)).toBeCloseTo(40_000);
    // Both bullets are paid up front: 2 × $1,000 × 50% × 1.1 × 20% = $220. What comes back is $400
    // of the winnings and $110 for the unplayed bullet, markup included.
    expect(calculateBalanceForStaker(a, report).incoming).toBeCloseTo(22_000);
    expect(calculateBalanceForStaker(a, report).outgoing).toBeCloseTo(51_000);
    expect(amounts(getDepositTransactions(report))).toEqual([22_000, 30_000]);
    // A payout is listed only for stakers whose payment has been noted, whereas deposits are
    // listed for all.
    expect(getWithdrawTransactions(report).map(({ name }) => name)).toEqual(['Paid out to B']);
  });

  test('sums up the whole action', () => {
    // The refund lowers the bullets used from 2 to 1 but counts neither as a buy-in nor as money
    // cashed; it has a total of its own.
    expect([getBulletsUsed(report), getTotalBuyinsPlayed(report)]).toEqual([1, 1000]);
    expect([getTotalCashed(report), getTotalRefunds(report)]).toEqual([4000, 1000]);
    expect(getNameForStaker({ user: { name: null }, name: null })).toBe('Unknown Staker');
  });

  // Two separate calculations have to agree: one from the session and its package, one from the
  // rows of the report. Both come to -$750 + $10 + $3,000 = $2,260, the first in dollars and the
  // second in cents.
  test('gives the player the same profit as the session', () => {
    const session = aSession({
      packageId: pkg.id,
      packageTournamentId: half.id,
      expenses: [anExpense(1000)],
      events: [createCashoutEvent({ amount: 4000 })],
    });
    expect(getProfit(session, true, { packages: [pkg] })).toBeCloseTo(getNetProfitOfPlayer(report) / 100, 8);
  });

  test('explains the player’s and the stakers’ rows', () => {
    const explain = (transaction: ReportTransaction, percentageBought: number, isOwner: boolean) => {
      const options = { transaction, percentageBought, isOwner, currency: 'USD' };
      const details = getTransactionCalculationDetails(options);
      return (
        details && [details.subtitle, ...details.detailLines.map(({ text }) => text), details.calculationLine]
      );
    };
    // A buy-in becomes two rows for the player, the own part and then its markup. The explanation
    // divides -$750 by 75% to get back to the full $1,000.
    const [ownBuyin, markup] = personalizeTransactionsForPlayer(report, 0.5);
    expect(explain(ownBuyin!, 0.5, true)).toEqual([
      'Bullet 1',
      'Bought in for **$1,000**',
      '**25%** sold (50% × 50%)',
      'You have **75%**',
      '-$1,000.00 × 75%',
    ]);
    // From -$110 back to the whole: / 20% / (1.10 × 50%) = -$1,000. The winnings have a markup of
    // 1, so their explanation leaves that factor out.
    const [bought, won] = personalizeTransactionsForStaker(a, report);
    expect(explain(bought!, 0.2, false)).toEqual([
      'Bullet 1',
      'Bought in for **$1,000**',
      '**50%** sold in package',
      '**1.10** markup',
      'You have **20%** of package',
      '-$1,000.00 × 50% × 1.10 × 20%',
    ]);
    expect(explain({ ...won!, type: 'BOUNTY' }, 0.2, false)).toEqual([
      'Bounty',
      'Cashed for **$4,000**',
      '**50%** sold in package',
      'You have **20%** of package',
      '$4,000.00 × 50% × 20%',
    ]);
    // Markup rows come from no single share and get no explanation. Neither does a row of 0,
    // negative zero included, which would otherwise lead to a division by a share of 0.
    expect(explain(markup!, 0.5, true)).toBeUndefined();
    expect(explain({ ...bought!, deltaInCents: -0 }, 0, false)).toBeUndefined();
  });
});

test('who paid on one phone has not paid for what another one added meanwhile', () => {
  const event = aTournament(1, 100_000, 1);
  const [joe, kim] = ['Joe', 'Kim'].map((name) => createStaker({ name, percentageBought: 0.5 }));
  // Both stakers hold half of a $1,000 event, $500 each. Four copies then go their own ways from
  // this state: one notes a payment, one only a new name, and two raise the price of the staker
  // who paid, by a further tournament or a larger share.
  const first = { ...pkg, stakers: [joe!, kim!], tournaments: [event] };
  const paid = noteChange(first, updateStakerInPkg(first, { id: joe!.id, hasPaid: 5 }));
  const renamed = noteChange(first, { ...first, name: 'B' });
  const edited = noteChange(first, editPackage(first, { tournaments: [event, half] }));
  const enlarged = noteChange(first, updateStakerInPkg(first, { id: joe!.id, percentageBought: 0.6 }));
  const paymentsOf = ({ stakers }: typeof first) => stakers.map(({ hasPaid }) => hasPaid);
  // A new name leaves the payment alone. A higher price voids it, since it was made for the old
  // one.
  for (const [other, expected] of [
    [renamed, [5, undefined]],
    [edited, [undefined, undefined]],
    [enlarged, [undefined, undefined]],
  ] as const) {
    // The outcome may not depend on which copy counts as earlier, and joining the paid copy once
    // more must not bring back a payment that was voided.
    const joined = joinPackages({ earlier: other, later: paid });
    expect(paymentsOf(joined)).toEqual(expected);
    expect(paymentsOf(joinPackages({ earlier: paid, later: other }))).toEqual(expected);
    expect(paymentsOf(joinPackages({ earlier: joined, later: paid }))).toEqual(expected);
  }
});

test('a staker who was removed and then copied back stays, whatever another phone did meanwhile', () => {
  const joe = createStaker({ name: 'Joe', percentageBought: 0.2 });
  const first = createPackage({ name: 'A', currency: 'USD', type: 'SIMPLE', maxPercentageSold: 1 });
  const sold = addStakerToPkg(first, joe);
  const without = noteChange(sold, removeStakerFromPkg(sold, joe.id));
  // The same id returns with another share, so the result shows which of the two was kept: 0.3 is
  // the copy, 0.2 would be the old one.
  const back = noteChange(without, addStakerToPkg(without, { ...joe, percentageBought: 0.3 }));
  const sharesOf = ({ stakers }: typeof first) => stakers.map(({ percentageBought }) => percentageBought);
  // The other phone either still has the old share or knows only of the removal. Neither may win
  // over the later return, in whichever order the copies are joined.
  for (const other of [sold, without]) {
    expect(sharesOf(joinPackages({ earlier: { ...other, name: 'B' }, later: back }))).toEqual([0.3]);
    expect(sharesOf(joinPackages({ earlier: back, later: { ...other, name: 'B' } }))).toEqual([0.3]);
  }
  // The counterpart: without a return the removal holds, even against a later copy that was
  // renamed and still lists the staker.
  expect(sharesOf(joinPackages({ earlier: without, later: { ...sold, name: 'B' } }))).toEqual([]);
});
