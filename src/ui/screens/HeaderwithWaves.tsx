/*
 * Draws a screen's header: space for the status bar, an optional wave, and a row with the way out
 * at the left, the title in the middle and the caller's controls at the right. Leaving goes
 * through one handler, whichever of the two icons is shown. The controls are either wrapped in a
 * single press area or, on request, placed as they are.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Touchable } from '../buttons';
import { BackIcon, CloseIcon } from '../icons';
import { Left, Right } from '../layout';
import { Heading } from '../text';
import { useTheme } from '../theme';
import { StatusBarPusher } from './StatusBarPusher';
import { SvgWave, type WaveType } from './SvgWave';

interface HeaderwithWavesProps {
  title?: string;
  /**
   * Makes the title pressable; it has no effect without a title.
   */
  onPress?: () => void;
  wave?: WaveType;
  /**
   * Passed on to the wave, so it counts only where `wave` is set.
   */
  lowerWaveWith?: number;
  /**
   * Leaves an empty space instead of the arrow. `showCloseInsteadOfBackIcon` still brings its
   * icon.
   */
  hideBackIcon?: boolean;
  showCloseInsteadOfBackIcon?: boolean;
  /** In place of going back. */
  onClose?: () => void;
  /** Controls at the right end. */
  children?: ReactNode;
  /**
   * Not called with `onlyRenderCustomChildren`, where the children handle their own presses.
   */
  onChildrenPress?: () => void;
  /** What a press on them does, where they don't say it themselves. */
  childrenLabel?: string;
  /** The children bring press areas of their own. */
  onlyRenderCustomChildren?: boolean;
  /** There is no status bar above. */
  isInModal?: boolean;
  /** 0 counts as 1. */
  opacity?: number;
  /**
   * The margin below the row. It stands after `headerStyle` in the array.
   */
  spacing?: number;
  headerStyle?: StyleProp<ViewStyle>;
  rootStyle?: StyleProp<ViewStyle>;
}

/**
 * How far the press areas of both ends extend beyond what is drawn.
 */
const reach = 12;

/** One row with the way back, a title and controls, over the coloured wave. */
export function HeaderwithWaves({ children, onClose, ...props }: HeaderwithWavesProps) {
  // Called even when `onClose` is given, so the header has to be rendered inside a navigator.
  const navigation = useNavigation();
  const { sceneTitleColor } = useTheme();
  // `onClose` replaces going back, so a caller that still wants to leave the screen has to
  // navigate itself.
  const leave = onClose ?? navigation.goBack;
  const Sign = props.showCloseInsteadOfBackIcon ? CloseIcon : BackIcon;

  const title = (
    <Heading bold numberOfLines={1} color="sceneTitleColor">
      {props.title}
    </Heading>
  );
  // `opacity` is set on the row alone, so the wave keeps its full strength when the title and
  // controls fade.
  return (
    <View style={[styles.whole, props.rootStyle]}>
      {!props.isInModal && <StatusBarPusher />}
      {props.wave && <SvgWave type={props.wave} lowerWaveWith={props.lowerWaveWith} />}
      <View
        style={[styles.row, props.headerStyle, { marginBottom: props.spacing, opacity: props.opacity || 1 }]}
      >
        <Left>
          {(props.showCloseInsteadOfBackIcon || !props.hideBackIcon) && (
            <Touchable
              accessibilityRole="button"
              accessibilityLabel={props.showCloseInsteadOfBackIcon ? t('Common.close') : say('Back')}
              hitSlop={reach}
              onPress={leave}
            >
              <Sign color={sceneTitleColor} />
            </Touchable>
          )}
          {props.hideBackIcon && <View style={styles.spacer} />}
        </Left>
        <View style={styles.title}>
          {props.title && (props.onPress ? <Touchable onPress={props.onPress}>{title}</Touchable> : title)}
        </View>
        <Right>
          {children && !props.onlyRenderCustomChildren ? (
            <Touchable
              accessibilityRole="button"
              accessibilityLabel={props.childrenLabel}
              hitSlop={reach}
              onPress={props.onChildrenPress}
            >
              {children}
            </Touchable>
          ) : (
            children
          )}
        </Right>
      </View>
    </View>
  );
}

/**
 * The title's `flex: 4` sets its share of the row against the two ends.
 */
const styles = StyleSheet.create({
  whole: { width: '100%' },
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  spacer: { width: 26 },
  title: { flex: 4, alignItems: 'center' },
});
