/*
 * Explains why the position is of use and offers to allow it. Whether it shows is decided by two
 * values in the store: the permission and whether the banner was closed recently. Closing it
 * stores the current time, taken from `sources`, from which the second value can be told; asking
 * starts the system's permission flow and leaves the rest to the store.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { sources } from '@/domain/sources';
import { t } from '@/i18n';
import {
  hasLocationPermission,
  setLocationBannerLastHiddenOn,
  shouldHideLocationBanner,
} from '@/state/device';
import { requestLocationPermission } from '@/state/permissions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button, Touchable } from '@/ui/buttons';
import { Icon, XIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

/** Asks for the position, which tells what is near. Who closes it isn't asked again for two weeks. */
export function LocationBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector(hasLocationPermission);
  const isHidden = useAppSelector(shouldHideLocationBanner);
  // Comes after all the hooks, whose number must not change between renders when the banner
  // appears or goes.
  if (isAllowed || isHidden) return null;

  // Shared by the text and the button. The outcome isn't read here: the banner goes once the store
  // says that the position is allowed.
  const ask = () => void requestLocationPermission();
  return (
    <View style={[styles.banner, style]}>
      <View style={styles.row}>
        <Touchable activeOpacity={0.8} focusable={false} onPress={ask} style={styles.text}>
          <Icon name="Location" size={16} />
          <Text small light style={styles.reason}>
            We use your location to show nearby tournaments, and help you connect with players around you.
          </Text>
        </Touchable>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('Common.close')}
          hitSlop={16}
          onPress={() => dispatch(setLocationBannerLastHiddenOn(new Date(sources.now())))}
        >
          <XIcon size={20} color={iconColor} />
        </Touchable>
      </View>
      <Button small noFullWidth text="Allow location access" onPress={ask} />
    </View>
  );
}

/**
 * The text takes the width beside the closing cross and wraps there, not pushing the cross out of
 * the row.
 */
const useStyles = makeStyles((theme) => ({
  banner: {
    alignSelf: 'stretch',
    alignItems: 'flex-start',
    gap: 10,
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.calendar.dayScreen.seperator,
    backgroundColor: theme.cards.background,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  text: { flex: 1, flexDirection: 'row', gap: 8 },
  reason: { flex: 1 },
}));
