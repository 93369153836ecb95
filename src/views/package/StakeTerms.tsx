import { StyleSheet, View } from 'react-native';
import { formatPercentage } from '@/domain/money';
import {
  formatPackageCost,
  getLargestShare,
  getMarkupRange,
  isShareAvailable,
  type PricedPackage,
  type SoldPackage,
} from '@/domain/staking';
import { SmallError } from '@/ui/cards';
import { NumberCard, SwitchCard, useFields } from '@/ui/forms';
import { PartialBoldText } from '@/ui/text';

type Package = PricedPackage & SoldPackage & { currency?: string | null };

interface Fields {
  percentage: number | undefined;
  usesPackageMarkup: boolean;
  customMarkup: number | undefined;
}

/** What share of a package somebody gets, and at what markup. */
export function useStakeTerms(pkg: Package) {
  const { fields, bind } = useFields<Fields>({ percentage: 0, usesPackageMarkup: true, customMarkup: 0 });
  const { percentage = 0, usesPackageMarkup, customMarkup = 0 } = fields;
  const share = percentage / 100 || 0;
  const isMarkupMissing = !usesPackageMarkup && !(customMarkup > 0);
  const markup = usesPackageMarkup ? undefined : customMarkup;
  return {
    pkg,
    bind,
    usesPackageMarkup,
    /** From 0 to 1. */
    share,
    /** None where the package's own holds. */
    markup,
    cost: formatPackageCost(pkg, isMarkupMissing ? 0 : share, markup),
    isShareWrong: percentage !== 0 && !isShareAvailable(pkg, share),
    isMarkupMissing,
    isComplete: isShareAvailable(pkg, share) && !isMarkupMissing,
  };
}

export function StakeTerms({ pkg, bind, ...terms }: ReturnType<typeof useStakeTerms>) {
  const range = getMarkupRange(pkg);
  return (
    <View style={styles.fields}>
      <NumberCard isFactor label="Percentage" unit="%" placeholder="10" {...bind('percentage')} />
      <SwitchCard label={`Use package markup${range && ` (${range})`}`} {...bind('usesPackageMarkup')} />
      {!terms.usesPackageMarkup && (
        <NumberCard isFactor label="Custom markup" placeholder="1.00" {...bind('customMarkup')} />
      )}
      <SmallError text={terms.isMarkupMissing && 'The custom markup needs to be higher than 0'} />
      <SmallError
        text={
          terms.isShareWrong &&
          `Needs to be higher than 0% and less than ${formatPercentage(getLargestShare(pkg))}`
        }
      />
      <PartialBoldText small content={`Package cost: **${terms.cost}**`} />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { width: '100%', gap: 8 } });
