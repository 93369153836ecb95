/*
 * Draws a two-part bar with a legend from two shares: the most that may be sold and what is still
 * free. The sold part is the difference, and both widths are taken relative to the maximum, so
 * together they fill the bar however small the maximum is.
 */
import { View } from 'react-native';
import { formatShare } from '@/domain/money';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

interface LeftForSaleProgressBarProps {
  /** Both are shares of the whole action. */
  percentageLeft: number;
  maxPercentageSold: number;
}

/** How much of what is for sale has been sold. */
export function LeftForSaleProgressBar({ percentageLeft, maxPercentageSold }: LeftForSaleProgressBarProps) {
  const styles = useStyles();
  // With 0.5 for sale and 0.2 left, sold is 0.3 and the widths are 60% and 40%, while the legend
  // still gets 0.3 and 0.2. A maximum of 0 would divide by zero, so both parts are left out then
  // and only the background of the bar remains.
  const sold = maxPercentageSold - percentageLeft;
  const widthOf = (share: number) => `${(100 * share) / maxPercentageSold}%` as const;
  return (
    <View style={styles.whole}>
      <View style={styles.bar}>
        {maxPercentageSold > 0 && (
          <>
            <View style={[styles.sold, { width: widthOf(sold) }]} />
            <View style={[styles.left, { width: widthOf(percentageLeft) }]} />
          </>
        )}
      </View>
      <View style={styles.legend}>
        <Share value={sold} label="Sold" />
        <Share isRight value={percentageLeft} label="Available" />
      </View>
    </View>
  );
}

function Share({ value, label, isRight }: { value: number; label: string; isRight?: boolean }) {
  const styles = useStyles();
  const side = isRight && styles.right;
  return (
    <View>
      <Text bold style={side}>
        {formatShare(value)}
      </Text>
      <Text small color="general.textColorLight" style={side}>
        {label}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(({ stats }) => ({
  whole: { width: '100%', gap: 6 },
  bar: {
    height: 12,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: stats.card.highlight,
  },
  sold: { backgroundColor: '#c2410c' },
  left: { backgroundColor: '#16a34a' },
  legend: { flexDirection: 'row', justifyContent: 'space-between' },
  right: { textAlign: 'right' },
}));
