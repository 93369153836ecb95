import {
  type NavigationAction,
  NavigationRouteContext,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { use, useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { onBackPress } from '@/platform/back-press';
import { useConfirm } from '@/ui/modals';

export function useAskToDiscard() {
  const { showConfirm } = useConfirm();
  return (discard: () => void) =>
    showConfirm({
      title: 'Discard hand?',
      text: 'If you go back, you will lose your changes.',
      buttons: [
        { text: 'Discard', type: 'destructive', onPress: discard },
        { text: 'Continue editing', type: 'secondaryLight' },
      ],
    });
}

/**
 * Keeps an unfinished hand from being lost, whether by the cross, the back action or a press on the tab. `leave`
 * goes without a question.
 */
export function useAskToLeave(goBack: NavigationAction) {
  const navigation = useNavigation();
  const key = use(NavigationRouteContext)?.key;
  const askToDiscard = useAskToDiscard();
  const isLeaving = useRef(false);

  const leave = (action = goBack) => {
    // A second press would close the screen below, too.
    if (isLeaving.current) return;
    isLeaving.current = true;
    navigation.dispatch(action);
    // Another unfinished hand above this one may have asked to stay.
    isLeaving.current = !navigation.getState()?.routes.some((route) => route.key === key);
  };
  const ask = (action?: NavigationAction) => askToDiscard(() => leave(action));

  const hold = useEffectEvent((event: { preventDefault: () => void; data: { action: NavigationAction } }) => {
    if (isLeaving.current) return;
    event.preventDefault();
    ask(event.data.action);
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => hold(event)), [navigation]);

  const holdBack = useEffectEvent(() => {
    ask();
    return true;
  });
  useFocusEffect(useCallback(() => onBackPress(() => holdBack()), []));
  return { ask, leave };
}
