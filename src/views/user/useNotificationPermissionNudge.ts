import { sources } from '@/domain/sources';
import { track } from '@/platform/analytics';
import { fastStore } from '@/platform/fast-store';
import { hasNotificationPermissionDevice, requestNotificationsPermissions } from '@/state/permissions';
import { useConfirm } from '@/ui/modals';

const LAST_NUDGE = 'last-notification-nudge';
export const MIN_NUDGE_DELTA_IN_MS = 86_400_000;

/** Offers at most once a day to turn notifications on. */
export function useNotificationPermissionNudge() {
  const { showConfirm } = useConfirm();
  async function nudgeForNotificationPermission({ text }: { title: string; text: string }): Promise<void> {
    const last = Number(fastStore.get(LAST_NUDGE) ?? 0);
    if (last && last >= sources.now() - MIN_NUDGE_DELTA_IN_MS) return;
    if ((await hasNotificationPermissionDevice()).status === 'granted') return;
    fastStore.set(LAST_NUDGE, String(sources.now()));
    showConfirm({
      title: 'Stay in the loop',
      text,
      buttons: [
        {
          text: 'Enable',
          type: 'primary',
          onPress() {
            track('NOTIF_PERMISSION_NUDGE_ACCEPTED');
            void requestNotificationsPermissions(true);
          },
        },
        { text: 'Cancel', type: 'cancel', onPress: () => track('NOTIF_PERMISSION_NUDGE_DENIED') },
      ],
    });
  }
  return { nudgeForNotificationPermission };
}
