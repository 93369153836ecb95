/*
 * Renders one row of a report, either as a name with its amount or with the full calculation below
 * the name. The calculation comes ready as texts from the staking domain; this component picks
 * icons and places the lines. The amount is formatted once and appears in one of two places:
 * beside the name, or as the result at the end of the calculation. Being memoized, a row is drawn
 * again when a prop changes by shallow comparison, so a transaction must be replaced rather than
 * altered.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { formatCurrency, getSymbolForCurrency } from '@/domain/money';
import { getTransactionCalculationDetails, type ReportTransaction as Transaction } from '@/domain/staking';
import { HandCoinsIcon, MoneyIcon, PercentIcon, type Picture } from '@/ui/icons';
import { PartialBoldText, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface ReportTransactionProps {
  transaction: Transaction;
  /** Of the package: what the staker holds or the player kept. */
  percentageBought: number;
  currency: string;
  isLast?: boolean;
  showCalculations?: boolean;
  isOwner?: boolean;
}

/**
 * Drops what takes up room in a title: "No Limit Hold'em - Bullet 2 - Cash" becomes "NLH - Bullet
 * 2 - Cash", then "NLH - Cash", then "NLH". The game's name is replaced once, the other two parts
 * wherever they occur.
 */
const shorten = (name: string) =>
  name
    .replace("No Limit Hold'em", 'NLH')
    .replace(/ - Bullet \d+/g, '')
    .replaceAll(' - Cash', '');

/**
 * Keyed by the type of a detail line. Types without an entry get the coins icon where the lines
 * are drawn.
 */
const icons: Record<string, Picture> = { amount: MoneyIcon, percentage: PercentIcon };

/** One amount of somebody's own report, and how it came about. */
export const ReportTransaction = memo(
  ({
    transaction,
    percentageBought,
    currency,
    isOwner = false,
    isLast,
    showCalculations,
  }: ReportTransactionProps) => {
    const styles = useStyles();
    const { textColorLight } = useTheme().general;
    // The name may be missing and is then shown as an empty title.
    const { name, deltaInCents } = transaction;
    // Cents become units first, so 1250 is formatted as 12.5 units, and the currency's symbol is
    // put after the figure.
    const amount = formatCurrency(deltaInCents / 100, '') + getSymbolForCurrency(currency);
    // Stays falsy unless calculations are wanted, so a plain row skips the work and the whole
    // block below.
    const details =
      showCalculations &&
      getTransactionCalculationDetails({ transaction, percentageBought, isOwner, currency });
    return (
      <View style={[styles.transaction, isLast && styles.last]}>
        <View style={styles.row}>
          <Text small medium numberOfLines={2} style={styles.name}>
            {shorten(name ?? '')}
          </Text>
          {!showCalculations && (
            <Text small medium moneyValue={deltaInCents} numberOfLines={2}>
              {amount}
            </Text>
          )}
        </View>
        {details && (
          <>
            {details.subtitle && (
              <Text mini color="general.textColorLight">
                {details.subtitle}
              </Text>
            )}
            {details.detailLines.map(({ type, text }) => {
              const Icon = icons[type] ?? HandCoinsIcon;
              // The text serves as the key, so the lines of one transaction have to differ from
              // each other.
              return (
                <View key={text} style={styles.detail}>
                  <Icon size={12} color={textColorLight} />
                  <PartialBoldText mini useBoldInsteadOfMedium content={text} style={styles.name} />
                </View>
              );
            })}
            <Text mini color="general.textColorLight" style={styles.calculation}>
              {details.calculationLine} ={' '}
              <Text small medium moneyValue={deltaInCents}>
                {amount}
              </Text>
            </Text>
          </>
        )}
      </View>
    );
  },
);
// The memoized component is an arrow function without a name, so developer tools need this one.
ReportTransaction.displayName = 'ReportTransaction';

/**
 * The name may shrink, so a long title wraps within its two lines and leaves room for the amount
 * beside it.
 */
const useStyles = makeStyles((theme) => ({
  transaction: {
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderColor: theme.home.section.seperator,
  },
  last: { borderBottomWidth: 0 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  calculation: { textAlign: 'right' },
}));
