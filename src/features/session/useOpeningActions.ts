import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { SocialRoutes } from '@/navigation';

type Flag = Exclude<keyof SocialRoutes['Live'], 'sessionId'>;

/** Does what the opener of the screen asked for, once for each time it asks. */
export function useOpeningActions(actions: readonly [flag: Flag, act: () => void][]) {
  const navigation = useNavigation<NavigationProp<SocialRoutes, 'Live'>>();
  const { params } = useRoute<RouteProp<SocialRoutes, 'Live'>>();
  const start = useEffectEvent(() => {
    for (const [flag, act] of actions) {
      if (!params[flag]) continue;
      navigation.setParams({ [flag]: undefined });
      setTimeout(act, 100);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening brings new parameters.
  useEffect(start, [params]);
}
