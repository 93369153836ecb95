import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/tools';
import { HandRangeListScreen } from './ranges/HandRangeListScreen';
import { HandRangeScreen } from './ranges/HandRangeScreen';
import { ToolsScreen } from './ToolsScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Tools: () => ToolsScreen,
  BasicPokerOdds: later,
  BigBlindCalculator: later,
  DealCalculator: later,
  EquityVsHand: later,
  HandRange: () => HandRangeScreen,
  HandRangeList: () => HandRangeListScreen,
  TableDraw: later,
  TableDrawDetails: later,
  ChipCountTable: later,
  FAQ: later,
};
