import type { TableDrawFragmentFragment as TableDraw } from '@/api/operations';
import { toolPage, within } from './stacks';

const draw = within('TableDrawStack');

export const routes = {
  Tools: within('ToolsStack')(),
  BasicPokerOdds: toolPage(),
  BigBlindCalculator: toolPage(),
  DealCalculator: toolPage(),
  EquityVsHand: toolPage(),
  HandRange: toolPage<{ handRangeId?: string } | undefined>(),
  HandRangeList: toolPage(),
  TableDraw: draw<{ tableDrawId: string }>(),
  TableDrawDetails: draw<
    Pick<
      TableDraw,
      'smallBlind' | 'bigBlind' | 'bigBlindAnte' | 'playersLeft' | 'totalEntries' | 'avgStack' | 'players'
    > & { tableNumber: TableDraw['players'][number]['tableNumber'] }
  >(),
  ChipCountTable: within('ChipCountTableStack')<{ chipCountTableId: string }>(),
  FAQ: within('FAQStack')(),
};
