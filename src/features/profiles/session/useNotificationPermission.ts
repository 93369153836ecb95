/*
 * Asks for the permission to notify and answers with true or false. A refusal also brings up a
 * dialog that leads to the settings, but the answer doesn't wait for it.
 */
import { useMemo } from 'react';
import { setupPushNotifications } from '@/api/push';
import { openSettings, requestNotificationsPermissions } from '@/state/permissions';
import { useConfirm } from '@/ui/modals';

/** For what makes no sense without notifications. */
export function useNotificationPermission() {
  const { showConfirm } = useConfirm();
  return useMemo(() => {
    const explain = () =>
      showConfirm({
        title: 'No notification permission',
        text: 'Please grant notification permission to Stackory and try again.',
        buttons: [
          { text: 'Open settings', type: 'primary', onPress: () => void openSettings() },
          { text: 'Cancel', type: 'cancel' },
        ],
      });
    return {
      /** Asks where the player wasn't asked before. Answers whether to go on. */
      async request(): Promise<boolean> {
        // If this throws, request rejects and no dialog appears; useWatch catches that.
        const isAllowed = await requestNotificationsPermissions();
        // Started whatever the answer was, and not awaited.
        void setupPushNotifications();
        if (!isAllowed) explain();
        return isAllowed;
      },
    };
  }, [showConfirm]);
}
