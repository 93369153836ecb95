/**
 * Whether a version comes before another: part by part as numbers, where a missing part counts as 0; one with a
 * suffix ("23.0.0-beta") comes before the same without. A text that is no version comes after nothing.
 */
export function isOlderVersion(version: string, other: string): boolean {
  const [numbers = '', ...suffix] = version.split('-');
  const [otherNumbers = '', ...otherSuffix] = other.split('-');
  const parts = numbers.split('.').map(Number);
  const otherParts = otherNumbers.split('.').map(Number);
  if (!otherNumbers || otherParts.some(Number.isNaN)) return false;
  for (let place = 0; place < Math.max(parts.length, otherParts.length); place++) {
    const difference = (parts[place] ?? 0) - (otherParts[place] ?? 0);
    if (difference) return difference < 0;
  }
  return suffix.length > 0 && otherSuffix.length === 0;
}
