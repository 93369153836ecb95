/** Chips by value; three colours serve twice. */
const DENOMINATIONS = [
  [1_000_000, 'blue'],
  [500_000, 'orange'],
  [100_000, 'burgundy'],
  [25_000, 'pink'],
  [5000, 'navyblue'],
  [1000, 'yellow'],
  [500, 'purple'],
  [100, 'black'],
  [25, 'green'],
  [5, 'red'],
  [1, 'white'],
  [0.25, 'orange'],
  [0.05, 'navyblue'],
  [0.01, 'yellow'],
] as const;

export type ChipColor = (typeof DENOMINATIONS)[number][1];

export interface ChipRun {
  chip: ChipColor;
  count: number;
}

/** The fewest chips that make up an amount, from the highest down. Less than a cent still is a chip. */
export function getChipStacksForAmount(amount: number): ChipRun[] {
  if (!(amount > 0)) return [];
  const runs: ChipRun[] = [];
  let cents = Math.max(1, Math.round(amount * 100));
  for (const [value, chip] of DENOMINATIONS) {
    const size = Math.round(value * 100);
    const count = Math.floor(cents / size);
    if (count) runs.push({ chip, count });
    cents -= count * size;
  }
  return runs;
}
