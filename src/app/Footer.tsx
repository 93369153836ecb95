import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, StackActions } from '@react-navigation/native';
import { use } from 'react';
import { View } from 'react-native';
import { t } from '@/i18n';
import { indexToTab, type RoutesIn, TAB_BAR_HEIGHT, TabBarContext, useOpenInTab } from '@/navigation';
import { track } from '@/platform/analytics';
import { getCurrentLiveSession } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { hapticSoft, Touchable } from '@/ui/buttons';
import { hasAndroidEdgeToEdge } from '@/ui/device';
import { CalendarBlankIcon, ChartLineUpIcon, DotsThreeIcon, HouseIcon, UsersThreeIcon } from '@/ui/icons';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { LiveBanner } from './LiveBanner';
import { useUnreadChats } from './useUnreadChats';

interface Tab {
  icon: typeof HouseIcon;
  /** Of the selected tab's drawing. */
  weight?: 'bold' | 'fill';
  label: () => string;
}

const tabs = {
  StatsStack: { icon: ChartLineUpIcon, label: () => t('Common.stats') },
  SocialStack: { icon: UsersThreeIcon, label: () => t('Common.feed') },
  HomeStack: { icon: HouseIcon, label: () => t('Common.home') },
  MyScheduleStack: { icon: CalendarBlankIcon, label: () => t('Common.planner') },
  // Filled, it is a box around the dots.
  ToolsStack: { icon: DotsThreeIcon, weight: 'bold', label: () => 'More' },
} satisfies Record<keyof RoutesIn<'Main'>, Tab>;

/** Where the running session is in sight already, or where a hand needs the room. */
const withoutBanner = ['Home', 'Live', 'HandEditor', 'ReplayHand'];

/** What the system's own bar takes of the screen, below the tabs. */
export const useSpaceBelowTabs = () => usePaddedSafeAreaInsets().bottom + (hasAndroidEdgeToEdge ? 16 : 0);

/** The bar below the five tabs, with the running session above it. */
export function Footer({ state, navigation }: BottomTabBarProps) {
  const styles = useStyles();
  const theme = useTheme();
  const paddingBottom = useSpaceBelowTabs();
  const { fireTabPressEvent } = use(TabBarContext);
  const openInTab = useOpenInTab();
  const hasUnreadChats = useUnreadChats() > 0;
  const liveSession = useAppSelector(getCurrentLiveSession);
  const selected = state.routes[state.index]!;
  const screen = getFocusedRouteNameFromRoute(selected) ?? (selected.name === 'HomeStack' ? 'Home' : '');

  const press = (position: number) => {
    hapticSoft();
    const { name, state: stack } = state.routes[position]!;
    if (position !== state.index) {
      track(`PRESS_TAB_${name}`);
      navigation.navigate(name);
    } else if (stack?.index) {
      navigation.dispatch({ ...StackActions.popToTop(), target: stack.key });
    } else {
      fireTabPressEvent(indexToTab(position));
    }
  };

  /** In the tab that the player is in, if it can show a session. */
  const openSession = (params?: { openAddButton: true }) => {
    const tab = selected.name === 'ToolsStack' ? 'HomeStack' : (selected.name as keyof RoutesIn<'Main'>);
    if (liveSession) openInTab('Live', { sessionId: liveSession.id, ...params }, tab);
  };

  return (
    <View style={[styles.bar, { paddingBottom }]}>
      {liveSession && selected.name !== 'StatsStack' && !withoutBanner.includes(screen) && (
        <LiveBanner session={liveSession} onOpen={openSession} />
      )}
      <View style={styles.tabs} accessibilityRole="tablist">
        {state.routes.map(({ name }, position) => {
          const { icon: Icon, weight = 'fill', label }: Tab = tabs[name as keyof RoutesIn<'Main'>];
          const isSelected = position === state.index;
          return (
            <Touchable
              key={name}
              accessibilityRole="tab"
              aria-selected={isSelected}
              style={[styles.tab, { opacity: isSelected ? 1 : 0.7 }]}
              onPress={() => press(position)}
            >
              <View>
                <Icon
                  size={24}
                  weight={isSelected ? weight : 'regular'}
                  color={isSelected ? theme.iconSelectedColor : theme.general.iconColor}
                />
                {name === 'HomeStack' && hasUnreadChats && <View testID="UnreadChats" style={styles.dot} />}
              </View>
              <Text
                small
                medium={isSelected}
                numberOfLines={1}
                adjustsFontSizeToFit
                maxFontSizeMultiplier={1.1}
                style={styles.label}
              >
                {label()}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  bar: { width: '100%', backgroundColor: theme.footerBackgroundColor },
  // So that the first name stays on the screen, however long it is.
  tabs: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: theme.headerBorderColor,
    paddingHorizontal: 6,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', height: TAB_BAR_HEIGHT },
  // A long name takes some of the room that its neighbours leave.
  label: { maxWidth: '120%' },
  dot: {
    position: 'absolute',
    top: -1,
    right: -3,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.whatsnew.bubble.background,
  },
}));
