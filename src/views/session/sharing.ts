import { webAddress } from '@/i18n/addresses';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { shareText } from '@/platform/sharing';

/** Where others see a session that its owner shares. */
export const getSessionLink = (id: string): string => `${webAddress}/s/${encodeURIComponent(id)}`;

export async function shareSessionId(id: string): Promise<void> {
  track('SHARED_SESSION');
  try {
    await shareText(getSessionLink(id));
  } catch (error) {
    log.info('The session was not shared', error);
  }
}
