import { later, type Screens } from '@/navigation';

export const screens = {
  Stats: () => require('./StatisticsScreen').StatisticsScreen,
  StatisticsFiltersScreen: () => require('./filters/StatisticsFiltersScreen').StatisticsFiltersScreen,
  HandFiltersScreen: later,
  FilteredSessionsListModal: () => require('./FilteredSessionsListModal').FilteredSessionsListModal,
} satisfies Screens;
