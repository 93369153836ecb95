import { useAuthContext } from '@/api/auth';
import { t } from '@/i18n';
import { VIDEO_TUTORIALS } from '@/i18n/addresses';
import { type ScreenName, useSettingsStackNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { openLink } from '@/ui/device';
import type { Row } from '@/ui/settings';

interface Page {
  label: string;
  /** The row is there once its screen is. */
  screen: ScreenName;
  /** Without an account the row leads to the way in. */
  needsAccount?: boolean;
  event?: string;
}

const getPages = (): Page[] => [
  { label: t('Settings.backups'), screen: 'BackupsListScreen', needsAccount: true },
  { label: 'Calendar', screen: 'CalendarSettingsScreen' },
  { label: 'Notifications', screen: 'NotificationSettingsScreen' },
  { label: 'Home Screen', screen: 'HomeScreenSettingsScreen' },
  { label: t('Settings.editGames'), screen: 'EditGamesScreen' },
  { label: t('Settings.editVenues'), screen: 'EditLocationsScreen' },
  { label: t('Settings.statistics'), screen: 'StatisticsSettingsScreen' },
  { label: t('Settings.csvExport'), screen: 'CSVExport', needsAccount: true },
  {
    label: t('Settings.importFromOtherApps'),
    screen: 'ImportFromOthers',
    event: 'OPEN_IMPORT_FROM_OTHER_APPS',
  },
  { label: t('Settings.managePlayerNotes'), screen: 'Players', event: 'OPEN_PLAYERS' },
  { label: t('Settings.resetSessions'), screen: 'ResetData', event: 'OPEN_RESET' },
];

/** The rows that lead to the other pages of settings and to what can be done with the records. */
export function usePageRows(): Row[] {
  const { user } = useAuthContext();
  const { navigate } = useSettingsStackNavigation();
  const open = ({ screen, needsAccount, event }: Page) => {
    if (event) track(event);
    if (needsAccount && !user) navigate('LoginScreen');
    else navigate(screen as 'Settings');
  };
  return [
    { label: 'Video tutorials', onPress: () => openLink(VIDEO_TUTORIALS) },
    ...getPages().map((page) => ({ label: page.label, onPress: () => open(page) })),
  ];
}
