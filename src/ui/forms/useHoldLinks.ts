import {
  type NavigationAction,
  NavigationContainerRefContext,
  NavigationContext,
} from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { isLink, leavePage } from '@/navigation';
import { useConfirm } from '../modals';

interface Removal {
  data: { action: NavigationAction };
  preventDefault: () => void;
}

/** A link, as in a notification, closes the form only after a question once the player has changed something. */
export function useHoldLinks(isChanged: boolean): void {
  const container = use(NavigationContainerRefContext);
  const navigation = use(NavigationContext);
  const { showConfirm } = useConfirm();
  const hold = useEffectEvent(({ data, preventDefault }: Removal) => {
    if (!isChanged || !isLink(data.action)) return;
    preventDefault();
    const { type, payload } = data.action;
    showConfirm({
      title: t('RecordHandScene.discardChangesTitle'),
      text: say('What you entered here would be lost.'),
      buttons: [
        { text: t('Common.cancel'), type: 'cancel' },
        {
          text: t('Common.discardChanges'),
          type: 'destructive',
          onPress() {
            if (container) leavePage(container, () => container.dispatch({ type, payload }));
          },
        },
      ],
    });
  });
  useEffect(() => navigation?.addListener('beforeRemove', (event) => hold(event)), [navigation]);
}
