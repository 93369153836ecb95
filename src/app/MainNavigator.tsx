import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getStacksIn, stacks } from '@/navigation';
import { useI18n } from '@/state/useI18n';
import { Footer } from './Footer';
import { covering, StackScreen } from './RouteStack';

const Tab = createBottomTabNavigator();

/** The five tabs. Each is built when it is first opened. */
export function MainNavigator() {
  useI18n();
  return (
    <Tab.Navigator
      initialRouteName={stacks.Main.first}
      backBehavior="fullHistory"
      screenOptions={{ headerShown: false, lazy: true }}
      tabBar={(props) => <Footer {...props} />}
      {...covering}
    >
      {getStacksIn('Main').map(([name]) => (
        <Tab.Screen key={name} name={name} component={StackScreen} />
      ))}
    </Tab.Navigator>
  );
}
