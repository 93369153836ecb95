/*
 * Draws a shared staking package as a pressable card, with its banner if there is one, the owner's
 * avatar, the names and the share still available. What it shows comes from the blurb it is given;
 * the store is read on a press, to choose the screen that opens. The chats are left first, and the
 * package opens in a tab from there.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSame } from '@/domain/memo';
import { formatPercentage } from '@/domain/money';
import { getPercentageAvailable } from '@/domain/staking';
import { openInTab, useLeaveChats } from '@/navigation';
import { getPackageById } from '@/state/packages';
import { store } from '@/state/store';
import { AvatarCircle } from '@/ui/avatar';
import { Image } from '@/ui/icons';
import { Chevron, PressCard } from '@/ui/sections';
import { Text } from '@/ui/text';
import type { StakingPackageBlurb } from '../types';

interface StakingPackageBlurbMessageProps {
  stakingPackageBlurb: StakingPackageBlurb;
  /**
   * Leaves out the arrow at the right end; a press still opens the package.
   */
  hideChevron?: boolean;
  /** In a message, the card answers a long press as the rest of it does. */
  onLongPress?: () => void;
}

/** A shared package, and how much of it is still to be had. A press shows it in the app. */
export const StakingPackageBlurbMessage = memo(
  ({ stakingPackageBlurb: pkg, hideChevron, onLongPress }: StakingPackageBlurbMessageProps) => {
    const leaveChats = useLeaveChats();
    // Read when it is called and not while drawing, so a package saved after the card was drawn
    // still opens as 'StakingPackage'.
    const getScreen = () => (getPackageById(store.getState(), pkg.id) ? 'StakingPackage' : 'PublicPackage');
    const open = () => leaveChats((navigate) => openInTab(navigate, getScreen(), { pkgId: pkg.id }));
    // A fraction, not a number of percent: with 0.8 offered and 0.25 and 0.15 sold it is 0.4,
    // written "40% / 80%". A missing maximum is shown as 1, that is 100%.
    const available = getPercentageAvailable(pkg);
    return (
      <PressCard activeOpacity={0.7} onPress={open} onLongPress={onLongPress}>
        {pkg.bannerUrl && <Image source={{ uri: pkg.bannerUrl }} contentFit="cover" style={styles.banner} />}
        <View style={styles.row}>
          <AvatarCircle url={pkg.userAvatarUrl} size={36} />
          <View style={styles.texts}>
            <Text medium numberOfLines={1} style={styles.name}>
              {pkg.name || 'Unnamed Staking Package'}
            </Text>
            <Text mini numberOfLines={1}>
              {pkg.ownerName}
            </Text>
          </View>
          <View style={styles.share}>
            <Text small>
              <Text small medium moneyValue={available}>
                {formatPercentage(available, 1, true)}
              </Text>
              {` / ${formatPercentage(pkg.maxPercentageSold ?? 1, 0)}`}
            </Text>
            <Text small color="general.textColorLight">
              available
            </Text>
          </View>
          {!hideChevron && <Chevron size={20} />}
        </View>
      </PressCard>
    );
  },
  isSame,
);
// The function inside memo has no name of its own, so React's tools would have none to show.
StakingPackageBlurbMessage.displayName = 'StakingPackageBlurbMessage';

const styles = StyleSheet.create({
  banner: { width: '100%', height: 75, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  texts: { flex: 1 },
  name: { fontSize: 14 },
  share: { alignItems: 'flex-end' },
});
