import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/tools';
import { BigBlindCalculatorScreen } from './calculators/BigBlindCalculatorScreen';
import { DealCalculator } from './calculators/DealCalculator';
import { OddsTableScreen } from './calculators/OddsTableScreen';
import { EquityVsHandScreen } from './equity/EquityVsHandScreen';
import { HandRangeListScreen } from './ranges/HandRangeListScreen';
import { HandRangeScreen } from './ranges/HandRangeScreen';
import { ToolsScreen } from './ToolsScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Tools: () => ToolsScreen,
  BasicPokerOdds: () => OddsTableScreen,
  BigBlindCalculator: () => BigBlindCalculatorScreen,
  DealCalculator: () => DealCalculator,
  EquityVsHand: () => EquityVsHandScreen,
  HandRange: () => HandRangeScreen,
  HandRangeList: () => HandRangeListScreen,
  TableDraw: later,
  TableDrawDetails: later,
  ChipCountTable: later,
  FAQ: later,
};
