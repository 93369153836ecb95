/** Sums of decimal fractions drift ("0.1 + 0.2"), and a drift would count as chips. */
export const sumChips = (amounts: readonly number[]): number =>
  Math.round(amounts.reduce((total, amount) => total + amount, 0) * 1e6) / 1e6;
