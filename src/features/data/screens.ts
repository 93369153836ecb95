import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/data';

export const screens: ScreensOf<keyof typeof routes> = {
  DataImportScreen: later,
  PdfExport: later,
  CSVExport: later,
  FinishCSVExport: later,
  BackupsListScreen: later,
  ImportFromOthers: later,
  ImportPokerIncome: later,
  ImportPokerJournal: later,
  ImportPokerManager: later,
  ImportRungood: later,
};
