const factors: [fromMiB: number, factor: number][] = [
  [25, 0.1],
  [20, 0.2],
  [15, 0.3],
  [10, 0.4],
  [5, 0.5],
  [4, 0.6],
  [3, 0.7],
  [2, 0.8],
  [1, 0.9],
];

/** How good a JPEG of a photo of that many bytes becomes, from 0 to 1: the larger, the coarser. */
export function compressQuality(bytes: number): number {
  const size = Math.round(bytes / 1_048_576);
  return factors.find(([fromMiB]) => size >= fromMiB)?.[1] ?? 1;
}
