import { getCurrentPositionAsync } from 'expo-location';

/** Degrees. */
export interface Position {
  lat: number;
  lon: number;
}

/** Asks the device once; it fails where the player hasn't allowed it. */
export async function getPosition(): Promise<Position> {
  const { coords } = await getCurrentPositionAsync();
  return { lat: coords.latitude, lon: coords.longitude };
}
