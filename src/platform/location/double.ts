export interface Position {
  lat: number;
  lon: number;
}

/** What the device answers next; tests set it. */
export const device: { position: Position | Error; timesAsked: number } = {
  position: { lat: 36.11, lon: -115.17 },
  timesAsked: 0,
};

export async function getPosition(): Promise<Position> {
  device.timesAsked += 1;
  if (device.position instanceof Error) throw device.position;
  return device.position;
}
