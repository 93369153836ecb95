import type { SyncResult } from '@/state/actions';
import type { SyncedKey } from '@/state/settings';
import type { SyncMutation } from '../operations';

/** A setting that the document of the sync doesn't ask for would reach no other device. */
type Answer = SyncMutation['sync'] & { settings: Record<SyncedKey, unknown> | null };

const withoutGaps = (name: string, value: unknown) =>
  name === '__typename' || value === null ? undefined : value;

/**
 * The answer as the records of the app are: what an entry of the settings lacks is absent. A setting itself may be
 * null, which clears it here.
 */
export function toSyncResult({ settings, ...answer }: Answer): SyncResult {
  const clean = (value: unknown) =>
    value && typeof value === 'object' ? JSON.parse(JSON.stringify(value), withoutGaps) : value;
  return {
    ...answer,
    settings:
      settings && Object.fromEntries(Object.entries(settings).map(([name, value]) => [name, clean(value)])),
  };
}
