/*
 * Lets the player switch calendar sync and the hiding of past festivals, and offers the device
 * permissions that are still lacking. The switches read and write the settings in the store,
 * whereas the calendar permission comes from its own hook and the location permission from the
 * device state. Wish and permission are therefore independent: sync can be on while the calendar
 * is closed to the app, and the screen then says so.
 */
import { hasLocationPermission } from '@/state/device';
import { openSettings, requestLocationPermission } from '@/state/permissions';
import {
  getEnableCalendarSync,
  getHidePastFestivals,
  setEnableCalendarSync,
  setHidePastFestivals,
} from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { useCalendarPermissions } from '@/state/useCalendarPermissions';
import { SmallError } from '@/ui/cards';
import { useConfirm } from '@/ui/modals';
import { Choice, SettingsPage, Toggle } from '@/ui/settings';

export function CalendarSettingsScreen() {
  const { status, request } = useCalendarPermissions();
  const isSyncing = useAppSelector(getEnableCalendarSync);
  const isPositionAllowed = useAppSelector(hasLocationPermission);
  const { showConfirm } = useConfirm();

  // A granted request needs no more, as the row depends on the status and goes away with it.
  // Otherwise the player is pointed to the system settings, where a refusal can still be undone.
  const allowCalendar = async () => {
    if (await request()) return;
    showConfirm({
      title: 'Calendar Access Needed',
      text: 'Please allow access to your calendar in Settings to sync events.',
      buttons: [
        { text: 'Cancel', type: 'cancel' },
        { text: 'Open Settings', type: 'primary', onPress: () => void openSettings() },
      ],
    });
  };

  // With sync on and no grant, both the error and the row that asks appear; with sync off, only
  // the row does, so access can be given beforehand. The location row follows its own permission
  // and has no bearing on the sync error.
  return (
    <SettingsPage title="Calendar Settings" testID="CalendarSettingsScreen">
      <Toggle
        label="Sync my schedule with device calendar"
        hint="Sync your Stackory schedule with your device’s calendar so you never miss a game. We will create a new calendar, and we never change your existing calendars."
        read={getEnableCalendarSync}
        change={setEnableCalendarSync}
      />
      <SmallError
        text={
          isSyncing &&
          status !== 'granted' &&
          'Please grant access to your calendar to sync your Stackory schedule.'
        }
        style={{ marginBottom: 16 }}
      />
      {status !== 'granted' && (
        <Choice
          label="Allow calendar access"
          hint="Required to sync your Stackory schedule with your device’s calendar."
          onPress={() => void allowCalendar()}
        />
      )}
      {!isPositionAllowed && (
        <Choice
          label="Allow location access"
          hint="Find nearby poker stops and upcoming events based on your location."
          onPress={() => void requestLocationPermission()}
        />
      )}
      <Toggle label="Hide past festivals" read={getHidePastFestivals} change={setHidePastFestivals} />
    </SettingsPage>
  );
}
