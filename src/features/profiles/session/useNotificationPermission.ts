import { useMemo } from 'react';
import { setupPushNotifications } from '@/api/push';
import { openSettings, requestNotificationsPermissions } from '@/state/permissions';
import { useConfirm } from '@/ui/modals';

/** For what makes no sense without notifications. */
export function useNotificationPermission() {
  const { showConfirm } = useConfirm();
  return useMemo(() => {
    const explain = () =>
      new Promise<false>((answer) => {
        const refuse = () => answer(false);
        showConfirm({
          title: 'No notification permission',
          text: 'Please grant notification permission to Stackory and try again.',
          buttons: [
            {
              text: 'Open settings',
              type: 'primary',
              onPress() {
                void openSettings();
                refuse();
              },
            },
            { text: 'Cancel', type: 'cancel', onPress: refuse },
          ],
        });
      });
    return {
      /** Asks where the player wasn't asked before. Answers whether to go on. */
      async request(): Promise<boolean> {
        const isAllowed = await requestNotificationsPermissions();
        void setupPushNotifications();
        return isAllowed || explain();
      },
    };
  }, [showConfirm]);
}
