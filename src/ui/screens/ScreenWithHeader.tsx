/*
 * Lays out a whole screen as one scroll view: the header with the back arrow and titles comes
 * first and scrolls along with the content below it. Each scroll event writes the position into
 * one shared value, from which two animated styles derive the opacity of the arrow and of the
 * title row. Pulling to refresh is offered only when the caller passes `onRefresh`, and the
 * keyboard-aware scroll view keeps a focused field in sight.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { say } from '@/i18n/phrases';
import { Touchable } from '../buttons';
import { isIPhone5 } from '../device';
import { BackArrowIcon } from '../icons';
import { useScreenBottomInset } from '../layout';
import { Heading, Text } from '../text';
import { RefreshControl } from './RefreshControl';
import { PlainScreenContainer } from './ScreenContainer';
import { StatusBarPusher } from './StatusBarPusher';

interface ScreenWithHeaderProps {
  /**
   * Heading and subtitle are each left out when not given, while what `renderChildren` draws keeps
   * its place at the right.
   */
  title?: string;
  subtitle?: string;
  /**
   * Takes away the arrow and with it the only place where `onClose` is called.
   */
  hideBackIcon?: boolean;
  /** In place of going back. */
  onClose?: () => void;
  /**
   * Also leaves out the strip that fills the top inset, so the content then begins at the
   * container's upper edge.
   */
  hideStatusBar?: boolean;
  /** Draws controls at the right of the title. */
  renderChildren?: () => ReactNode;
  /** The content has no space at its sides. */
  ultrawide?: boolean;
  /**
   * Goes to the view around the children, not to the scroll view or the screen; it comes last and
   * so wins over the side padding.
   */
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  onRefresh?: () => void;
  /**
   * Has an effect only together with `onRefresh`; left undefined, it counts as not refreshing.
   */
  isRefreshing?: boolean;
  children?: ReactNode;
  testID?: string;
}

/** A tool's screen: its large title fades as the content scrolls. */
export function ScreenWithHeader({
  title,
  subtitle,
  onClose,
  renderChildren,
  ...props
}: ScreenWithHeaderProps) {
  // This hook throws outside a navigator, so the screen has to be rendered within one even when
  // `onClose` is given.
  const navigation = useNavigation();
  const paddingBottom = useScreenBottomInset();
  // A shared value and not state: scrolling changes the opacities without rendering the screen and
  // its children again.
  const offset = useSharedValue(0);
  // The arrow goes much sooner than the titles: scrolled by 10 it is at 0.5 while they are still
  // at about 0.92, and at 20 it is gone. Pulling past the top gives a negative offset, which the
  // clamp in `useFading` holds at 1.
  const arrowStyle = useFading(offset, 20);
  const titleStyle = useFading(offset, 120);
  const isSmall = isIPhone5();
  return (
    <PlainScreenContainer testID={props.testID}>
      {!props.hideStatusBar && <StatusBarPusher />}
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={(event) => offset.set(event.nativeEvent.contentOffset.y)}
        refreshControl={
          props.onRefresh && (
            <RefreshControl refreshing={props.isRefreshing === true} onRefresh={props.onRefresh} />
          )
        }
        contentContainerStyle={{ paddingBottom }}
      >
        <View style={[styles.header, props.headerStyle]}>
          {!props.hideBackIcon && (
            <Animated.View style={[styles.arrow, arrowStyle]}>
              <Touchable
                accessibilityRole="button"
                accessibilityLabel={say('Back')}
                hitSlop={12}
                onPress={onClose ?? navigation.goBack}
              >
                <BackArrowIcon />
              </Touchable>
            </Animated.View>
          )}
          <Animated.View style={[styles.titles, titleStyle]}>
            <View style={styles.texts}>
              {title && (
                <Heading
                  bold
                  color="screenWithHeader.title"
                  style={isSmall ? styles.smallTitle : styles.title}
                >
                  {title}
                </Heading>
              )}
              {subtitle && (
                <Text small={isSmall} color="screenWithHeader.subTitle">
                  {subtitle}
                </Text>
              )}
            </View>
            {renderChildren?.()}
          </Animated.View>
        </View>
        <View style={[styles.content, !props.ultrawide && styles.padded, props.style]}>{props.children}</View>
      </KeyboardAwareScrollView>
    </PlainScreenContainer>
  );
}

/** Fully there at the top, gone when the content has moved by `distance`. */
const useFading = (offset: SharedValue<number>, distance: number) =>
  useAnimatedStyle(() => ({ opacity: Math.min(1, Math.max(0, 1 - offset.get() / distance)) }));

const styles = StyleSheet.create({
  header: { width: '100%', paddingHorizontal: 20, paddingTop: 16, paddingBottom: 20, gap: 12 },
  arrow: { alignSelf: 'flex-start' },
  titles: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 30, lineHeight: 36 },
  smallTitle: { fontSize: 24, lineHeight: 30 },
  content: { width: '100%', alignItems: 'center' },
  padded: { paddingHorizontal: 20 },
});
