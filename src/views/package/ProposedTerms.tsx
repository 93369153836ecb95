/*
 * Turns a proposal for a share of a package into three labelled rows: percentage, markup and total
 * price. The rows are first built as pairs of label and value, so that one loop can draw them and
 * put a separator before each but the first.
 */
import { StyleSheet, View } from 'react-native';
import { formatPercentage } from '@/domain/money';
import { formatPackageCost, getMarkupRange, type PricedPackage } from '@/domain/staking';
import { Seperator } from '@/ui/sections';
import { Text } from '@/ui/text';

interface ProposedTermsProps {
  proposal: { percentage: number; markup?: number | null };
  pkg: PricedPackage & { currency?: string | null };
}

/** What share of a package somebody asks for or offers, and its price. */
export function ProposedTerms({ proposal: { percentage, markup }, pkg }: ProposedTermsProps) {
  // A markup that is null, missing or 0 counts as not given, and the row then shows the package's
  // own range, marked as the default. The total gets the markup just as it came.
  const rows = [
    ['Percentage', formatPercentage(percentage)],
    ['Markup', markup ? getMarkupRange(pkg, markup) : `Package default (${getMarkupRange(pkg)})`],
    ['Total', formatPackageCost(pkg, percentage, markup)],
  ] as const;
  return (
    <View>
      {rows.map(([label, value], place) => (
        <View key={label}>
          {place > 0 && <Seperator />}
          <View style={styles.row}>
            <Text color="general.textColorLight">{label}</Text>
            <Text medium style={styles.value}>
              {value}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 12 },
  value: { flexShrink: 1, textAlign: 'right' },
});
