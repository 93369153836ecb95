import { t } from '@/i18n';
import { log } from '@/platform/log';
import { shareText } from '@/platform/sharing';
import { showToast } from './showToast';

/** Hands a text to another app. Browsers without such a thing copy it, and the player is told. */
export async function shareMessage(text: string, title?: string, dialogTitle?: string): Promise<void> {
  try {
    const answer = await shareText(text, title, dialogTitle);
    if (answer === 'copied') showToast({ type: 'success', message: t('SessionScreen.copiedToClipboard') });
  } catch (error) {
    log.info('Nothing was shared', error);
  }
}
