import { formatDouble, formatInteger } from '@/domain/money';

/** Whole numbers without decimals, all others with two. */
export const formatNumber = (number: number): string =>
  Number.isInteger(number) ? formatInteger(number) : formatDouble(number);
