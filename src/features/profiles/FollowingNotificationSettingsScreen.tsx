import { useState } from 'react';
import { View } from 'react-native';
import {
  FollowingNotificationPreferencesDocument as PreferencesDocument,
  useFollowingNotificationPreferencesQuery,
  useSetFollowingNotificationPreferencesMutation,
} from '@/api/operations';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { log } from '@/platform/log';
import { hasNotificationPermission } from '@/state/device';
import { requestNotificationsPermissions } from '@/state/permissions';
import { useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { useSaveOnce } from '@/ui/forms';
import { SettingsLoadingItem } from '@/ui/rows';
import { Choice, Rows, SettingsPage } from '@/ui/settings';
import { Text } from '@/ui/text';

const companySwitches = { allowNewPostNotifs: 'Public posts' };
const switches = {
  allowNewSessionNotifs: 'Started new session',
  allowSessionUpdateNotifs: 'Live session updates',
  allowCashNotifs: 'Won prize money or bounty',
  ...companySwitches,
};
type Name = keyof typeof switches;

/** What a followed player's doings send to this one. */
export function FollowingNotificationSettingsScreen({
  route,
}: ScreenProps<'FollowingNotificationSettingsScreen'>) {
  const { userId } = route.params;
  const isAllowed = useAppSelector(hasNotificationPermission);
  const { preferences, loading, retry, change, save, isSaving } = usePreferences(userId);
  const shown = Object.entries(preferences?.isCompany ? companySwitches : switches) as [Name, string][];
  return (
    <SettingsPage title="Notification Settings" testID="FollowingNotificationSettingsScreen">
      {!isAllowed && (
        <Choice
          label="Allow notifications for Stackory"
          hint="Required to receive notifications."
          onPress={() => void requestNotificationsPermissions()}
        />
      )}
      {!preferences && loading && <SettingsLoadingItem />}
      {!preferences && !loading && (
        <View style={{ alignItems: 'center', gap: 12 }}>
          <Text medium>Failed to load notification settings</Text>
          <Button small noFullWidth type="secondary" text={t('Common.tryAgain')} onPress={retry} />
        </View>
      )}
      {preferences && (
        <>
          <Rows
            hint={
              preferences.isCompany
                ? undefined
                : 'After liking or commenting on a session, you will always receive live session updates for that session.'
            }
            rows={shown.map(([name, label]) => ({
              type: 'switch',
              label,
              value: preferences[name],
              onPress: () => change(name, !preferences[name]),
            }))}
          />
          <Button text="Save" loading={isSaving} onPress={() => void save()} style={{ marginTop: 32 }} />
        </>
      )}
    </SettingsPage>
  );
}

function usePreferences(userId: string) {
  const { data, loading, refetch } = useFollowingNotificationPreferencesQuery({
    variables: { input: { userId } },
    notifyOnNetworkStatusChange: true,
  });
  const [send, { loading: isSaving }] = useSetFollowingNotificationPreferencesMutation();
  // Kept apart, so that a late answer leaves them alone.
  const [changes, setChanges] = useState<Partial<Record<Name, boolean>>>({});
  const known = data?.followingNotificationPreferences;
  const preferences = known && { ...known, ...changes };

  const save = useSaveOnce(async () => {
    if (!preferences) return '';
    const { isCompany: _, __typename, ...flags } = preferences;
    try {
      await send({
        variables: { input: { userId, ...flags } },
        // Opened again at once, the screen would show the old ones, and save them.
        update: (cache) =>
          cache.writeQuery({
            query: PreferencesDocument,
            variables: { input: { userId } },
            data: { followingNotificationPreferences: preferences },
          }),
      });
    } catch (error) {
      log.warn('The notification settings were not saved', error);
      return 'Failed to update notification settings';
    }
  });
  return {
    preferences,
    loading,
    retry: () => void refetch().catch(() => undefined),
    change: (name: Name, isOn: boolean) => setChanges({ ...changes, [name]: isOn }),
    save,
    isSaving,
  };
}
