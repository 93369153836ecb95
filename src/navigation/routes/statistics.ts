import type { Hand } from '@/domain/hand/types';
import type { Session } from '@/domain/session/types';
import { above, noSwipe, within } from './stacks';

export const routes = {
  Stats: within('StatsStack')(),
  StatisticsFiltersScreen: above<{ mode: 'stats' | 'sessions' }>(noSwipe),
  HandFiltersScreen: above<{ hands?: Hand[] } | undefined>(noSwipe),
  FilteredSessionsListModal: above<{ sessions?: Session[] } | undefined>(noSwipe),
};
