import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { ParamsOf, ScreenProps } from '@/navigation';

type Flag = Exclude<keyof ParamsOf<'Live'>, 'sessionId'>;

interface OpeningAction {
  flag: Flag;
  act: () => void;
  /** What the screen shows at once. */
  prepare?: () => void;
}

/** Does what the opener of the screen asked for, once for each time it asks. */
export function useOpeningActions(actions: readonly OpeningAction[]) {
  const navigation = useNavigation<ScreenProps<'Live'>['navigation']>();
  const { params } = useRoute<ScreenProps<'Live'>['route']>();
  const start = useEffectEvent(() => {
    for (const { flag, act, prepare } of actions) {
      if (!params[flag]) continue;
      navigation.setParams({ [flag]: undefined });
      prepare?.();
      setTimeout(act, 100);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening brings new parameters.
  useEffect(start, [params]);
}
