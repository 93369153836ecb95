import { createContext, type ReactNode, use, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Touchable } from '../buttons';
import { ArrowLeftIcon, DotsThreeVerticalIcon, XIcon } from '../icons';
import type { TextProps } from '../text';
import { Heading } from '../text';
import { useTheme } from '../theme';
import { StatusBarPusher } from './StatusBarPusher';

export interface ScreenContainerProps {
  children?: ReactNode;
  withBackButton?: boolean;
  /** A cross at the top right in the arrow's place. */
  xInsteadOfBack?: boolean;
  onClose?: () => void;
  arrowColor?: string;
  /** Stands where the cross would. */
  topRightComponent?: ReactNode;
  onMorePress?: () => void;
  /** The page's background instead of the settings'. */
  white?: boolean;
  /** No space at the sides. */
  wide?: boolean;
  statusBarColor?: string;
  /** Without effect, as is `transparentModalStyle`. */
  notInModal?: boolean;
  transparentModalStyle?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What a title leaves free at both sides, so that it stands in the middle and clear of the corners. */
const TitleRoomContext = createContext(40);
const cross = 28;

/** No further than to the screen's edge: a browser would scroll there as the button gets the focus. */
const reach = { top: 16, bottom: 16, left: 12, right: 12 };

/** The frame of a screen that opens over others. */
export function ScreenContainer({ withBackButton, xInsteadOfBack, onClose, ...props }: ScreenContainerProps) {
  const theme = useTheme();
  const [corner, setCorner] = useState(cross);
  const backgroundColor = props.white ? theme.backgroundColor : theme.settings.background;
  return (
    <>
      <StatusBarPusher backgroundColor={props.statusBarColor} />
      <View
        testID={props.testID}
        style={[styles.container, !props.wide && styles.padded, { backgroundColor }, props.style]}
      >
        {/* Read before the content, and drawn over it. */}
        {withBackButton && !xInsteadOfBack && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={say('Back')}
            style={styles.topLeft}
            hitSlop={reach}
            onPress={onClose}
          >
            <ArrowLeftIcon size={24} color={props.arrowColor ?? theme.settings.textColor} />
          </Touchable>
        )}
        {withBackButton && xInsteadOfBack && !props.topRightComponent && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={t('Common.close')}
            style={[styles.topRight, styles.cross, { backgroundColor: theme.settings.closeIconColor }]}
            hitSlop={reach}
            onPress={onClose}
          >
            <XIcon size={16} weight="bold" color={props.arrowColor ?? theme.general.textColor} />
          </Touchable>
        )}
        {props.topRightComponent && (
          <View
            style={styles.ownCorner}
            onLayout={({ nativeEvent }) => setCorner(Math.max(cross, nativeEvent.layout.width))}
          >
            {props.topRightComponent}
          </View>
        )}
        {props.onMorePress && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={say('More options')}
            style={styles.more}
            hitSlop={reach}
            onPress={props.onMorePress}
          >
            <DotsThreeVerticalIcon size={24} weight="bold" color={theme.settings.textColor} />
          </Touchable>
        )}
        <TitleRoomContext value={corner + (props.wide ? 24 : 12)}>{props.children}</TitleRoomContext>
      </View>
    </>
  );
}

export function PlainScreenContainer({ style, ...props }: ViewProps) {
  const { backgroundColor } = useTheme();
  return <View {...props} style={[styles.plain, { backgroundColor }, style]} />;
}

export function ScreenTitle({ style, ...props }: TextProps) {
  const theme = useTheme();
  const paddingHorizontal = use(TitleRoomContext);
  return (
    <Heading
      bold
      large
      numberOfLines={1}
      adjustsFontSizeToFit
      maxFontSizeMultiplier={1.6}
      {...props}
      style={[
        styles.title,
        { paddingHorizontal, fontFamily: theme.font.family.medium, color: theme.settings.textColor },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%', alignItems: 'center' },
  padded: { paddingHorizontal: 12 },
  plain: { flex: 1, flexDirection: 'column' },
  topLeft: { position: 'absolute', zIndex: 1, top: 16, left: 16 },
  // On the line of the title, however high it is.
  ownCorner: { position: 'absolute', zIndex: 1, top: 0, right: 16, height: 56, justifyContent: 'center' },
  topRight: { position: 'absolute', zIndex: 1, top: 14, right: 16 },
  cross: {
    width: cross,
    height: cross,
    borderRadius: cross / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  more: { position: 'absolute', zIndex: 1, top: 16, right: 12 },
  title: { width: '100%', flexShrink: 0, textAlign: 'center', marginTop: 17, marginBottom: 24 },
});
