import { formatCurrency, getSymbolForCurrency, readTypedAmount } from '@/domain/money';
import type { CasinoBalanceTransaction } from '@/domain/money/types';
import { strToNum } from '@/domain/session';
import { Text } from '@/ui/text';

/** What was typed as an amount: 0 for nothing at all, no number for what can't be read. */
export function readAmount(text: string): number | undefined {
  if (!text) return 0;
  // Of "1.2.3" only 1.2 would be read.
  return /\..*\./.test(readTypedAmount(text)) ? undefined : strToNum(text);
}

/** An amount as it was typed. Sums of cents miss it by a hair. */
export const writePlain = (amount: number, currency: string): string =>
  getSymbolForCurrency(currency) + Number(amount.toFixed(4));

interface MovementProps {
  type: CasinoBalanceTransaction['type'];
  amount: number;
  currency: string;
}

/** What a transaction did to its balance. */
export function Movement({ type, amount, currency }: MovementProps) {
  const isSet = type === 'SET_BALANCE';
  // A negative deposit takes money away.
  const isLoss = (type === 'WITHDRAWAL') !== amount < 0;
  const sign = isLoss ? '-' : isSet ? '' : '+';
  const color = isSet ? 'textColor' : isLoss ? 'errorColor' : 'successColor';
  return (
    <Text large medium color={`general.${color}`}>
      {sign + formatCurrency(Math.abs(amount), '') + getSymbolForCurrency(currency)}
    </Text>
  );
}
