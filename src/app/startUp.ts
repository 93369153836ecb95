import { loadAsync } from 'expo-font';
import { sources } from '@/domain/sources';
import { fastStore } from '@/platform/fast-store';
import { holdSplash, lockPortrait } from '@/platform/host';
import { fonts } from '@/ui/theme/fonts';

const TWO_WEEKS = 14 * 24 * 60 * 60 * 1000;
const CLEARED = 'last_clear';

/** What is kept there is only at hand, and outdated after a while. */
export function clearOldFastEntries() {
  if (Number(fastStore.get(CLEARED) ?? 0) >= sources.now() - TWO_WEEKS) return;
  fastStore.clear();
  fastStore.set(CLEARED, String(sources.now()));
}

/** Once a start, before the first screen is drawn. */
export function startUp() {
  holdSplash();
  lockPortrait();
  clearOldFastEntries();
  void loadAsync(fonts);
}
