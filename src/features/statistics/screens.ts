import { later, type Screens } from '@/navigation';

export const screens = {
  Stats: later,
  StatisticsFiltersScreen: () => require('./filters/StatisticsFiltersScreen').StatisticsFiltersScreen,
  HandFiltersScreen: later,
  FilteredSessionsListModal: () => require('./FilteredSessionsListModal').FilteredSessionsListModal,
} satisfies Screens;
