import { getPosition, type Position } from '@/platform/location';
import { hasLocationPermission } from '@/state/device';
import { store } from '@/state/store';

/** Where the player is. It fails without asking the device when they haven't allowed it. */
export async function getLocation(): Promise<Position> {
  if (!hasLocationPermission(store.getState())) throw new Error('Permission not given');
  return getPosition();
}

/** None where it isn't allowed or can't be found out. */
export const getLocationSafe = (): Promise<Position | undefined> => getLocation().catch(() => undefined);
