/*
 * Offers the switch for activity notifications and, as long as the system does not allow them, a
 * row that asks for permission. The switch stays usable without the permission, since setting and
 * permission are stored apart.
 */
import { hasNotificationPermission } from '@/state/device';
import { requestNotificationsPermissions } from '@/state/permissions';
import { getEnableWeeklyNudgeNotifications, setEnableWeeklyNudgeNotifications } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { Choice, SettingsPage, Toggle } from '@/ui/settings';

export function NotificationSettingsScreen() {
  // Read from the store, so the row disappears once the device state records the permission.
  const isAllowed = useAppSelector(hasNotificationPermission);
  return (
    <SettingsPage title="Notification Settings" testID="NotificationSettingsScreen">
      <Toggle
        label="Enable activity notifications"
        read={getEnableWeeklyNudgeNotifications}
        change={setEnableWeeklyNudgeNotifications}
      />
      {!isAllowed && (
        <Choice
          label="Allow notifications"
          hint="Required to enable activity notifications."
          // Once the system no longer asks, only its settings help.
          onPress={() => void requestNotificationsPermissions(true)}
        />
      )}
    </SettingsPage>
  );
}
