/*
 * Lays out labelled facts, alone or side by side in a row. Whether a fact is a link is decided by
 * its press handler alone, and the venue makes use of this by passing a handler only when its
 * coordinates are known.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openExternalMap } from '@/platform/browser';
import { Touchable } from '@/ui/buttons';
import { hasLargeText } from '@/ui/device';
import { ArrowRightIcon, ArrowSquareOutIcon, Icon, type IconName } from '@/ui/icons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

interface TournamentDayDetailsProps {
  label: string;
  value: string;
  icon?: IconName;
  /** It leads out of the app. */
  asExternalLink?: boolean;
  /**
   * Without it the value is plain text, and no arrow is shown even for an external link.
   */
  onPress?: () => void;
}

/** One fact of a festival or of a tournament. */
export function TournamentDayDetails({
  label,
  value,
  icon,
  asExternalLink,
  onPress,
}: TournamentDayDetailsProps) {
  const theme = useTheme();
  // The arrow tells beforehand whether the press stays in the app or leaves it.
  const Arrow = asExternalLink ? ArrowSquareOutIcon : ArrowRightIcon;
  return (
    <View style={styles.fact}>
      <View style={styles.line}>
        {icon && <Icon name={icon} size={12} color={theme.calendar.dayScreen.labelColor} />}
        <Text small color="calendar.dayScreen.labelColor">
          {label}
        </Text>
      </View>
      {onPress ? (
        <Touchable
          accessibilityRole="link"
          activeOpacity={0.8}
          hitSlop={8}
          style={styles.line}
          onPress={onPress}
        >
          <Text medium color="purpleText" style={styles.shrinking}>
            {value}
          </Text>
          <Arrow size={16} color={theme.purpleText} />
        </Touchable>
      ) : (
        <Text medium color="calendar.dayScreen.valueColor">
          {value}
        </Text>
      )}
    </View>
  );
}

interface VenueProps {
  label: string;
  location: string | null;
  /**
   * Null leaves the location readable but not pressable.
   */
  coordinate: { lat: number; lon: number } | null;
}

/** Leads to the place on the device's map where it is known. */
export const VenueDetails = ({ label, location, coordinate }: VenueProps) => (
  <TournamentDayDetails
    label={label}
    value={location || 'Unknown'}
    asExternalLink
    onPress={coordinate ? () => openExternalMap(coordinate.lat, coordinate.lon) : undefined}
  />
);

/** Facts that share a line, unless the letters are large. */
export const FactRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * With large text a fact asks for the full width and the row wraps, so each stands on its own
 * line. Otherwise the basis of 0 splits the row evenly, whatever the length of the values. The
 * text size is read once, when the module loads. In a pressable line the value may shrink, which
 * keeps the arrow within the width.
 */
const styles = StyleSheet.create({
  fact: { flex: 1, flexBasis: hasLargeText() ? '100%' : 0, alignItems: 'flex-start', gap: 4 },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 5 },
  shrinking: { flexShrink: 1 },
  row: { width: '100%', flexDirection: 'row', flexWrap: hasLargeText() ? 'wrap' : 'nowrap', gap: 12 },
});
