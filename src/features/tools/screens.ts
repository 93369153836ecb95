import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/tools';
import { ToolsScreen } from './ToolsScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Tools: () => ToolsScreen,
  BasicPokerOdds: later,
  BigBlindCalculator: later,
  DealCalculator: later,
  EquityVsHand: later,
  HandRange: later,
  HandRangeList: later,
  TableDraw: later,
  TableDrawDetails: later,
  ChipCountTable: later,
  FAQ: later,
};
