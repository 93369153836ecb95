import { useState } from 'react';
import { CSV_COLUMNS, CSV_TIMESPANS, type CsvColumn, type CsvTimespan } from '@/domain/exports/sessionsCsv';
import { toggleValue } from '@/domain/lists';
import { type TextKey, t } from '@/i18n';
import { useSettingsStackNavigation } from '@/navigation';
import { Button } from '@/ui/buttons';
import { Rows, SettingsPage } from '@/ui/settings';

const columnLabels: Record<CsvColumn, TextKey> = {
  start: 'Settings.startTime',
  end: 'Settings.endTime',
  breakMinutes: 'Settings.breakMinutes',
  location: 'Settings.location',
  currency: 'Common.currency',
  expenses: 'Settings.expenses',
  profit: 'Settings.profit',
};

const timespanLabels: Record<CsvTimespan, TextKey> = {
  all: 'Settings.all',
  lastyear: 'Settings.lastYear',
  last3months: 'Settings.last3Months',
  lastmonth: 'Settings.lastMonth',
};

/** What the spreadsheet of the player's sessions shall hold. */
export function CSVExportScreen() {
  const { navigate } = useSettingsStackNavigation();
  const [left, setLeft] = useState<readonly CsvColumn[]>([]);
  const [timespan, setTimespan] = useState<CsvTimespan>('all');

  const columns = CSV_COLUMNS.filter((column) => !left.includes(column));

  return (
    <SettingsPage title={t('Settings.csvExportTitle')} testID="CSVExportScreen">
      <Rows
        title={t('Settings.includedFields')}
        rows={CSV_COLUMNS.map((column) => ({
          type: 'switch',
          label: t(columnLabels[column]),
          value: columns.includes(column),
          onPress: () => setLeft(toggleValue(left, column)),
        }))}
      />
      <Rows
        title={t('Settings.timeframe')}
        rows={CSV_TIMESPANS.map((choice) => ({
          type: 'switch',
          label: t(timespanLabels[choice]),
          value: choice === timespan,
          onPress: () => setTimespan(choice),
        }))}
      />
      <Button
        text={t('Settings.generateReport').toUpperCase()}
        onPress={() => navigate('FinishCSVExport', { columns, timespan })}
      />
    </SettingsPage>
  );
}
