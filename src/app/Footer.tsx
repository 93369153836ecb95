import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { t } from '@/i18n';
import { indexToTab, TabBarContext } from '@/navigation';
import { hapticSoft } from '@/ui/buttons';
import { CalendarBlankIcon, ChartLineUpIcon, DotsThreeIcon, HouseIcon, UsersThreeIcon } from '@/ui/icons';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

const tabs = [
  { icon: ChartLineUpIcon, label: () => t('Common.stats') },
  { icon: UsersThreeIcon, label: () => t('Common.feed') },
  { icon: HouseIcon, label: () => t('Common.home') },
  { icon: CalendarBlankIcon, label: () => t('Common.planner') },
  { icon: DotsThreeIcon, label: () => 'More' },
];

export function Footer({ state, navigation }: BottomTabBarProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { bottom } = usePaddedSafeAreaInsets();
  const { fireTabPressEvent } = use(TabBarContext);

  const press = (position: number) => {
    hapticSoft();
    const route = state.routes[position]!;
    if (position !== state.index) navigation.navigate(route.name);
    else fireTabPressEvent(indexToTab(position));
  };

  return (
    <View style={[styles.container, { paddingBottom: bottom }]} accessibilityRole="tablist">
      <View style={styles.buttons}>
        {tabs.map(({ icon: Icon, label }, position) => {
          const selected = position === state.index;
          return (
            <TouchableOpacity
              key={indexToTab(position)}
              accessibilityRole="tab"
              aria-selected={selected}
              style={[styles.button, { opacity: selected ? 1 : 0.7 }]}
              onPress={() => press(position)}
            >
              <Icon
                size={24}
                weight={selected ? 'fill' : 'regular'}
                color={selected ? theme.iconSelectedColor : theme.general.iconColor}
              />
              <Text small medium={selected}>
                {label()}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  container: { width: '100%', backgroundColor: theme.footerBackgroundColor },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: theme.headerBorderColor },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 56 },
}));
