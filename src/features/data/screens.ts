/*
 * Ties the route names of the data feature to the components that draw them. Each entry is a
 * function that returns its component, so the component is looked up when the function is called
 * and not when this table is built. The keys are typed by the route table, and some differ from
 * the component's name.
 */
import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/data';
import { BackupsListScreen } from './backups/BackupsListScreen';
import { CSVExportScreen } from './exports/CSVExportScreen';
import { FinishCSVExportScreen } from './exports/FinishCSVExportScreen';
import { PdfExportScreen } from './exports/PdfExportScreen';
import {
  ImportPokerIncomeScreen,
  ImportPokerJournalScreen,
  ImportPokerManagerScreen,
} from './imports/copiedTexts';
import { DataImportScreen } from './imports/DataImportScreen';
import { ImportFromOtherAppsScreen } from './imports/ImportFromOtherAppsScreen';
import { ImportRungoodScreen } from './imports/ImportRungoodScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  BackupsListScreen: () => BackupsListScreen,
  CSVExport: () => CSVExportScreen,
  FinishCSVExport: () => FinishCSVExportScreen,
  PdfExport: () => PdfExportScreen,

  ImportFromOthers: () => ImportFromOtherAppsScreen,
  // Which app the file comes from is told by the `source` param, so the file imports share this
  // one route.
  DataImportScreen: () => DataImportScreen,
  ImportPokerIncome: () => ImportPokerIncomeScreen,
  ImportPokerJournal: () => ImportPokerJournalScreen,
  ImportPokerManager: () => ImportPokerManagerScreen,
  ImportRungood: () => ImportRungoodScreen,
};
