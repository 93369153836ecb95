/*
 * Places backups, exports and imports, mostly as pages of `SettingsStack`. `PdfExport` and
 * `DataImportScreen` open at the root instead, the latter as a modal that must be told which
 * `ImportSource` it reads.
 */
import type { CsvColumn, CsvTimespan } from '@/domain/exports/sessionsCsv';
import { above, within } from './stacks';

/** The apps whose files can be read. */
export type ImportSource =
  'PokerBankrollTracker' | 'PokerAnalytics6' | 'Bink' | 'Regroup' | 'PokerManager' | 'CustomCSV';

const setting = within('SettingsStack');

export const routes = {
  BackupsListScreen: setting(),
  CSVExport: setting(),
  FinishCSVExport: setting<{ columns: readonly CsvColumn[]; timespan: CsvTimespan }>(),
  PdfExport: above(),

  ImportFromOthers: setting(),
  ImportPokerIncome: setting(),
  ImportPokerJournal: setting(),
  ImportPokerManager: setting(),
  ImportRungood: setting(),
  DataImportScreen: above<{ source: ImportSource }>({ presentation: 'modal' }),
};
