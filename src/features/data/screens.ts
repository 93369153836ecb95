import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/data';
import { BackupsListScreen } from './backups/BackupsListScreen';
import { CSVExportScreen } from './exports/CSVExportScreen';
import { FinishCSVExportScreen } from './exports/FinishCSVExportScreen';
import { PdfExportScreen } from './exports/PdfExportScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  DataImportScreen: later,
  PdfExport: () => PdfExportScreen,
  CSVExport: () => CSVExportScreen,
  FinishCSVExport: () => FinishCSVExportScreen,
  BackupsListScreen: () => BackupsListScreen,
  ImportFromOthers: later,
  ImportPokerIncome: later,
  ImportPokerJournal: later,
  ImportPokerManager: later,
  ImportRungood: later,
};
