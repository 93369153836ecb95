/*
 * Lays out one row: the owner's picture, the package's name above the owner's, then a share with
 * its detail, then whatever is passed as children. With large text the row may wrap, and the names
 * ask for 70% of the width, so that the share can move to a further line instead of squeezing
 * them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PublicPackageFragmentFragment as PublicPackage } from '@/api/operations';
import { getNameForUser } from '@/domain/text';
import { AvatarCircle } from '@/ui/avatar';
import { hasLargeText } from '@/ui/device';
import { Text } from '@/ui/text';

interface PackageShareProps {
  /** Another player's. */
  pkg: Pick<PublicPackage, 'name' | 'user'>;
  /** How much of it, and whether that is bought, asked for or offered. */
  share: string;
  /**
   * Stands below the share in a lighter colour, such as "bought" on the card of a purchased
   * package.
   */
  detail: string;
  /** Stands at the end. */
  children?: ReactNode;
}

/** A row about a share of somebody's package. */
export const PackageShare = ({ pkg, share, detail, children }: PackageShareProps) => (
  <View style={[styles.row, hasLargeText() && styles.wrapping]}>
    <AvatarCircle url={pkg.user.avatarUrl} size={36} />
    <View style={[styles.texts, hasLargeText() && styles.wide]}>
      <Text medium numberOfLines={1}>
        {pkg.name || 'Unnamed Staking Package'}
      </Text>
      <Text small color="general.textColorLight" numberOfLines={1}>
        {getNameForUser(pkg.user)}
      </Text>
    </View>
    <View style={[styles.share, hasLargeText() && styles.atEnd]}>
      <Text small medium>
        {share}
      </Text>
      <Text small color="general.textColorLight">
        {detail}
      </Text>
    </View>
    {children}
  </View>
);

/**
 * Later styles in an array win, so wide replaces the zero basis that flex: 1 brings, while the
 * names still grow to fill their line. The auto margin of atEnd keeps a wrapped share at the
 * right.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  wrapping: { flexWrap: 'wrap' },
  texts: { flex: 1, gap: 2 },
  wide: { flexBasis: '70%' },
  atEnd: { marginLeft: 'auto' },
  share: { alignItems: 'flex-end', gap: 2 },
});
