/*
 * Works out and draws the money side of a package: the buyins, the markup, and the price of what
 * is for sale and of what is still free, with a bar for the last two. Shares are fractions of 1
 * throughout, and each price comes from formatPackageCost with the package and a share. The banner
 * and the sample prices are components of their own that take the same package type.
 */
import { StyleSheet, View } from 'react-native';
import { formatMoney, formatShare } from '@/domain/money';
import {
  formatPackageCost,
  getBannerUrl,
  getMarkupRange,
  getPercentageAvailable,
  getSumOfBullets,
  type PricedPackage,
  type SoldPackage,
} from '@/domain/staking';
import { Statistic } from '@/ui/cards';
import { Image } from '@/ui/icons';
import { Text } from '@/ui/text';
import { LeftForSaleProgressBar } from './LeftForSaleProgressBar';

/** The player's own record, or what the server tells of somebody's. */
type Package = PricedPackage & SoldPackage & { currency?: string | null; type?: string | null };

/** The picture of the festival that a package is for. */
export function PackageBanner({ pkg }: { pkg: Package }) {
  const uri = getBannerUrl(pkg);
  return uri && <Image source={{ uri }} contentFit="cover" style={styles.banner} />;
}

/** What a package costs, and how much of it is left. */
export function PackageFigures({ pkg }: { pkg: Package }) {
  // Without a limit the whole package counts as for sale. The ?? keeps a limit of 0, which ||
  // would turn into 1.
  const offered = pkg.maxPercentageSold ?? 1;
  // The sum is divided by 100 before it is formatted, so 150000 is shown as an amount of 1500. A
  // missing or empty currency falls back to USD.
  const buyins = formatMoney({ currency: pkg.currency || 'USD', amount: getSumOfBullets(pkg) / 100 });
  const available = getPercentageAvailable(pkg);
  // Only the type SIMPLE puts the offered share into the label; others show the price alone.
  const selling = pkg.type === 'SIMPLE' ? `Total Selling (${formatShare(offered)})` : 'Total Selling';
  return (
    <View style={styles.figures}>
      <View style={styles.row}>
        <Statistic label="Total Buyins" value={buyins} />
        <Statistic label="Markup" value={getMarkupRange(pkg)} />
      </View>
      <View style={styles.row}>
        <Statistic label={selling} value={formatPackageCost(pkg, offered)} />
        <Statistic
          label={`Available (${formatShare(available)})`}
          value={formatPackageCost(pkg, available)}
        />
      </View>
      <LeftForSaleProgressBar percentageLeft={available} maxPercentageSold={offered} />
    </View>
  );
}

/** What the usual shares cost. */
export const SharePrices = ({ pkg }: { pkg: Package }) => (
  <View>
    {[0.05, 0.1].map((share) => (
      <Text key={share} small color="general.textColorLight" style={styles.price}>
        buy {formatShare(share)} = {formatPackageCost(pkg, share)}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  banner: { width: '100%', height: 100, borderRadius: 8 },
  figures: { width: '100%', gap: 8 },
  row: { width: '100%', flexDirection: 'row', gap: 8 },
  price: { textAlign: 'center' },
});
