import { hasGroups, readTypedAmount } from '@/domain/money';

/** Halves go up. */
export function roundTo(value: number, decimals: number): number {
  const factor = 10 ** decimals;
  return Math.round(value * factor) / factor;
}

/** What the app puts into a field for money or chips. */
export const showAmount = (amount: number): string => String(roundTo(amount, 2));

/** The text that a field keeps once it was edited to `typed`; `kept` again when that has too many decimals. */
export function keepNumberText(typed: string, kept: string, precision: number): string {
  // Where there are no decimals, separators group thousands.
  const text = precision ? typed.replaceAll(',', '.') : readTypedAmount(typed);
  const decimals = text.includes('.') ? text.slice(text.lastIndexOf('.') + 1) : '';
  if (decimals.length > precision) return kept;

  const number = Number.parseFloat(text);
  if (!Number.isFinite(number)) return '';
  const written = String(roundTo(number, precision));
  const point = written.includes('.') ? '' : '.';
  if (text.endsWith('.') && precision > 0) return written + point;
  const zeros = text.includes('.') ? (/0*$/.exec(text)?.[0] ?? '') : '';
  return zeros ? written + point + zeros : written;
}

/** Leaves a minus in front, digits, and the last separator: what stands before it were thousands. */
export function cleanNumberString(text: string): string {
  const kept = text.replace(/(?!^-)[^\d.,]/g, '');
  const cleaned = kept.replace(/[.,](?=.*[.,].)/g, '').replace(/[.,]+$/, '');
  return /[.,]$/.test(text) && !/[.,]/.test(cleaned) ? `${cleaned}.` : cleaned;
}

/** The same for money and chips, whose thousands may stand in groups; more may be typed at their end. */
export function cleanAmountString(text: string): string {
  const kept = text.replace(/(?!^-)[^\d.,]/g, '');
  return hasGroups(kept) || /^-?\d*[.,]?\d*$/.test(kept) ? kept : cleanNumberString(kept);
}

/** The number that a cleaned text stands for, if it has a digit, and not hundreds of them. */
export function numberOf(text: string): number | undefined {
  const number = /\d/.test(text) ? Number(text.replace(',', '.')) : undefined;
  return Number.isFinite(number) ? number : undefined;
}

export const amountOf = (text: string): number | undefined => numberOf(readTypedAmount(text));
