// node scripts/bench-hands.ts: how fast hands are valued and deals worked out, each beside the plain way to do it.
import { dealAllBoards, dealAllBoardsBeforeFlop } from '../src/domain/equity/equity.ts';
import { getCategory, getHandValue } from '../src/domain/equity/value.ts';
import { getBestHand } from '../src/domain/hand/index.ts';
import { calculateICM, type DealRow } from '../src/domain/icm/index.ts';

const ROUNDS = 9;

/** The median time of a run in milliseconds; rivals take turns, so that a busy machine slows both. */
function race(title: string, rivals: Record<string, [times: number, run: () => unknown]>) {
  const took = Object.entries(rivals).map(([name, [times, run]]) => ({
    name,
    times,
    run,
    rounds: [] as number[],
  }));
  for (let round = 0; round <= ROUNDS; round++) {
    for (const { times, run, rounds } of took) {
      const from = performance.now();
      for (let time = 0; time < times; time++) run();
      if (round) rounds.push((performance.now() - from) / times);
    }
  }
  const medians = took.map(({ rounds }) => rounds.sort((a, b) => a - b)[ROUNDS >> 1]!);
  console.log(title);
  for (const [at, { name }] of took.entries()) {
    const ratio = medians[at]! / medians[0]!;
    console.log(
      `  ${name}: ${medians[at]!.toPrecision(3)} ms${at ? `, ${ratio.toPrecision(3)} times as long` : ''}`,
    );
  }
}

function countCategories(): number[] {
  const counts = new Array<number>(9).fill(0);
  for (let a = 0; a < 46; a++)
    for (let b = a + 1; b < 47; b++)
      for (let c = b + 1; c < 48; c++)
        for (let d = c + 1; d < 49; d++)
          for (let e = d + 1; e < 50; e++)
            for (let f = e + 1; f < 51; f++)
              for (let g = f + 1; g < 52; g++) counts[getCategory(getHandValue(a, b, c, d, e, f, g))]!++;
  return counts;
}

const from = performance.now();
const isRight =
  countCategories().join() === '23294460,58627800,31433400,6461620,6180020,4047644,3473184,224848,41584';
if (!isRight) throw new Error('The categories of all hands are counted wrong');
console.log(
  `All 133,784,560 hands of seven cards counted right in ${(performance.now() - from).toFixed(0)} ms`,
);

const card = (text: string) => '23456789TJQKA'.indexOf(text[0]!) * 4 + 'cdhs'.indexOf(text[1]!);
const hands = [['As', 'Ks'].map(card), ['Qh', 'Qd'].map(card)];
race('Seven cards', {
  'fast value': [100_000, () => getHandValue(51, 47, 42, 3, 23, 33, 8)],
  'the ranking of pots': [1000, () => getBestHand('AsKs', 'Qh2s7sTd4c')],
});
race('Equity of two hands', {
  'before the flop, by ranks': [20, () => dealAllBoardsBeforeFlop(hands)],
  'before the flop, board by board': [1, () => dealAllBoards(hands, [])],
  'on a flop': [100, () => dealAllBoards(hands, [3, 23, 33])],
});

/** Follows every finishing order. */
function followOrders(rows: readonly DealRow[]): number[] {
  const shares = rows.map(() => 0);
  const finish = (place: number, chance: number, left: number, isOut: readonly boolean[]) => {
    if (place === rows.length) return;
    for (const [at, { stack }] of rows.entries()) {
      if (isOut[at]) continue;
      const next = (chance * stack) / left;
      shares[at]! += next * rows[place]!.payout;
      finish(place + 1, next, left - stack, isOut.with(at, true));
    }
  };
  finish(
    0,
    1,
    rows.reduce((sum, { stack }) => sum + stack, 0),
    rows.map(() => false),
  );
  return shares;
}

const payouts = [30, 20, 14, 10, 8, 6, 5, 4, 3];
const deal = (players: number): DealRow[] =>
  Array.from({ length: players }, (_, at) => ({
    stack: 10_000 + ((at * 7919) % 90_000),
    payout: payouts[at] ?? 0,
  }));
race('Deal among nine', {
  calculateICM: [100, () => calculateICM(deal(9))],
  'order by order': [1, () => followOrders(deal(9))],
});
race('Deal among more', {
  '20 players': [10, () => calculateICM(deal(20))],
  '200 players': [1, () => calculateICM(deal(200))],
});
