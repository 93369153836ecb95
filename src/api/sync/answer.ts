import type { SyncResult } from '@/state/actions';
import type { SyncMutation } from '../operations';

const withoutGaps = (name: string, value: unknown) =>
  name === '__typename' || value === null ? undefined : value;

/**
 * The answer as the records of the app are: what an entry of the settings lacks is absent. A setting itself may be
 * null, which clears it here.
 */
export function toSyncResult({ settings, ...answer }: SyncMutation['sync']): SyncResult {
  const clean = (value: unknown) =>
    value && typeof value === 'object' ? JSON.parse(JSON.stringify(value), withoutGaps) : value;
  return {
    ...answer,
    settings:
      settings && Object.fromEntries(Object.entries(settings).map(([name, value]) => [name, clean(value)])),
  };
}
