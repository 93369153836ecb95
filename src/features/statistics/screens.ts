import { later, type Screens } from '@/navigation';

export const screens = {
  Stats: later,
  StatisticsFiltersScreen: later,
  HandFiltersScreen: later,
  FilteredSessionsListModal: later,
} satisfies Screens;
