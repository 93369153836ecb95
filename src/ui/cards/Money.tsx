import type { StyleProp, TextStyle } from 'react-native';
import { formatCurrency, formatInteger, getSymbolForCurrency } from '@/domain/money';
import { Text, type TextProps } from '../text';

interface MoneyProps {
  value: number;
  currency: string;
  /** Writes the sign of every amount; without it none is written. */
  showArrow?: boolean;
  /** Rounds to a whole number. */
  format?: '0,0';
  postfix?: string;
  style?: StyleProp<TextStyle>;
}

function writeMoney({ value, currency, showArrow, format, postfix = '' }: MoneyProps): string {
  const amount = Math.abs(value);
  const symbol = getSymbolForCurrency(currency);
  if (Number.isNaN(value)) return `${symbol}-${postfix}`;
  const sign = !showArrow ? '' : value < 0 ? '-' : '+';
  return sign + (format ? symbol + formatInteger(amount) : formatCurrency(amount, symbol)) + postfix;
}

const rightAligned = { textAlign: 'right', fontVariant: ['tabular-nums'] } satisfies TextStyle;

/** An amount on one line. */
export function Money({ style, look, ...props }: MoneyProps & { look?: TextProps }) {
  return (
    <Text numberOfLines={1} {...look} style={[rightAligned, style]}>
      {writeMoney(props)}
    </Text>
  );
}

interface ProfitProps extends MoneyProps {
  /** Shows whether it is a win or a loss. */
  color?: boolean;
}

export function Profit({ color, showArrow = true, ...props }: ProfitProps) {
  const path = !color ? 'general.textColor' : props.value < 0 ? 'general.errorColor' : 'general.successColor';
  return <Money {...props} showArrow={showArrow} look={{ medium: true, small: true, color: path }} />;
}
