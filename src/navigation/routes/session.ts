/*
 * Places the session list in the home tab, a single session in three tabs.
 */
import { socialPage, within } from './stacks';

export const routes = {
  Sessions: within('HomeStack')(),
  Live: socialPage<{
    sessionId: string;
    openBounty?: boolean;
    openBag?: boolean;
    openScan?: boolean;
    openStop?: boolean;
    openAddButton?: boolean;
  }>(),
};
