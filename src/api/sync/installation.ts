import { sources } from '@/domain/sources';
import { secrets } from '@/platform/secrets';

let id: Promise<string> | undefined;

/**
 * The id of this very phone. One that was restored from another phone's backup has that one's records and device id,
 * but not its keystore.
 */
export function getInstallationId(): Promise<string> {
  id ??= secrets.get('installation').then(async (known) => {
    const own = known ?? sources.newId();
    if (!known) await secrets.set('installation', own);
    return own;
  });
  return id.catch((error) => {
    id = undefined;
    throw error;
  });
}
