import { t } from '@/i18n';
import { useSettingsStackNavigation } from '@/navigation';
import type { ImportSource } from '@/navigation/routes/data';
import { track } from '@/platform/analytics';
import { joinDiscord } from '@/ui/sections';
import { type Row, Rows, SettingsPage } from '@/ui/settings';

/** The apps that sessions can be brought along from. */
export function ImportFromOtherAppsScreen() {
  const { navigate } = useSettingsStackNavigation();
  const fileRow = (label: string, source: ImportSource, event: string): Row => ({
    label,
    onPress() {
      track(`OPEN_IMPORT_FROM_${event}`);
      navigate('DataImportScreen', { source });
    },
  });
  const openPokerIncome = () => {
    track('OPEN_IMPORT_FROM_POKERINCOME');
    navigate('ImportPokerIncome');
  };
  return (
    <SettingsPage title={t('Settings.importYourDataTitle')} testID="ImportFromOtherAppsScreen">
      <Rows
        rows={[
          fileRow('Poker Bankroll Tracker', 'PokerBankrollTracker', 'POKERBANKROLLTRACKER'),
          fileRow('Poker Analytics 6', 'PokerAnalytics6', 'POKERANALYTICS6'),
          fileRow('Bink', 'Bink', 'BINK'),
          fileRow('Regroup Poker Tools', 'Regroup', 'REGROUP'),
          fileRow('Poker Manager Pro', 'PokerManager', 'POKERMANAGER'),
          { label: 'Poker Income', onPress: openPokerIncome },
          {
            ...fileRow('Have your own Excel/CSV file?', 'CustomCSV', 'CUSTOM_CSV'),
            details: t('Settings.ownSheetCTA'),
          },
          {
            label: t('Settings.usingAnotherApp'),
            details: t('Settings.letUwKnow'),
            onPress: joinDiscord,
          },
        ]}
      />
    </SettingsPage>
  );
}
