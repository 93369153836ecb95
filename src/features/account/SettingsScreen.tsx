/*
 * Puts the settings together from small sections, each of which reads its own state, so a change
 * in one need not render the others. The rows for pages and links come ready from their hooks.
 * What the player sees depends on the account and the permission: signed out, the first row leads
 * to the login, and the prompt for notifications is there only until they are allowed.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { t } from '@/i18n';
import { useSettingsStackNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { buildNumber } from '@/platform/host';
import { appVersion } from '@/platform/settings';
import { hasNotificationPermission } from '@/state/device';
import { requestNotificationsPermissions } from '@/state/permissions';
import { getDeviceId, getDiscreteMode, setDeveloperMode, setDiscreteMode } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { SettingsSection } from '@/ui/rows';
import { Rows, SettingsPage } from '@/ui/settings';
import { Text, type TextProps } from '@/ui/text';
import { SettingsProfileItem } from '@/views/user';
import { DeveloperSection } from './developer/DeveloperSection';
import { Appearance } from './settings/Appearance';
import { useLinkRows } from './settings/links';
import { usePageRows } from './settings/pages';
import { useVerificationOnReturn } from './useVerificationOnReturn';

export function SettingsScreen() {
  const pages = usePageRows();
  const links = useLinkRows();
  useVerificationOnReturn();
  return (
    <SettingsPage title={t('Settings.settings')} testID="SettingsScreen">
      <Account />
      <Appearance />
      <FocusMode />
      <NotificationPrompt />
      <Rows rows={pages} />
      <Rows rows={links} />
      <DeveloperSection />
      <Footer />
    </SettingsPage>
  );
}

function Account() {
  const navigation = useSettingsStackNavigation();
  const { user } = useAuthContext();
  // Without a user there is no profile to open, so a plain row to the login takes the place of the
  // profile item.
  if (!user) {
    const signIn = () => navigation.navigate('LoginScreen');
    return <Rows rows={[{ label: 'Sign in for more features', onPress: signIn }]} />;
  }
  return (
    <SettingsSection compact>
      <SettingsProfileItem borderSize={0} onPress={() => navigation.navigate('ProfileScreen')} />
    </SettingsSection>
  );
}

function FocusMode() {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(getDiscreteMode);
  const toggle = () => {
    // isOn still holds the value from before the press, so only switching on is tracked, not
    // switching off.
    if (!isOn) track('ENABLE_FOCUS_MODE_SETTINGS');
    dispatch(setDiscreteMode(!isOn));
  };
  return <Rows rows={[{ type: 'switch', label: t('Settings.focusMode'), value: isOn, onPress: toggle }]} />;
}

function NotificationPrompt() {
  const isAllowed = useAppSelector(hasNotificationPermission);
  if (isAllowed) return null;
  // Passes true, as the notification settings do, for the case that the system no longer asks by
  // itself.
  const ask = () => void requestNotificationsPermissions(true);
  return <Rows rows={[{ label: t('Settings.enableNotifications'), onPress: ask }]} />;
}

/** Developer mode opens at the seventh press on the version. */
const PRESSES = 7;

function Footer() {
  const dispatch = useAppDispatch();
  const deviceId = useAppSelector(getDeviceId);
  // A ref, since counting needs no new render. The count has no time limit, but starts again at 0
  // when the footer is mounted anew.
  const presses = useRef(0);
  const press = () => {
    presses.current += 1;
    // Presses 1 to 6 do nothing visible. From the seventh on, each dispatches true again, which
    // changes nothing further; developer mode can't be switched off here.
    if (presses.current >= PRESSES) dispatch(setDeveloperMode(true));
  };
  return (
    <View style={styles.footer}>
      <DeviceText selectable>Device ID: {deviceId}</DeviceText>
      <DeviceText suppressHighlighting onPress={press}>
        App version: {appVersion} ({buildNumber})
      </DeviceText>
    </View>
  );
}

/**
 * The colour stands before the props and may be replaced; the style stands after them and may not.
 */
const DeviceText = (props: TextProps) => (
  <Text color="general.textColorLight" {...props} style={styles.device} />
);

const styles = StyleSheet.create({
  footer: { width: '100%', alignItems: 'center', gap: 2, marginTop: 8 },
  device: { fontSize: 10, lineHeight: 14, textAlign: 'center' },
});
