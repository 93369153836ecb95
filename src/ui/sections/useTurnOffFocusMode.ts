import { t } from '@/i18n';
import { setDiscreteMode } from '@/state/settings';
import { useAppDispatch } from '@/state/store';
import { useConfirm } from '../modals';

/** For what focus mode hides: a press on it asks whether to show it again. */
export function useTurnOffFocusMode() {
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();
  const onPress = () =>
    showConfirm({
      title: t('HomeScreen.focusMode'),
      text: t('HomeScreen.focusModeEnabledExplanation'),
      buttons: [
        {
          text: t('HomeScreen.turnOff'),
          type: 'destructive',
          onPress: () => void dispatch(setDiscreteMode(false)),
        },
        { text: t('Common.cancel'), type: 'secondary' },
      ],
    });
  return { onPress };
}
