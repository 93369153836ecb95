import { TransitionPresets } from '@react-navigation/stack';
import { useState } from 'react';
import { createTabPressRegistry, TabBarContext } from '@/navigation';
import { MainNavigator } from './MainNavigator';
import { RouteStack } from './RouteStack';

const navigators = { Main: MainNavigator };
const screenOptions = {
  presentation: 'modal',
  ...TransitionPresets.ModalSlideFromBottomIOS,
} as const;

/** The tabs, and everything that opens above them. */
export function Navigator() {
  const [registry] = useState(createTabPressRegistry);
  return (
    <TabBarContext value={registry}>
      <RouteStack name="Root" navigators={navigators} screenOptions={screenOptions} />
    </TabBarContext>
  );
}
