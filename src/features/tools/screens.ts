import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/tools';
import { BigBlindCalculatorScreen } from './calculators/BigBlindCalculatorScreen';
import { DealCalculator } from './calculators/DealCalculator';
import { OddsTableScreen } from './calculators/OddsTableScreen';
import { EquityVsHandScreen } from './equity/EquityVsHandScreen';
import { FAQScreen } from './questions/FAQScreen';
import { HandRangeListScreen } from './ranges/HandRangeListScreen';
import { HandRangeScreen } from './ranges/HandRangeScreen';
import { ToolsScreen } from './ToolsScreen';
import { ChipCountTableScreen } from './table-draws/ChipCountTableScreen';
import { TableDrawDetailsScreen } from './table-draws/TableDrawDetailsScreen';
import { TableDrawScreen } from './table-draws/TableDrawScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Tools: () => ToolsScreen,
  BasicPokerOdds: () => OddsTableScreen,
  BigBlindCalculator: () => BigBlindCalculatorScreen,
  DealCalculator: () => DealCalculator,
  EquityVsHand: () => EquityVsHandScreen,
  HandRange: () => HandRangeScreen,
  HandRangeList: () => HandRangeListScreen,
  TableDraw: () => TableDrawScreen,
  TableDrawDetails: () => TableDrawDetailsScreen,
  ChipCountTable: () => ChipCountTableScreen,
  FAQ: () => FAQScreen,
};
