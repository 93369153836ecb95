/*
 * Draws one staking package as a card: a banner if there is one, the seller's avatar, the names of
 * package and seller, and the share still available next to the most that is sold. Banner and
 * figure are worked out from pkg on each render, so the card keeps no state of its own. isSame
 * decides whether new props cause another render.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { PublicPackageFragmentFragment as PublicPackage } from '@/api/operations';
import { isSame } from '@/domain/memo';
import { formatPercentage } from '@/domain/money';
import { getBannerUrl, getPercentageAvailable } from '@/domain/staking';
import { getNameForUser } from '@/domain/text';
import { AvatarCircle } from '@/ui/avatar';
import { TouchableCard } from '@/ui/cards';
import { hasLargeText } from '@/ui/device';
import { Image } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

interface PublicStakingPackageCardProps {
  pkg: PublicPackage;
  /**
   * Without it the card is disabled: it shows the package but takes no presses.
   */
  onPress?: () => void;
}

/** What a player sells of their action, and how much of it is left. */
export const PublicStakingPackageCard = memo(({ pkg, onPress }: PublicStakingPackageCardProps) => {
  const styles = useStyles();
  // A falsy result leaves the banner out, and the row with the avatar becomes the top of the card.
  const bannerUrl = getBannerUrl(pkg);
  // Stands before the slash; behind it comes maxPercentageSold, or 1 where the package names no
  // limit.
  const available = getPercentageAvailable(pkg);
  return (
    <TouchableCard disabled={!onPress} onPress={onPress} style={styles.card}>
      {bannerUrl && <Image source={{ uri: bannerUrl }} contentFit="cover" style={styles.banner} />}
      <View style={styles.info}>
        <AvatarCircle url={pkg.user.avatarUrl} size={32} />
        <View style={styles.texts}>
          <Text medium numberOfLines={1}>
            {pkg.name || 'Unnamed Staking Package'}
          </Text>
          <Text small numberOfLines={1} color="general.textColorLight">
            {getNameForUser(pkg.user)}
          </Text>
        </View>
        <View style={styles.share}>
          <Text medium>
            <Text medium moneyValue={available}>
              {formatPercentage(available, 1, true)}
            </Text>
            {` / ${formatPercentage(pkg.maxPercentageSold ?? 1, 0)}`}
          </Text>
          <Text mini color="general.textColorLight">
            available
          </Text>
        </View>
      </View>
    </TouchableCard>
  );
}, isSame);
// memo gets an arrow function without a name, so React's tools would have none to show.
PublicStakingPackageCard.displayName = 'PublicStakingPackageCard';

/**
 * With large text the row may wrap: the texts then ask for 70% of the width, and a share that no
 * longer fits beside them falls to the next line, held right by its auto margin. Otherwise their
 * basis of 0 gives them just what avatar and share leave over.
 */
const useStyles = makeStyles((theme) => ({
  card: { width: '100%', overflow: 'hidden' },
  banner: { width: '100%', height: 75 },
  info: {
    flexDirection: 'row',
    flexWrap: hasLargeText() ? 'wrap' : 'nowrap',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: theme.card.border,
  },
  texts: { flex: 1, flexBasis: hasLargeText() ? '70%' : 0 },
  share: { alignItems: 'flex-end', marginLeft: 'auto' },
}));
