import { later, type Screens } from '@/navigation';

export const screens = {
  Tools: () => require('./ToolsScreen').ToolsScreen,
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
} satisfies Screens;
