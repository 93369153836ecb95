import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { TabRoutes } from '@/navigation';
import { useI18n } from '@/state/useI18n';
import { Footer } from './Footer';
import {
  HomeStackScreen,
  MyScheduleStackScreen,
  SocialStackScreen,
  StatsStackScreen,
  ToolsStackScreen,
} from './stacks';

const Tab = createBottomTabNavigator<TabRoutes>();

/** The five tabs. Each is built when it is first opened. */
export function MainNavigator() {
  useI18n();
  return (
    <Tab.Navigator
      initialRouteName="HomeStack"
      backBehavior="fullHistory"
      screenOptions={{ headerShown: false, lazy: true }}
      tabBar={(props) => <Footer {...props} />}
    >
      <Tab.Screen name="StatsStack" component={StatsStackScreen} />
      <Tab.Screen name="SocialStack" component={SocialStackScreen} />
      <Tab.Screen name="HomeStack" component={HomeStackScreen} />
      <Tab.Screen name="MyScheduleStack" component={MyScheduleStackScreen} />
      <Tab.Screen name="ToolsStack" component={ToolsStackScreen} />
    </Tab.Navigator>
  );
}
