/*
 * Sums up a series by its first and last dates, its extremes and its latest value, with amounts in
 * money.
 */
import { formatMoney } from '@/domain/money';
import type { ChartData } from '@/domain/statistics';
import { formatDate } from '@/domain/time';
import { say } from '@/i18n/phrases';

/** A chart in one sentence, for who can't see it. */
export function describeChart(
  { data, currency }: ChartData,
  writeDate = (date: Date) => formatDate(date, 'PP'),
): string {
  const [first] = data;
  const last = data.at(-1);
  // An empty series must leave here, as reduce without a starting value throws on an empty array.
  // A single point serves as both first and last.
  if (!first || !last) return '';
  const values = data.map(({ value }) => value);
  const write = (amount: number) => formatMoney({ currency, amount });
  return say('From {from} to {to}: lowest {lowest}, highest {highest}, now {now}', {
    from: writeDate(first.date),
    to: writeDate(last.date),
    lowest: write(values.reduce((least, value) => Math.min(least, value))),
    highest: write(values.reduce((most, value) => Math.max(most, value))),
    now: write(last.value),
  });
}
