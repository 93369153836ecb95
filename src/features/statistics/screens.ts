import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/statistics';
import { FilteredSessionsListModal } from './FilteredSessionsListModal';
import { HandFiltersScreen } from './filters/HandFiltersScreen';
import { StatisticsFiltersScreen } from './filters/StatisticsFiltersScreen';
import { StatisticsScreen } from './StatisticsScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Stats: () => StatisticsScreen,
  StatisticsFiltersScreen: () => StatisticsFiltersScreen,
  HandFiltersScreen: () => HandFiltersScreen,
  FilteredSessionsListModal: () => FilteredSessionsListModal,
};
