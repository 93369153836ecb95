import { track } from '@/platform/analytics';
import { webHost } from '@/platform/settings';
import { shareMessage } from '@/ui/toast';

/** Where others see a session that its owner shares. */
export const getSessionLink = (id: string): string => `${webHost}/s/${encodeURIComponent(id)}`;

export async function shareSessionId(id: string): Promise<void> {
  track('SHARED_SESSION');
  await shareMessage(getSessionLink(id));
}
