import { memo } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { isSame } from '@/domain/memo';
import { formatMoney } from '@/domain/money';
import { getBannerUrl, getMarkupString, getMaxSoldInCents, getNbOfBullets } from '@/domain/staking/money';
import type { StakingPackage } from '@/domain/staking/types';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useI18n } from '@/state/useI18n';
import { longPress } from '@/ui/buttons';
import { Icon, Image } from '@/ui/icons';
import { Dot } from '@/ui/misc';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { FinishedOrChevron } from './finished';
import { useRemovePackage } from './useRemovePackage';

interface StakingPackageCardProps {
  pkg: StakingPackage;
  onPress: (pkg: StakingPackage) => void;
  /** Of stakers who wait for an answer. */
  requestCount?: number;
  style?: StyleProp<ViewStyle>;
}

/** One of the player's own packages in a list. A long press offers to remove it. */
export const StakingPackageCard = memo(function StakingPackageCard({
  pkg,
  onPress,
  requestCount = 0,
  style,
}: StakingPackageCardProps) {
  const styles = useStyles();
  const remove = useRemovePackage(pkg);
  useI18n();

  const price = formatMoney({ currency: pkg.currency, amount: getMaxSoldInCents(pkg) / 100 });
  const bullets = getNbOfBullets(pkg);
  return (
    <View style={[styles.card, style]}>
      <Pressable
        accessibilityRole="button"
        onPress={() => onPress(pkg)}
        {...longPress(remove)}
        delayLongPress={300}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <View style={styles.row}>
          <Banner pkg={pkg} />
          <View style={styles.texts}>
            <Text medium numberOfLines={1}>
              {pkg.name || 'Unnamed Staking Package'}
            </Text>
            <Text small color="general.textColorLight" numberOfLines={1} adjustsFontSizeToFit>
              {price} · {bullets} {t('Staking.bullet', { count: bullets })} · {getMarkupString(pkg)}
            </Text>
          </View>
          <FinishedOrChevron isFinished={pkg.isArchived} />
        </View>
        {requestCount > 0 && (
          <View style={styles.requests}>
            <Dot />
            <Text small>
              {requestCount} pending staking request{requestCount > 1 && 's'}
            </Text>
          </View>
        )}
      </Pressable>
    </View>
  );
}, isSame);

/** The festival's picture, and whether others find the package on the player's profile. */
function Banner({ pkg }: { pkg: StakingPackage }) {
  const styles = useStyles();
  const { textColorLight } = useTheme().general;
  const uri = getBannerUrl(pkg);
  const visibility = pkg.showOnProfile ? 'Public' : 'Private';
  return (
    <View>
      <View style={styles.banner}>
        {uri ? (
          <Image source={{ uri }} contentFit="cover" style={styles.picture} />
        ) : (
          <Icon name="BoxDuotone" size={22} color={textColorLight} />
        )}
      </View>
      <View role="img" accessibilityLabel={say(visibility)} style={styles.badge}>
        <Icon name={visibility} size={11} color={textColorLight} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  card: { width: '100%', marginBottom: 10, borderRadius: 12, backgroundColor: theme.cards.background },
  pressed: { opacity: 0.8 },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  banner: {
    width: 40,
    height: 40,
    borderRadius: 20,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.cards.backgroundDark,
  },
  picture: { width: '100%', height: '100%' },
  badge: {
    position: 'absolute',
    right: -3,
    bottom: -3,
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.cards.background,
  },
  texts: { flex: 1, gap: 2 },
  requests: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: -4,
    paddingHorizontal: 12,
    paddingBottom: 12,
  },
}));
