import { later, type Screens } from '@/navigation';

export const screens = {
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
} satisfies Screens;
